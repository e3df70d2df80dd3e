import type { Draft, ResponseOf } from '#proto/messages';
import type { SpecialGame } from '#rules/room/SpecialGame';
import type { Debt } from '../../accounts/Debt';
import type { DragonKing } from '../bosses/DragonKing';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

export type Start = Draft<ResponseOf<'SpecialGameRespX'>>;

/** What a table offers to its games. */
export interface TableOfGames extends TableForParts {
  /** `forget` must be called when a game has ended. */
  readonly games: { forget(seat: Seat): void };
  readonly dragonKing: DragonKing;
}

/** Seconds by which clients may be late. */
export const SLOWNESS = 5;

/** A special game that a seat has won with a catch. Its win was drawn with the catch, and doesn't depend on how well it is played. */
export abstract class Game {
  /** After how many seconds it ends by itself. */
  protected abstract readonly lasts: number;
  /** Milliseconds until a robot makes its first move, and between two moves. */
  protected readonly hesitates: number = 1200;
  protected readonly pace: number = 1200;
  protected endsAt = 0;
  /** The coins that it has won so far. */
  protected won = 0;
  protected readonly debt: Debt;
  private movesAt = 0;

  constructor(
    protected readonly table: TableOfGames,
    protected readonly dice: Dice,
    protected readonly seat: Seat,
    readonly type: SpecialGame,
    /** The price of the shot that has won it. */
    protected readonly price: number,
    /** The coins that it still pays. */
    protected left: number,
  ) {
    this.debt = seat.owe(left);
  }

  /** What clients are told when it begins, or when they come later. */
  get start(): Start {
    return { ChairID: this.seat.chair, GameType: this.type, ...this.terms };
  }

  begin(more: Start): void {
    const now = this.table.clock.now();
    this.endsAt = now + this.lasts * 1000;
    this.movesAt = now + this.hesitates;
    this.table.tell('SpecialGameRespX', { ...this.start, ...more });
  }

  /** Tells a client that has just come about the game. */
  show(guest: Seat): void {
    guest.send('SpecialGameRespX', this.start);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    if (now >= this.endsAt) this.finish();
    else if (this.seat.isRobot && now >= this.movesAt) {
      this.movesAt += this.pace;
      this.move(now);
    }
  }

  /** Ends it, because its time is over or its player leaves, and pays what is left. */
  finish(): void {
    this.payAll();
    this.end();
  }

  protected abstract get terms(): Start;

  /** For how many more seconds clients wait for their player. */
  protected get waits(): number {
    const left = Math.round((this.endsAt - this.table.clock.now()) / 1000) - SLOWNESS;
    return Math.max(1, left);
  }

  /** Makes a move for a robot, which has no client that could play. */
  protected move(_now: number): void {}

  protected payAll(): void {
    this.won += this.left;
    this.left = 0;
    this.seat.purse.earn(this.won);
  }

  protected end(): void {
    this.debt.end();
    this.table.games.forget(this.seat);
    this.table.tellDeed(this.seat, { what: 'playGame', room: this.table.room, game: this.type, gold: this.won });
    this.table.tell('SpecialGameRespX', { ChairID: this.seat.chair, GameType: this.type, GameOver: 1, GameScore: this.won });
  }
}
