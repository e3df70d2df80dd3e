import { isUsual } from '#rules/rooms';
import type { SeasonCount } from '#rules/season';
import { type Account, kept } from './accounts/Account';
import { registrationDay } from './accounts/registrationDay';
import { type Deed, followDeeds } from './deeds';
import { isJadeRoom } from './room/seats/purses';

/** Returns how far a player has got with a task: now, or after a deed. `before` is what was counted so far. */
export type Measure = (account: Account, before: number, deed?: Deed) => number;

type Catch = Extract<Deed, { what: 'catch' }>;

/** So much jade is worth one gold. */
const JADE = 5;
/** What a catch has won, converted to gold. 0 for all other deeds. */
export function goldOf(deed: Deed): number {
  if (deed.what !== 'catch') return 0;
  return (deed.price * deed.worth) / (isJadeRoom(deed.room) ? JADE : 1);
}

/**
 * How many points a catch brings. With the smallest cannon it is one if the catch wins `times` its price, and with a price ten times as high
 * one more. `mine` keeps the fraction for the next catch.
 */
export function pointsFor({ worth, price }: Catch, times: number, mine: { part: number }): number {
  mine.part += (worth / times) * Math.log10(price);
  const points = Math.floor(mine.part);
  mine.part -= points;
  return points;
}

/** On how many days a player has come, and the last of these days. */
const daysCome = kept('daysCome', () => ({ days: 0, last: 0 }));

followDeeds(({ account, clock }, { what }) => {
  const mine = daysCome(account);
  const today = registrationDay(account, clock.now());
  if (what !== 'login' || today <= mine.last) return;
  mine.days += 1;
  mine.last = today;
});

const counts =
  (add: (deed: Deed) => number | boolean): Measure =>
  (_account, before, deed) =>
    before + (deed ? Number(add(deed)) : 0);

export const catches = (isMeant: (fish: Catch) => boolean = () => true): Measure =>
  counts((deed) => deed.what === 'catch' && isMeant(deed));
export const isPrecious = ({ worth }: Catch): boolean => worth >= 20;
export const isBoss = (fish: Catch): boolean => fish.isBoss;

const caughtIn = (level: number) => (deed: Deed) => Number(deed.what === 'catch' && isUsual(deed.room) && deed.room.Level === level);

/** How much a deed adds to each of the counts that tables and challenges name. */
export const deedCounts: Readonly<Record<SeasonCount, (deed: Deed) => number>> = {
  fish: ({ what }) => Number(what === 'catch'),
  precious: (deed) => Number(deed.what === 'catch' && isPrecious(deed)),
  bosses: (deed) => Number(deed.what === 'catch' && isBoss(deed)),
  bullets: (deed) => (deed.what === 'fire' ? deed.bullets : 0),
  minutes: (deed) => (deed.what === 'stay' ? deed.seconds / 60 : 0),
  items: ({ what }) => Number(what === 'useItem'),
  games: ({ what }) => Number(what === 'playGame'),
  draws: (deed) => (deed.what === 'draw' ? deed.count : 0),
  room_2: caughtIn(2),
  room_3: caughtIn(3),
};

export const uses = (item: number): Measure => counts((deed) => deed.what === 'useItem' && deed.item === item);
export const fires = counts(deedCounts.bullets);
export const signsIn = counts(({ what }) => what === 'signIn');
export const finishesTasks = counts(({ what }) => what === 'finishTask');
export const plays = counts(deedCounts.minutes);
export const buys = (goods: number): Measure => counts((deed) => deed.what === 'buy' && deed.goods === goods);
export const pays = counts((deed) => (deed.what === 'buy' ? deed.price : 0));

export const comes: Measure = (account) => daysCome(account).days;
export const hasMultiple: Measure = ({ profile }) => profile.Cannon;
export const hasVip: Measure = ({ profile }) => profile.VipLevel;

/** Updates the count of a task that needs `need`, and returns whether the task is complete now but wasn't before. `done` has the counts by task id. */
export function advance(done: Record<number, number>, id: number, need: number, measured: (before: number) => number): boolean {
  const before = done[id] ?? 0;
  if (before >= need) return false;
  const after = Math.min(need, measured(before));
  if (after !== before) done[id] = after;
  return after >= need;
}
