import type { PropItemInfo } from '../.cache/proto/schema';

/** An award to be shown and given. */
export interface AwardItem extends PropItemInfo {
  /** The limit's length in seconds, where `Expire` is its moment. */
  ShowExpire?: number;
  /** What is said of it, in place of how many it is. */
  Words?: string;
  /** How it sparkles where it is shown: 1 to 3, the more precious the brighter. */
  Light?: number;
}

/** An award in a list that client and server share: an item, how many of it, and perhaps for how many seconds. */
export type Won = readonly [item: number, count: number, seconds?: number];
