import { ROUND } from '#rules/activities';
import type { Clock } from '../../Clock';
import { calendarOf } from '../../calendar';
import { table } from '../../tables';
import { type WorldBoss, worldBosses } from '../balance/tables';

const MINUTE = 60_000;
/** A boss comes at most so much later than planned, if the table is busy with others. */
const LATEST = 10 * MINUTE;

/** The moments that a row of `CfgConfig` lists, such as "13:10", on certain days. 0 is the day of `now`. */
function moments(name: string, now: number, days: readonly number[]): number[] {
  const hours = (table('CfgConfig').find(({ Variable }) => Variable === name)?.Value5 ?? []) as string[];
  return days.flatMap((day) =>
    hours.map((time) => {
      const [hour = 0, minute = 0] = time.split(':').map(Number);
      const date = new Date(now);
      date.setDate(date.getDate() + day);
      return date.setHours(hour, minute, 0, 0);
    }),
  );
}

/** Whether the boss comes at that time. Some come only while their activity runs. */
const comesAt = ({ during }: WorldBoss, time: number, clock: Clock): boolean =>
  !during ||
  calendarOf(clock)
    .periods(during)
    .some(({ start, closes }) => time >= start * 1000 && time < closes * 1000);

/** The boss's first visit from that moment on. */
export function nextVisit(boss: WorldBoss, from: number, clock: Clock): number {
  const days = Array.from({ length: ROUND + 1 }, (_, i) => i);
  return Math.min(...moments(boss.daily, from, days).filter((time) => time >= from && comesAt(boss, time, clock)));
}

/** When the boss was to come on the last days, the latest visit first. */
export function pastVisits(boss: WorldBoss, now: number, days: number, clock: Clock): number[] {
  const past = Array.from({ length: days }, (_, i) => -i);
  return moments(boss.daily, now, past)
    .filter((time) => time <= now && comesAt(boss, time, clock))
    .sort((a, b) => b - a);
}

/**
 * The planned hour of a visit that is announced now. It is the same at all tables, because they hunt the boss together. A visit outside of
 * the plan has an hour of its own.
 */
export function hourOf(boss: WorldBoss, clock: Clock): number {
  const comes = clock.now() + worldBosses.announced * 1000;
  const [daily = 0] = pastVisits(boss, comes, 2, clock);
  return comes - daily < LATEST ? daily : Math.floor(comes / MINUTE) * MINUTE;
}
