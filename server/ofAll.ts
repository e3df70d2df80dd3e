import type { Someone } from './accounts/Account';
import type { World } from './World';

/** Where fewer have accounts, everybody sees the latest at once. */
const CROWD = 500;
/** Milliseconds for which one look serves all who ask. No day, round or festival ends within. */
const SERVES = 5000;

/** For lists that tell of all players, by what each of them adds. Where a crowd has accounts, they are looked through once in some seconds. */
export function ofAll<Entry, Asked extends readonly (number | string | undefined)[]>(
  add: (who: Someone, ...asked: Asked) => Entry | readonly Entry[],
): (world: World, ...asked: Asked) => readonly Entry[] {
  const looks = new WeakMap<World, { time: number; lists: Map<string, readonly Entry[]> }>();
  return (world, ...asked) => {
    const { clock } = world;
    const accounts = world.accounts.all;
    const list = () => accounts.flatMap((account) => add({ account, clock }, ...asked));
    if (accounts.length < CROWD) return list();
    const time = Math.floor(clock.now() / SERVES);
    const last = looks.get(world);
    const look = last?.time === time ? last : { time, lists: new Map<string, readonly Entry[]>() };
    looks.set(world, look);
    const key = asked.join();
    const known = look.lists.get(key) ?? list();
    look.lists.set(key, known);
    return known;
  };
}
