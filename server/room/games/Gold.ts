import { SpecialGame } from '#rules/room/SpecialGame';
import { coinsFor } from '../bosses/DragonKing';
import { Game, type Start } from './Game';

/** Gold that is paid as soon as the game begins: that of the dragon king and of golden pigs. */
export class Gold extends Game {
  protected readonly lasts = 1;

  override begin(more: Start): void {
    super.begin(more);
    this.seat.purse.earn(this.left);
    if (this.type === SpecialGame.DragonKing) this.table.dragonKing.beaten(this.seat, this.left);
    this.left = 0;
    this.debt.end();
  }

  protected get terms(): Start {
    const GameIntegral = this.type === SpecialGame.DragonKing ? coinsFor(this.left) : 0;
    return { GameScore: this.left, GameIntegral, Cannon: this.price };
  }
}
