import { SpecialGame } from '../balance/tables';
import { Game, type Start } from './Game';

/** The dragon king leaves one of his own coins for so much worth. */
const COIN_EACH = 50;

/** Gold that is paid when it is told: the dragon king's, and a golden pig's. */
export class Gold extends Game {
  protected readonly lasts = 1;

  override begin(more: Start): void {
    super.begin(more);
    this.seat.purse.earn(this.left);
    this.left = 0;
    this.debt.end();
  }

  protected get terms(): Start {
    const GameIntegral = this.type === SpecialGame.DragonKing ? Math.ceil(this.left / this.price / COIN_EACH) : 0;
    return { GameScore: this.left, GameIntegral, Cannon: this.price };
  }
}
