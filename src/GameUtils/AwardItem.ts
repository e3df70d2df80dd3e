import type { PropItemInfo } from '../../.cache/proto/schema';

/** An award to be shown and given. */
export interface AwardItem extends PropItemInfo {
  /** The limit's length in seconds, where `Expire` is its moment. */
  ShowExpire?: number;
}
