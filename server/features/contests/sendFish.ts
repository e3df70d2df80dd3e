import type { Kind } from '../../room/balance/tables';
import type { Fish } from '../../room/fish/Fish';
import type { Table } from '../../room/Table';

/** Milliseconds between two of them, and for which the next one may set out before the last is out of sight. */
const APART = 30_000;
const AHEAD = 8000;

interface Sent {
  readonly next: number;
  readonly count: number;
  readonly fish: readonly Fish[];
}

const sent = new WeakMap<Table, Sent>();

/**
 * Fish that a contest is about come more often while it runs, in turn, so that everybody has a chance. Great ones stay long: the next
 * waits until the last was caught or leaves, or they would fill the sea. To be called every second.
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
