import { Mgr } from '#common/Mgr';
import type { Component } from '#engine/Component';
import { Calm } from './Calm';

/** What waits for its moment, by its owner. */
const planned = new WeakMap<Component, Set<() => void>>();

/**
 * For windows of the room that nobody has asked for: each opens in a calm moment, if it still has something to say then. One
 * that comes to who has gone on playing while it loaded waits for the next such moment: `open` is then called again. The same
 * `open` waits once, however often it is planned.
 */
export function openWhenFree(owner: Component, open: () => void): void {
  const waiting = planned.get(owner) ?? new Set();
  if (waiting.has(open)) return;
  planned.set(owner, waiting.add(open));
  const calm = new Calm();
  // One that can't be loaded is no news.
  const done = () => {
    waiting.delete(open);
    owner.unschedule(look);
  };
  const look = () => {
    if (calm.look()) Mgr.popUp(open, done, () => calm.lasts);
  };
  owner.schedule(look, 1);
}
