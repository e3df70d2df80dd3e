import { kept } from '../../accounts/Account';
import type { World } from '../../World';

/** Only so many of the latest names are remembered. */
const remembered = 1000;
/** For how many milliseconds a channel vouches for a player, who still has to pass the login scene. */
const lasts = 30 * 60_000;

/** Until when each name is vouched for. */
const names = new WeakMap<World, Map<string, number>>();

/** Notes that a channel has sent this player, so that the next login under that name is accepted without a password. */
export function vouchFor(world: World, name: string): void {
  const all = names.get(world) ?? new Map<string, number>();
  names.set(world, all.set(name, world.clock.now() + lasts));
  const [oldest] = all.keys();
  if (oldest !== undefined && all.size > remembered) all.delete(oldest);
}

/** Whether a channel has vouched for that name. This works only once, because after that the device is known. */
export function takeVouch(world: World, name: string): boolean {
  const all = names.get(world);
  const until = all?.get(name) ?? 0;
  all?.delete(name);
  return until > world.clock.now();
}

/** Whether a channel has sent the player. The names of such accounts can often be guessed, so a name alone doesn't open them. */
export const channelPlayer = kept('channelPlayer', () => ({ is: false }));
