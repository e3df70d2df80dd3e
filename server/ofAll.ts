import type { Someone } from './accounts/Account';
import type { World } from './World';

/** With fewer accounts than this, lists are always up to date. */
const CROWD = 500;
/** Milliseconds for which a list is reused. Since they divide a day evenly, no day, round or festival ends in between. */
const SERVES = 5000;

type Look<Entry, Asked extends readonly unknown[]> = (world: World, ...asked: Asked) => readonly Entry[];

/**
 * Makes lists about all players: `add` returns the entries of one player. If there are many accounts, a list is reused for some seconds.
 * Where something is paid or sold by the list, use `afresh`, which is always up to date.
 */
export function ofAll<Entry, Asked extends readonly (number | string | undefined)[]>(
  add: (who: Someone, ...asked: Asked) => Entry | readonly Entry[],
): Look<Entry, Asked> & { readonly afresh: Look<Entry, Asked> } {
  const looks = new WeakMap<World, { time: number; lists: Map<string, readonly Entry[]> }>();
  const afresh: Look<Entry, Asked> = ({ accounts, clock }, ...asked) =>
    accounts.all.flatMap((account) => add({ account, clock }, ...asked));
  const latest: Look<Entry, Asked> = (world, ...asked) => {
    const { accounts, clock } = world;
    if (accounts.all.length < CROWD) return afresh(world, ...asked);
    const time = Math.floor(clock.now() / SERVES);
    const last = looks.get(world);
    const look = last?.time === time ? last : { time, lists: new Map<string, readonly Entry[]>() };
    looks.set(world, look);
    const key = asked.join();
    const known = look.lists.get(key) ?? afresh(world, ...asked);
    look.lists.set(key, known);
    return known;
  };
  return Object.assign(latest, { afresh });
}
