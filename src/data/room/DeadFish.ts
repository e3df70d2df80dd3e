import type { FishItemInfo } from '../../../.cache/proto/schema';

/** Money that a player has won and that a show still holds. It is paid once, whatever happens to the show. */
export interface Winnings {
  readonly chair: number;
  readonly score: number;
  /** Later calls change nothing. */
  pay(): void;
}

/** One dead fish of the server's answer. */
export interface DeadFish extends FishItemInfo {
  ownerChairId: number;
  /** The multiple of the shot. */
  Cannon: number;
  /** What it pays. A show pays it when it ends, others at once. */
  claim: Winnings;
}
