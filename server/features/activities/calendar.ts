import type { Clock } from '../../Clock';
import { monday } from '../../days';

const hour = 3600;
const day = 24;
const week = 7 * day;
/** All events are counted from the midnight before some Monday. */
const origin = monday(0) / 1000;

/** Events of a limited time, in hours: each comes again every so many, and lasts so many. Some have parts with numbers of their own, or are activities. */
const events = {
  eggs: { every: 6, from: 0, lasts: 3, parts: [101, 102, 103, 104] },
  qilin: { every: 6, from: 3, lasts: 2.5, parts: [107, 108, 109] },
  taming: { every: 8, from: 1, lasts: 3, parts: [105] },
  carnival: { every: week, from: 3 * day, lasts: 4 * day, activity: 3065 },
  moon: { every: week, from: 6 * day, lasts: 3 * day, activity: 3071 },
  love: { every: week, from: day, lasts: 2 * day },
  voyage: { every: week, from: 5 * day, lasts: 3 * day },
  vipGift: { every: week, from: 2 * day, lasts: 5 * day, activity: 6001 },
  hunt: { every: week, from: 0, lasts: week, activity: 3010 },
  dayCharge: { every: week, from: 4 * day, lasts: 3 * day, activity: 3001 },
  weekCharge: { every: week, from: 0, lasts: week, activity: 3063 },
  dragonChest: { every: week, from: 0, lasts: week, activity: 3061 },
} satisfies Record<string, { every: number; from: number; lasts: number; parts?: number[]; activity?: number }>;
export type EventName = keyof typeof events;
export const eventNames = Object.keys(events) as EventName[];

/** In seconds on the server's clock. */
export interface Period {
  start: number;
  end: number;
}

/** When the events of one server run. */
export class Calendar {
  private readonly ordered = new Map<EventName, Period>();

  constructor(private readonly clock: Clock) {}

  /** The time in which an event runs now. */
  current(name: EventName): Period | undefined {
    const now = this.now();
    return this.periods(name).find(({ start, end }) => start <= now && now < end);
  }

  /** That which runs or ran last, and those of the next day. */
  periods(name: EventName): Period[] {
    const { every, from, lasts } = events[name];
    const [now, cycle] = [this.now(), every * hour];
    const planned: Period[] = [];
    const begin = origin + from * hour;
    const first = Math.floor((now - begin) / cycle) * cycle + begin;
    for (let start = first; start < now + 24 * hour; start += cycle) planned.push({ start, end: start + lasts * hour });
    const order = this.ordered.get(name);
    return order ? [order, ...planned.filter(({ start }) => start > order.start && start >= order.end)] : planned;
  }

  /** Lets an event run from now on for so many seconds, in place of the one that runs. */
  order(name: EventName, seconds: number): void {
    this.ordered.set(name, { start: this.now(), end: this.now() + seconds });
  }

  private now(): number {
    return Math.floor(this.clock.now() / 1000);
  }
}

const calendars = new WeakMap<Clock, Calendar>();

/** The calendar of the server with that clock. */
export function calendarOf(clock: Clock): Calendar {
  const calendar = calendars.get(clock) ?? new Calendar(clock);
  calendars.set(clock, calendar);
  return calendar;
}

/** The numbers of an event's parts. */
export function partsOf(name: EventName): readonly number[] {
  return (events[name] as { parts?: number[] }).parts ?? [];
}

export function activityOf(name: EventName): number | undefined {
  return (events[name] as { activity?: number }).activity;
}
