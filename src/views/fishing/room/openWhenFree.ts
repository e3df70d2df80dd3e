import { Mgr } from '#common/Mgr';
import { isCovered, isIdle } from '#common/navigation/handOver';
import type { Component } from '#engine/Component';

/** After so many looks, one a second, no window seems to follow the last one. */
const calmEnough = 2;

/** For windows of the room that nobody has asked for: each opens when no other is there, if it still has something to say then. */
export function openWhenFree(owner: Component, open: () => void): void {
  let calm = 0;
  const look = () => {
    calm = isIdle() && !isCovered() && !Mgr.isWaiting() ? calm + 1 : 0;
    if (calm < calmEnough) return;
    owner.unschedule(look);
    // One that can't be loaded is no news.
    Mgr.popUp(open, () => {});
  };
  owner.schedule(look, 1);
}
