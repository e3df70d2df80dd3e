import type { PropItemInfo } from '#cache/proto/schema';

/** An award, as it is shown and given to the player. */
export interface AwardItem extends PropItemInfo {
  /** For how many seconds the item lasts. `Expire` is the moment when that ends. */
  ShowExpire?: number;
  /** A text that is shown instead of the item's number. */
  Words?: string;
  /** How strongly the award sparkles, from 1 to 3. More precious ones sparkle more. */
  Light?: number;
}

/** An award in a list that client and server share: an item, how many of it, and if it expires, after how many seconds. */
export type Won = readonly [item: number, count: number, seconds?: number];
