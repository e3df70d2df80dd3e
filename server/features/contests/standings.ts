import type { TextKey } from '../../../.cache/names';
import { type Account, kept } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { playerOf } from '../../Player';
import { type Contest, rivalsIn, type Standing } from '../../room/robots/rivals';
import { type Place, tablesOf } from '../../room/Tables';
import type { World } from '../../World';
import { sendMail, tellMails } from '../mail/mails';

/** One time that a contest is held. */
export interface Round extends Contest {
  /** Who has less isn't ranked. */
  readonly least: number;
}

/** What somebody has reached in the latest round of each contest. It stands in the account: a server that was killed still pays. */
const entries = kept('contests', () => ({}) as Record<string, { start: number; value: number; isPaid: boolean }>);

export function reachedIn(account: Account, { name, start }: Round): number {
  const mine = entries(account)[name];
  return mine?.start === start ? mine.value : 0;
}

export function setValue(account: Account, { name, start }: Round, value: number): void {
  entries(account)[name] = { start, value, isPaid: false };
}

/** Everybody who is ranked, the best first: players, the robots that they meet at their tables, and others. */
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

/** Calls once for each who has taken part in a round that began before that, and hasn't been told how it has ended. */
export function settle(world: World, name: string, before: number, pay: (account: Account, start: number) => void): void {
  for (const account of world.accounts.all) {
    const mine = entries(account)[name];
    if (!mine || mine.isPaid || mine.start > before) continue;
    mine.isPaid = true;
    pay(account, mine.start);
    world.accounts.save(account);
  }
}

/** Where the player is told of it at once. Who has lost the line finds a mail instead. */
export function placeOf(world: World, account: Account): Place | undefined {
  const place = tablesOf(world).placeOf({ account });
  return place?.keptTill === undefined ? place : undefined;
}

/** For who isn't there to see what was won. */
export function mailAwards(
  world: World,
  account: Account,
  awards: readonly Award[],
  [title, text]: readonly [title: TextKey, text: TextKey],
  params: string[],
): void {
  if (awards.length === 0) return;
  const gifts = awards.map(({ ID, Counts, Expire }) => [ID, Counts, Expire ?? 0] as const);
  sendMail({ account, clock: world.clock }, { title, text, textParams: params, awards: gifts });
  const player = playerOf(account);
  if (player) tellMails(player);
}
