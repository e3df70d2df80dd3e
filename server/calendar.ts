import { type ActivityName, activityRow, ROUND } from '#rules/activities';
import type { Clock } from './Clock';
import { addDays, daysBetween, midnight, monday } from './days';

/** All rounds are counted from some Monday. Its midnight is that of the server's time zone, which is set when it starts. */
const origin = () => monday(0);

/** One time of an activity, in seconds on the server's clock. */
export interface Period {
  start: number;
  /** Until when players take part. */
  closes: number;
  /** Until when it lasts, as players read it. */
  end: number;
  /** Until when what it owes can be fetched. */
  leaves: number;
}

/** When the activities of one server run. */
export class Calendar {
  private readonly ordered = new Map<ActivityName, Period>();
  /** What today's periods are, ordered ones left out: somebody asks for them many times a second. */
  private readonly planned = new Map<ActivityName, Period[]>();
  /** From when to when that is today. */
  private today = { begins: 0, ends: 0 };

  constructor(private readonly clock: Clock) {}

  /** Players can take part now, and what they do counts. */
  isOpen(name: ActivityName): boolean {
    const { closes } = this.current(name) ?? { closes: 0 };
    return this.now() < closes;
  }

  /** The time for which it is there, until all that it owes is to be had no more. */
  current(name: ActivityName): Period | undefined {
    const latest = this.latest(name);
    return latest && this.now() < latest.leaves ? latest : undefined;
  }

  /** That which runs or ran last. */
  latest(name: ActivityName): Period | undefined {
    return this.periods(name).findLast(({ start }) => start <= this.now());
  }

  /** The latest and the next. */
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

  /** Lets it run from now on for so many seconds, in place of the time that runs. */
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
    const [start = 0, ...ends] = [0, days - closes, days, days + stays].map((passed) => addDays(origin(), day + passed) / 1000);
    const [closing = 0, end = 0, leaves = 0] = ends;
    return { start, closes: closing, end, leaves };
  });
}

/** Which of these is there in the round of that moment. Each has one before the first comes again. */
export const inTurn = <One>(ones: readonly One[], now: number): One =>
  ones[Math.floor(daysBetween(origin(), now) / ROUND) % ones.length] as One;

const calendars = new WeakMap<Clock, Calendar>();

/** The calendar of the server with that clock. */
export function calendarOf(clock: Clock): Calendar {
  const calendar = calendars.get(clock) ?? new Calendar(clock);
  calendars.set(clock, calendar);
  return calendar;
}
