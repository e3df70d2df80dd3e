import { usualRooms } from './rooms';
import type { DefineRow } from './Tables';

/** What the dragon king's coins are worth, as the row "LongWangFuHua" has it. */
export interface KingsPrices {
  /** Coins for one egg that is to hatch. */
  readonly egg: number;
  /** Diamonds for a call, and the coins that come with it. */
  readonly call: number;
  readonly gift: number;
}

export function readKingsPrices(rows: readonly DefineRow[]): KingsPrices {
  const { Value1 = 0, Value2 = 0, Value3 = 0 } = rows.find(({ Variable }) => Variable === 'LongWangFuHua') ?? {};
  return { egg: Value1, call: Value2, gift: Number(Value3) };
}

/** Where he comes by himself. */
export const kingsRooms = usualRooms(4);
/** Seconds from one visit of his to the next, in which he doesn't come by himself. */
export const kingsRound = 360;
/** Seconds in which an egg hatches. An hourglass saves as many. */
export const hatching = 900;
export const nests = 5;
/** As messages number what is in a nest. */
export enum Nest {
  Empty = 0,
  Hatching = 1,
  Waiting = 2,
  Hatched = 3,
}

/** What is in a nest whose egg hatches from then until then. All in seconds on the server's clock. */
export function nestAt(begins: number | undefined, ends: number | undefined, now: number): Nest {
  if (!begins || !ends) return Nest.Empty;
  if (ends <= now) return Nest.Hatched;
  return begins <= now ? Nest.Hatching : Nest.Waiting;
}
