import { Mgr } from '#common/Mgr';
import type { Component } from '#engine/Component';
import { Calm } from './Calm';

/** The windows that wait for a calm moment, by their owners. */
const planned = new WeakMap<Component, Set<() => void>>();

/**
 * Opens a window of the room that the player hasn't asked for, as soon as there is a calm moment. `open` may find that there is nothing
 * to tell any more. If the player has gone on playing while the window loaded, it waits for the next calm moment, and `open` is called
 * again. The same `open` waits only once, however often it is planned.
 */
export function openWhenFree(owner: Component, open: () => void): void {
  const waiting = planned.get(owner) ?? new Set();
  if (waiting.has(open)) return;
  planned.set(owner, waiting.add(open));
  const calm = new Calm();
  // Also for a window that can't be loaded: the player needn't know of it.
  const done = () => {
    waiting.delete(open);
    owner.unschedule(look);
  };
  const look = () => {
    if (calm.look()) Mgr.popUp(open, done, () => calm.lasts);
  };
  owner.schedule(look, 1);
}
