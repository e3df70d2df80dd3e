import { Game, type Start } from './Game';

/** The koi's show needs no player, and is paid when it has ended. */
export class Koi extends Game {
  protected readonly lasts = 13;

  protected get terms(): Start {
    return { GameTimes: Math.round(this.left / this.price), Cannon: this.price };
  }
}
