import { Game, type Start } from './Game';

/** The koi's show plays by itself, and is paid when it has ended. */
export class Koi extends Game {
  protected readonly lasts = 13;

  protected get terms(): Start {
    return { GameTimes: Math.round(this.left / this.price), Cannon: this.price };
  }
}
