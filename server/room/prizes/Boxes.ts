import type { RequestOf, ResponseOf } from '#proto/messages';
import type { Debt } from '../../accounts/Debt';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { roundly, shuffled } from './shares';

/**
 * What the three boxes hold at each level of difficulty, as parts of the fish's worth. The harder the level, the more a good guess brings.
 */
const difficulties = [
  { prizes: [0.8, 0.65, 0.5], swaps: 4, swapping: 240 },
  { prizes: [0.9, 0.6, 0.35], swaps: 7, swapping: 320 },
  { prizes: [1, 0.5, 0.2], swaps: 10, swapping: 360 },
];
const times = { ChooseDifficultyTime: 10, SeeTime: 4, ChooseLuckBoxTime: 10, StopAniTime: 5 };
/** How many milliseconds robots and players have at most. A player may first have to finish games that were won before. */
const ROBOT = 9000;
const PLAYER = 200_000;

type Levels = ResponseOf<'LuckBoxDeadInfoResp'>['luckBoxCfg'];

interface Offer {
  seat: Seat;
  code: string;
  /** What is paid if the player doesn't guess. */
  least: number;
  debt: Debt;
  kind: number;
  price: number;
  levels: Levels;
  until: number;
}

/**
 * Games in which players guess which of three boxes holds the most. Each is paid once: by the guess, or with the least if nobody guesses.
 */
export class Boxes {
  private readonly offers = new Map<Seat, Offer>();
  private lastCode = 0;

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {}

  /** Whether the seat can play for a catch now. If not, the catch is paid at once. */
  takes(seat: Seat): boolean {
    return !this.offers.has(seat);
  }

  offer(seat: Seat, worth: number, kind: number, price: number): void {
    const code = `${++this.lastCode}`;
    const levels = difficulties.map(({ prizes, swaps, swapping }, i) => ({
      Level: i + 1,
      OnlyCode: code,
      Award: shuffled(prizes, this.dice).map((part, place) => ({ ID: place + 1, Score: part === 1 ? worth : roundly(worth * part) })),
      ...times,
      ChangePosTime: swapping,
      ChangePosMaxCount: swaps,
    }));
    const least = Math.min(...(levels[0]?.Award ?? []).map(({ Score }) => Score));
    const until = this.table.clock.now() + (seat.isRobot ? ROBOT : PLAYER);
    this.offers.set(seat, { seat, code, least, debt: seat.owe(least), kind, price, levels, until });
    // What is left in the boxes isn't lost: the sea owes it to the player.
    seat.luck.owed += worth - least;
    seat.send('LuckBoxDeadInfoResp', { luckBoxCfg: levels });
  }

  /** Players who have reconnected can still guess. */
  show(seat: Seat): void {
    const offer = this.offers.get(seat);
    if (offer) seat.send('LuckBoxDeadInfoResp', { luckBoxCfg: offer.levels });
  }

  guess(seat: Seat, { OnlyOpCode, LevelID, ID }: RequestOf<'LuckBoxGainAwardReq'>): void {
    const offer = this.offers.get(seat);
    const box = offer?.levels.find(({ Level }) => Level === LevelID)?.Award.find((award) => award.ID === ID);
    if (offer && offer.code === OnlyOpCode && box) this.pay(offer, box.Score ?? 0);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const offer of this.offers.values()) if (offer.until <= now) this.end(offer.seat);
  }

  /** Pays the seat's game with the least, if it is still open. */
  end(seat: Seat): void {
    const offer = this.offers.get(seat);
    if (offer) this.pay(offer, offer.least);
  }

  private pay({ seat, least, debt, kind, price }: Offer, won: number): void {
    const { news, room, clock } = this.table;
    this.offers.delete(seat);
    seat.purse.earn(won);
    debt.end();
    seat.luck.owed -= won - least;
    this.table.tellDeed(seat, { what: 'playGame', room, game: 'boxes', gold: won });
    news.caught(seat, kind, Math.round(won / price), won, room.Level, clock.now());
    this.table.tell('LuckBoxGainAwardReq', { ChairID: seat.chair, WinScore: won });
  }
}
