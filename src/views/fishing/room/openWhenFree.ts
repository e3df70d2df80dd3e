import { Mgr } from '#common/Mgr';
import type { Component } from '#engine/Component';
import { Calm } from './Calm';

/**
 * For windows of the room that nobody has asked for: each opens in a calm moment, if it still has something to say then. One
 * that comes to who has gone on playing while it loaded waits for the next such moment: `open` is then called again.
 */
export function openWhenFree(owner: Component, open: () => void): void {
  const calm = new Calm();
  // One that can't be loaded is no news.
  const done = () => owner.unschedule(look);
  const look = () => {
    if (calm.look()) Mgr.popUp(open, done, () => calm.lasts);
  };
  owner.schedule(look, 1);
}
