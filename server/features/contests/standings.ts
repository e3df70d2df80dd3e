import { type Account, kept } from '../../accounts/Account';
import { type Contest, rivalsIn, type Standing } from '../../room/robots/rivals';
import { type Place, tablesOf } from '../../room/Tables';
import type { World } from '../../World';

/** One time that a contest is held. */
export interface Round extends Contest {
  /** Players with less aren't ranked. */
  readonly least: number;
}

/** When the round began that is running now. Undefined if none is running. `starts` are in seconds, and all other times in milliseconds. */
export const runningSince = (starts: readonly number[], length: number, now: number): number | undefined =>
  starts.map((start) => start * 1000).find((start) => start <= now && now < start + length);

/**
 * What a player has reached in the latest round of each contest. It is saved with the account, so that it is paid even if the server is
 * killed.
 */
const entries = kept('contests', () => ({}) as Record<string, { start: number; value: number; isPaid: boolean }>);

export function reachedIn(account: Account, { name, start }: Round): number {
  const mine = entries(account)[name];
  return mine?.start === start ? mine.value : 0;
}

export function setValue(account: Account, { name, start }: Round, value: number): void {
  entries(account)[name] = { start, value, isPaid: false };
}

/** Everybody who is ranked, the best first: players, the robots at their tables, and other robots. */
export function standings(world: World, round: Round, now: number): Standing[] {
  // The same robot may sit at two tables.
  const met = new Map(
    tablesOf(world).taken.flatMap(({ table }) =>
      [...table.seats.values()].flatMap((seat) => (seat.isRobot ? [[seat.account.id, seat.account]] : [])),
    ),
  );
  const here = [...world.accounts.all, ...met.values()].map((account) => ({ account, value: reachedIn(account, round) }));
  const others = rivalsIn(round, now).filter(({ account }) => !met.has(account.id));
  return [...here, ...others].filter(({ value }) => value >= round.least).sort((a, b) => b.value - a.value);
}

/** Calls `pay` once for each player who took part in a round that began at that moment or earlier, and who hasn't been paid for it. */
export function settle(world: World, name: string, latest: number, pay: (account: Account, start: number) => void): void {
  for (const account of world.accounts.all) {
    const mine = entries(account)[name];
    if (!mine || mine.isPaid || mine.start > latest) continue;
    mine.isPaid = true;
    pay(account, mine.start);
    world.accounts.save(account);
  }
}

/** The player's place at a table, where the result can be shown at once. Undefined if the player isn't there or has lost the connection. */
export function placeOf(world: World, account: Account): Place | undefined {
  const place = tablesOf(world).placeOf({ account });
  return place?.keptTill === undefined ? place : undefined;
}
