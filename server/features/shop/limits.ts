import type { ActivityName } from '#rules/activities';
import { kept, type Someone } from '../../accounts/Account';
import { calendarOf } from '../../calendar';
import { midnight, monday, monthsBegin } from '../../days';
import { purchases } from './boughtOnce';

/** How many times a player may buy something, and how often that begins anew: for an activity, with each time it comes. */
export interface Limit {
  readonly times: number;
  readonly each: 'ever' | 'day' | 'week' | 'month' | ActivityName;
  /** It is also sold on the days on which the activity only pays what it owes. */
  readonly untilGone?: true;
}

/** What was bought last, by its goods: how many times, in the period that began then. */
const sales = kept('sales', () => ({ goods: {} as Record<number, { since: number; count: number }> }));

function since({ clock }: Someone, each: Limit['each']): number {
  const now = clock.now();
  if (each === 'ever') return 0;
  if (each === 'day') return midnight(now);
  if (each === 'week') return monday(now);
  if (each === 'month') return monthsBegin(now);
  return calendarOf(clock).latest(each)?.start ?? 0;
}

/** How many times the player has bought these goods since their limit began anew. */
export function timesBought(player: Someone, goods: number, { each }: Limit): number {
  if (each === 'ever' && purchases(player).FirstRecharge.includes(goods)) return Math.max(1, sales(player).goods[goods]?.count ?? 0);
  const sale = sales(player).goods[goods];
  return sale?.since === since(player, each) ? sale.count : 0;
}

export function countSale(player: Someone, goods: number, limit: Limit): void {
  sales(player).goods[goods] = { since: since(player, limit.each), count: timesBought(player, goods, limit) + 1 };
}

/** Not too often, and for an activity only while it runs. */
export function isWithin(player: Someone, goods: number, limit: Limit): boolean {
  return isOnSale(player, limit) && timesBought(player, goods, limit) < limit.times;
}

function isOnSale({ clock }: Someone, { each, untilGone }: Limit): boolean {
  if (each === 'ever' || each === 'day' || each === 'week' || each === 'month') return true;
  const calendar = calendarOf(clock);
  return untilGone ? calendar.current(each) !== undefined : calendar.isOpen(each);
}
