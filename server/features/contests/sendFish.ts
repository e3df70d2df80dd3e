import type { Kind } from '../../room/balance/tables';
import type { Fish } from '../../room/fish/Fish';
import type { Table } from '../../room/Table';

/** Milliseconds between two of these fish, and how long before the last one is out of sight the next one may set out. */
const APART = 30_000;
const AHEAD = 8000;

interface Sent {
  readonly next: number;
  readonly count: number;
  readonly fish: readonly Fish[];
}

const sent = new WeakMap<Table, Sent>();

/**
 * To be called every second. While a contest runs, fish that count in it come more often, in turn, so that everybody has a chance. Great
 * fish stay for long, so the next one waits until the last one was caught or leaves. Otherwise they would fill the sea.
 */
export function sendFish(table: Table, about: readonly (Kind | undefined)[], now: number): void {
  const { next, count, fish } = sent.get(table) ?? { next: 0, count: 0, fish: [] };
  const kind = about[count % about.length];
  const isThere = fish.some(({ id, swimmer }) => table.sea.find(id) && swimmer.till * 1000 > now + AHEAD);
  if (!kind || now < next || isThere) return;
  const school = table.sea.send(kind, now);
  sent.set(table, { next: now + APART, count: count + 1, fish: school });
  table.announce(school);
}
