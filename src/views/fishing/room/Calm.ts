import { Mgr } from '#common/Mgr';
import { isCovered, isIdle } from '#common/navigation/handOver';
import { whenGone } from '#common/windows/whenGone';
import type { Node } from '#engine/Node';
import { touches } from '#engine/touch/Touches';

/** After so many quiet looks in a row, nothing seems to follow on the last window or tap. */
const enough = 2;

/** Shows during which no window may open by itself: they end in a window of their own, or everybody at the table should see them. */
const shows = new Set<Node>();

/** Until this show has gone, no window opens by itself. It would cover the show, or be closed by the window that follows. */
export function comesFirst(show: Node): void {
  shows.add(show);
  whenGone(show, () => shows.delete(show));
}

/** Finds calm moments, in which windows may open by themselves: no other window is there, and the player doesn't touch the screen. */
export class Calm {
  private looks = 0;
  private taps = touches.count;

  /** To be called once a second. True in a calm moment. With `isFree` the caller can say that something else is in the way. */
  look(isFree = true): boolean {
    this.looks = isFree && this.isUndisturbed ? this.looks + 1 : 0;
    this.taps = touches.count;
    return this.looks >= enough;
  }

  /** Whether it is still as calm as at the last look. */
  get lasts(): boolean {
    return this.looks >= enough && this.isUndisturbed;
  }

  private get isUndisturbed(): boolean {
    const isTapped = touches.areHeld || touches.count > this.taps;
    return !isTapped && shows.size === 0 && isIdle() && !isCovered() && !Mgr.isWaiting();
  }
}
