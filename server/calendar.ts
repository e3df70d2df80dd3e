import { type ActivityName, activityRow, ROUND } from '#rules/activities';
import type { Clock } from './Clock';
import { addDays, daysBetween, midnight, monday } from './days';

/** The Monday from which all rounds are counted. It is computed late, because the time zone is only set when the server starts. */
const origin = () => monday(0);

/** One run of an activity. All times are in seconds on the server's clock. */
export interface Period {
  start: number;
  /** The end of the time in which players can take part. */
  closes: number;
  /** The end that players read. */
  end: number;
  /** The end of the time in which rewards can still be claimed. */
  leaves: number;
}

/** Knows when the activities of one server run. */
export class Calendar {
  private readonly ordered = new Map<ActivityName, Period>();
  /** Today's periods, without the ordered ones. They are kept because they are needed many times a second. */
  private readonly planned = new Map<ActivityName, Period[]>();
  /** The day for which they hold. */
  private today = { begins: 0, ends: 0 };

  constructor(private readonly clock: Clock) {}

  /** Whether players can take part now. */
  isOpen(name: ActivityName): boolean {
    const { closes } = this.current(name) ?? { closes: 0 };
    return this.now() < closes;
  }

  /** The period that runs now, including the time in which rewards can still be claimed. */
  current(name: ActivityName): Period | undefined {
    const latest = this.latest(name);
    return latest && this.now() < latest.leaves ? latest : undefined;
  }

  /** The period that runs now, or the last one. */
  latest(name: ActivityName): Period | undefined {
    return this.periods(name).findLast(({ start }) => start <= this.now());
  }

  /** The latest period and the next one. */
  periods(name: ActivityName): Period[] {
    const now = this.clock.now();
    if (now < this.today.begins || now >= this.today.ends) {
      this.today = { begins: midnight(now), ends: addDays(now, 1) };
      this.planned.clear();
    }
    const planned = this.planned.get(name) ?? plan(name, daysBetween(origin(), now));
    this.planned.set(name, planned);
    const order = this.ordered.get(name);
    return order ? [order, ...planned.filter(({ start }) => start > order.start && start >= order.leaves)] : planned;
  }

  /** Lets an activity run for so many seconds from now on, in place of its current period. */
  order(name: ActivityName, seconds: number): void {
    const end = this.now() + seconds;
    this.ordered.set(name, { start: this.now(), closes: end, end, leaves: end });
  }

  private now(): number {
    return Math.floor(this.clock.now() / 1000);
  }
}

function plan(name: ActivityName, today: number): Period[] {
  const { from, every = ROUND, days, closes = 0, stays = 0 } = activityRow(name);
  const begins = Math.floor((today - from) / every) * every + from;
  return [begins, begins + every].map((day) => {
    const after = (passed: number) => addDays(origin(), day + passed) / 1000;
    return { start: after(0), closes: after(days - closes), end: after(days), leaves: after(days + stays) };
  });
}

/** Chooses the one whose turn it is at that moment. They take turns, each for one round. */
export const inTurn = <One>(ones: readonly One[], now: number): One =>
  ones[Math.floor(daysBetween(origin(), now) / ROUND) % ones.length] as One;

const calendars = new WeakMap<Clock, Calendar>();

/** The calendar of the server with that clock. */
export function calendarOf(clock: Clock): Calendar {
  const calendar = calendars.get(clock) ?? new Calendar(clock);
  calendars.set(clock, calendar);
  return calendar;
}
