import { kept } from '../../accounts/Account';
import type { World } from '../../World';

/** The last ones count. */
const remembered = 1000;

const names = new WeakMap<World, Set<string>>();

/** A channel has sent this player: the next login under that name is let in. */
export function vouchFor(world: World, name: string): void {
  const all = names.get(world) ?? new Set();
  names.set(world, all.add(name));
  const [oldest] = all;
  if (oldest !== undefined && all.size > remembered) all.delete(oldest);
}

/** It serves once: from then on the device is known. */
export const takeVouch = (world: World, name: string): boolean => names.get(world)?.delete(name) ?? false;

/** Whether it is a channel's player: such names can often be guessed, so they open nothing by themselves. */
export const channelPlayer = kept('channelPlayer', () => ({ is: false }));
