import { Mgr } from '#common/Mgr';
import type { Component } from '#engine/Component';
import { Calm } from './Calm';

/** The windows that wait for a calm moment, by their owners. */
const planned = new WeakMap<Component, Set<() => void>>();

/**
 * Opens a window that the player hasn't asked for, as soon as there is a calm moment. `open` doesn't have to open a window if there is
 * nothing to show any more. If the player does something else while the window is loading, it waits for the next calm moment, and `open` is
 * called again. The same `open` only waits once, even if this function is called several times.
 */
export function openWhenFree(owner: Component, open: () => void): void {
  const waiting = planned.get(owner) ?? new Set();
  if (waiting.has(open)) return;
  planned.set(owner, waiting.add(open));
  const calm = new Calm();
  // Also called for a window that can't be loaded. The player doesn't need to know about it.
  const done = () => {
    waiting.delete(open);
    owner.unschedule(look);
  };
  const look = () => {
    if (calm.look()) Mgr.popUp(open, done, () => calm.lasts);
  };
  owner.schedule(look, 1);
}
