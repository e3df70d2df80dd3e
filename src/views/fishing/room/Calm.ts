import { Mgr } from '#common/Mgr';
import { isIdle } from '#common/navigation/handOver';
import { loop } from '#engine/Loop';
import { touches } from '#engine/touch/Touches';

/** Seconds without a window or a tap after which the moment is calm. Before that, another window may follow the last one. */
const enough = 1.5;

/** Finds calm moments, in which windows may open by themselves: no other window is there, and the player doesn't touch the screen. */
export class Calm {
  private since = loop.time;
  private taps = touches.count;

  /** `isFree` returns false if something else is in the way. */
  constructor(private readonly isFree: () => boolean) {}

  /** Whether the moment is calm. Must be asked about once a second, because only then taps and windows are noticed. */
  get lasts(): boolean {
    const isTapped = touches.areHeld || touches.count > this.taps;
    this.taps = touches.count;
    if (isTapped || !isIdle() || Mgr.isWaiting() || !this.isFree()) this.since = loop.time;
    return loop.time - this.since >= enough;
  }
}
