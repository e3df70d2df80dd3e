import type { ActivityName } from '#rules/activities';
import { calendarOf } from '../calendar';
import { monday, monthsBegin } from '../days';
import { complete, kept, type Someone } from './Account';
import { registrationDay } from './registrationDay';

/** Gives a feature its own part of every account, like `kept`, but with a new one each day. */
export function keptToday<Part extends object>(name: string, create: () => Part): (owner: Someone) => Part {
  return keptWhile(name, ({ account, clock }) => registrationDay(account, clock.now()), create);
}

/** The same, with a new part each week. Weeks begin on Monday. */
export function keptThisWeek<Part extends object>(name: string, create: () => Part): (owner: Someone) => Part {
  return keptWhile(name, ({ clock }) => monday(clock.now()), create);
}

/** The same, with a new part each month. */
export function keptThisMonth<Part extends object>(name: string, create: () => Part): (owner: Someone) => Part {
  return keptWhile(name, ({ clock }) => monthsBegin(clock.now()), create);
}

/** The same for an activity, with a new part each time it begins. */
export function keptFor<Part extends object>(
  activity: ActivityName,
  create: () => Part,
  name = `${activity}Activity`,
): (owner: Someone) => Part {
  return keptWhile(name, ({ clock }) => calendarOf(clock).latest(activity)?.start ?? 0, create);
}

interface Period<Part> {
  day: number;
  part: Part;
}

/**
 * The same for any period: there is a new part whenever `period` returns another number. The last part is kept, too, for features that
 * settle a moment which has passed.
 */
export function keptWhile<Part extends object>(
  name: string,
  period: (owner: Someone) => number,
  create: () => Part,
): (owner: Someone) => Part {
  const saved = kept(name, (): Period<Part> & { last?: Period<Part> } => ({ day: 0, part: create() }));
  return (owner) => {
    const mine = saved(owner);
    const day = period(owner);
    if (mine.day !== day) {
      if (owner.clock.isPast) return mine.last?.day === day ? complete(mine.last.part, create) : create();
      Object.assign(mine, { day, part: create(), last: { day: mine.day, part: mine.part } });
    }
    return complete(mine.part, create);
  };
}
