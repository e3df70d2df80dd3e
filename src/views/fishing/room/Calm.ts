import { Mgr } from '#common/Mgr';
import { isCovered, isIdle } from '#common/navigation/handOver';
import { whenGone } from '#common/windows/whenGone';
import type { Node } from '#engine/Node';
import { touches } from '#engine/touch/Touches';

/**
 * The number of calls in a row without a window or a tap after which the moment is calm. Before that, another window may follow the last
 * one.
 */
const enough = 2;

/** Shows during which no window may open by itself, because they end in a window of their own, or because all players should see them. */
const shows = new Set<Node>();

/**
 * Keeps windows from opening by themselves until this show has ended. They would cover the show, or be closed by the window that follows
 * it.
 */
export function comesFirst(show: Node): void {
  shows.add(show);
  whenGone(show, () => shows.delete(show));
}

/** Finds calm moments, in which windows may open by themselves: no other window is there, and the player doesn't touch the screen. */
export class Calm {
  private looks = 0;
  private taps = touches.count;

  /** Returns whether the moment is calm. Must be called once a second. `isFree` is false if something else is in the way. */
  look(isFree = true): boolean {
    this.looks = isFree && this.isUndisturbed ? this.looks + 1 : 0;
    this.taps = touches.count;
    return this.looks >= enough;
  }

  /** Whether the moment is still calm, between two calls of `look`. */
  get lasts(): boolean {
    return this.looks >= enough && this.isUndisturbed;
  }

  private get isUndisturbed(): boolean {
    const isTapped = touches.areHeld || touches.count > this.taps;
    return !isTapped && shows.size === 0 && isIdle() && !isCovered() && !Mgr.isWaiting();
  }
}
