import { Mgr } from '#common/Mgr';
import type { Component } from '#engine/Component';
import { Calm } from './Calm';

/** For windows of the room that nobody has asked for: each opens in a calm moment, if it still has something to say then. */
export function openWhenFree(owner: Component, open: () => void): void {
  const calm = new Calm();
  const look = () => {
    if (!calm.look()) return;
    owner.unschedule(look);
    // One that can't be loaded is no news.
    Mgr.popUp(open, () => {});
  };
  owner.schedule(look, 1);
}
