import { type Account, kept } from './Account';
import { registrationDay } from './registrationDay';

/** A feature's own part of every account, like `kept`, that begins anew each day. */
export function keptToday<Part extends object>(name: string, create: () => Part): (account: Account, now: number) => Part {
  const saved = kept(name, () => ({ day: 0, part: create() }));
  return (account, now) => {
    const mine = saved(account);
    const day = registrationDay(account, now);
    if (mine.day !== day) Object.assign(mine, { day, part: create() });
    return mine.part;
  };
}
