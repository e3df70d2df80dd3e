import type { World } from '../World';

/** The last ones count. */
const remembered = 1000;

const names = new WeakMap<World, Set<string>>();

/** A channel has named this player: whoever comes under that name may have an account. */
export function vouchFor(world: World, name: string): void {
  const all = names.get(world) ?? new Set();
  names.set(world, all.add(name));
  const [oldest] = all;
  if (oldest !== undefined && all.size > remembered) all.delete(oldest);
}

export const isVouchedFor = (world: World, name: string): boolean => names.get(world)?.has(name) ?? false;
