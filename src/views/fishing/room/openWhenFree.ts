import { Mgr } from '#common/Mgr';
import { isCovered, isIdle } from '#common/navigation/handOver';
import type { Component } from '#engine/Component';
import { touches } from '#engine/touch/Touches';

/** After so many looks, one a second, no window and no tap seems to follow the last one. */
const calmEnough = 2;

/** For windows of the room that nobody has asked for: each opens when no other is there and nobody taps, if it still has something to say then. */
export function openWhenFree(owner: Component, open: () => void): void {
  let calm = 0;
  let taps = touches.count;
  const look = () => {
    const isTapped = touches.areHeld || touches.count > taps;
    taps = touches.count;
    calm = isIdle() && !isCovered() && !Mgr.isWaiting() && !isTapped ? calm + 1 : 0;
    if (calm < calmEnough) return;
    owner.unschedule(look);
    // One that can't be loaded is no news.
    Mgr.popUp(open, () => {});
  };
  owner.schedule(look, 1);
}
