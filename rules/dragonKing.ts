import { usualRooms } from './rooms';
import type { DefineRow } from './Tables';

/** The prices in dragon king's coins, from the table's row "LongWangFuHua". */
export interface KingsPrices {
  /** Coins for each egg that the player hatches. */
  readonly egg: number;
  /** The diamonds for calling the dragon king, and below the coins that the player gets with the call. */
  readonly call: number;
  readonly gift: number;
}

export function readKingsPrices(rows: readonly DefineRow[]): KingsPrices {
  const { Value1 = 0, Value2 = 0, Value3 = 0 } = rows.find(({ Variable }) => Variable === 'LongWangFuHua') ?? {};
  return { egg: Value1, call: Value2, gift: Number(Value3) };
}

/** The rooms to which the dragon king comes without being called. */
export const kingsRooms = usualRooms(4);
/** The seconds from one of his visits to the next one that isn't called. */
export const kingsRound = 360;
/** How many seconds it takes to hatch an egg. An hourglass saves this time. */
export const hatching = 900;
export const nests = 5;
/** The states of a nest, as messages number them. */
export enum Nest {
  Empty = 0,
  Hatching = 1,
  Waiting = 2,
  Hatched = 3,
}

/** The state of a nest whose egg hatches from `begins` to `ends`. All times are in seconds on the server's clock. */
export function nestAt(begins: number | undefined, ends: number | undefined, now: number): Nest {
  if (!begins || !ends) return Nest.Empty;
  if (ends <= now) return Nest.Hatched;
  return begins <= now ? Nest.Hatching : Nest.Waiting;
}
