import { Mgr } from '#common/Mgr';
import { isCovered, isIdle } from '#common/navigation/handOver';
import { whenGone } from '#common/windows/whenGone';
import type { Node } from '#engine/Node';
import { touches } from '#engine/touch/Touches';

/** After so many looks no window and no tap seems to follow the last one. */
const enough = 2;

/** Shows that are on and end in a window, or that everybody at the table should see. */
const shows = new Set<Node>();

/** Nothing comes by itself until this has gone: it would cover the show or the window that follows, or be closed by that. */
export function comesFirst(show: Node): void {
  shows.add(show);
  whenGone(show, () => shows.delete(show));
}

/** Knows the moments for what comes by itself: no window is there, and nobody taps or holds a finger on the sea. */
export class Calm {
  private looks = 0;
  private taps = touches.count;

  /** To be asked once a second. Somebody may know of something else in the way. */
  look(isFree = true): boolean {
    this.looks = isFree && this.isUndisturbed ? this.looks + 1 : 0;
    this.taps = touches.count;
    return this.looks >= enough;
  }

  /** Nothing has begun since the last look, either. */
  get lasts(): boolean {
    return this.looks >= enough && this.isUndisturbed;
  }

  private get isUndisturbed(): boolean {
    const isTapped = touches.areHeld || touches.count > this.taps;
    return !isTapped && shows.size === 0 && isIdle() && !isCovered() && !Mgr.isWaiting();
  }
}
