import { kept } from '../../accounts/Account';
import type { World } from '../../World';

/** The last ones count. */
const remembered = 1000;
/** Milliseconds for which a channel's word stands: whom it sends has the login scene before them. */
const lasts = 30 * 60_000;

/** Until when each name is vouched for. */
const names = new WeakMap<World, Map<string, number>>();

/** A channel has sent this player: the next login under that name is let in. */
export function vouchFor(world: World, name: string): void {
  const all = names.get(world) ?? new Map<string, number>();
  names.set(world, all.set(name, world.clock.now() + lasts));
  const [oldest] = all.keys();
  if (oldest !== undefined && all.size > remembered) all.delete(oldest);
}

/** It serves once: from then on the device is known. */
export function takeVouch(world: World, name: string): boolean {
  const all = names.get(world);
  const until = all?.get(name) ?? 0;
  all?.delete(name);
  return until > world.clock.now();
}

/** Whether it is a channel's player: such names can often be guessed, so they open nothing by themselves. */
export const channelPlayer = kept('channelPlayer', () => ({ is: false }));
