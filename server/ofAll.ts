import type { Someone } from './accounts/Account';
import type { World } from './World';

/** Where fewer have accounts, everybody sees the latest at once. */
const CROWD = 500;
/** Milliseconds for which one look serves all who ask. No day, round or festival ends within. */
const SERVES = 5000;

type Look<Entry, Asked extends readonly unknown[]> = (world: World, ...asked: Asked) => readonly Entry[];

/**
 * For lists that tell of all players, by what each of them adds. Where a crowd has accounts, they are looked through once in some
 * seconds; what is paid or sold by such a list takes it `afresh`.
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
