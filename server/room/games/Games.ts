import { keepsBusy, SpecialGame } from '#rules/room/SpecialGame';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import type { Bombs } from '../shots/Bombs';
import { FireRain } from './FireRain';
import type { Game, Start, TableOfGames } from './Game';
import { Gold } from './Gold';
import { Koi } from './Koi';
import { Laser } from './Laser';
import { Puffer } from './Puffer';
import { Rocket } from './Rocket';

/** The class for each special game. */
const games = {
  [SpecialGame.Puffer]: Puffer,
  [SpecialGame.Koi]: Koi,
  [SpecialGame.Laser]: Laser,
  [SpecialGame.Rocket]: Rocket,
  [SpecialGame.FireRain]: FireRain,
  [SpecialGame.DragonKing]: Gold,
  [SpecialGame.Pig]: Gold,
};

export const isSpecialGame = (type: unknown): type is SpecialGame => Object.hasOwn(games, String(type));

/** The special games that are being played at a table, at most one for each seat. */
export class Games {
  private readonly games = new Map<Seat, Game>();

  constructor(
    private readonly table: TableOfGames & { readonly bombs: Bombs },
    private readonly dice: Dice,
  ) {}

  /** Which game the seat is playing, or 0 if none. */
  typeAt(seat: Seat): number {
    return this.games.get(seat)?.type ?? 0;
  }

  /** The seat's game, if it is of that class. */
  of<Kind extends Game>(seat: Seat, kind: abstract new (...won: never[]) => Kind): Kind | undefined {
    const game = this.games.get(seat);
    return game instanceof kind ? game : undefined;
  }

  /** Begins a game that pays so many coins. If the seat still plays another one, that ends. */
  begin(seat: Seat, type: SpecialGame, pot: number, price: number, more: Start = {}): void {
    this.end(seat);
    // The game needs the cannon, so a chosen bomb head is put away.
    if (seat.bomb && keepsBusy(type)) this.table.bombs.select(seat, { PID: seat.bomb });
    const game = new games[type](this.table, this.dice, seat, type, price, pot);
    this.games.set(seat, game);
    game.begin(more);
  }

  /** Tells a client that has just come about all games. */
  show(guest: Seat): void {
    for (const game of this.games.values()) game.show(guest);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const game of [...this.games.values()]) game.advance(now);
  }

  /** Ends the seat's game, if it has one. */
  end(seat: Seat): void {
    this.games.get(seat)?.finish();
  }

  /** To be called when a game has ended. */
  forget(seat: Seat): void {
    this.games.delete(seat);
  }
}
