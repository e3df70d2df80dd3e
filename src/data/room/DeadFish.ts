import type { FishItemInfo } from '#cache/proto/schema';

/** Gold that a player has won, and that is paid when the animation ends. It is paid exactly once, whatever happens to the animation. */
export interface Winnings {
  readonly chair: number;
  readonly score: number;
  /** Pays the gold. Later calls change nothing. */
  pay(): void;
}

/** A dead fish in the server's answer to a hit. */
export interface DeadFish extends FishItemInfo {
  ownerChairId: number;
  /** The multiple of the shot that killed it. */
  Cannon: number;
  /** The gold that the fish pays. If an animation shows the win, it is paid at the end of that, else at once. */
  claim: Winnings;
}
