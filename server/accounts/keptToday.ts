import { monday, monthsBegin } from '../days';
import { type Account, complete, kept } from './Account';
import { registrationDay } from './registrationDay';

/** A feature's own part of every account, like `kept`, that begins anew each day. */
export function keptToday<Part extends object>(name: string, create: () => Part): (account: Account, now: number) => Part {
  return keptWhile(name, registrationDay, create);
}

/** The same for weeks, which begin on Monday. */
export function keptThisWeek<Part extends object>(name: string, create: () => Part): (account: Account, now: number) => Part {
  return keptWhile(name, (_account, now) => monday(now), create);
}

/** The same for the months of the calendar. */
export function keptThisMonth<Part extends object>(name: string, create: () => Part): (account: Account, now: number) => Part {
  return keptWhile(name, (_account, now) => monthsBegin(now), create);
}

/** `period` gives the same number as long as the part lasts. */
function keptWhile<Part extends object>(name: string, period: (account: Account, now: number) => number, create: () => Part) {
  const saved = kept(name, () => ({ day: 0, part: create() }));
  return (account: Account, now: number): Part => {
    const mine = saved(account);
    const day = period(account, now);
    if (mine.day !== day) Object.assign(mine, { day, part: create() });
    return complete(mine.part, create);
  };
}
