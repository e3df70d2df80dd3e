import { table } from '../../tables';
import { type WorldBoss, worldBosses } from '../balance/tables';

const MINUTE = 60_000;
/** A table may still be busy with others then. */
const LATEST = 10 * MINUTE;

/** The hours of a row, like "13:10", on some days from that of `now` on. */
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

export const nextDaily = (name: string, now: number): number => Math.min(...moments(name, now, [0, 1]).filter((time) => time > now));

/** When a boss was to come on the last days, the latest first. */
export const pastDaily = ({ daily }: WorldBoss, now: number, days: number): number[] =>
  moments(
    daily,
    now,
    Array.from({ length: days }, (_, i) => -i),
  )
    .filter((time) => time <= now)
    .sort((a, b) => b - a);

/** The hour of a visit that is announced now: all tables that see the boss then hunt it together. A surprise has its own. */
export function hourOf(boss: WorldBoss, now: number): number {
  const comes = now + worldBosses.announced * 1000;
  const [daily = 0] = pastDaily(boss, comes, 2);
  return comes - daily < LATEST ? daily : Math.floor(comes / MINUTE) * MINUTE;
}
