import type { Kind } from '../../room/balance/tables';
import type { Table } from '../../room/Table';

/** Milliseconds between two of them. */
const APART = 30_000;

const sent = new WeakMap<Table, { next: number; count: number }>();

/** Fish that a contest is about come more often while it runs, in turn, so that everybody has a chance. To be called every second. */
export function sendFish(table: Table, about: readonly (Kind | undefined)[], now: number): void {
  const { next, count } = sent.get(table) ?? { next: 0, count: 0 };
  const kind = about[count % about.length];
  if (!kind || now < next) return;
  sent.set(table, { next: now + APART, count: count + 1 });
  table.announce(table.sea.send(kind, now));
}
