import type { ActivityName } from '#rules/activities';
import { kept, type Someone } from '../../accounts/Account';
import { calendarOf } from '../../calendar';
import { midnight, monday, monthsBegin } from '../../days';
import { purchases } from './purchases';

/** How many times a player may buy something, and in which period. For an activity, a new period begins each time it runs. */
export interface Limit {
  readonly times: number;
  readonly each: 'ever' | 'day' | 'week' | 'month' | ActivityName;
  /** If true, it is also sold on the days after the activity on which rewards can still be claimed. */
  readonly untilGone?: true;
}

/** How many times a player has bought each of the goods in the period that began at `since`. */
const sales = kept('sales', () => ({ goods: {} as Record<number, { since: number; count: number }> }));

function since({ clock }: Someone, each: Limit['each']): number {
  const now = clock.now();
  if (each === 'ever') return 0;
  if (each === 'day') return midnight(now);
  if (each === 'week') return monday(now);
  if (each === 'month') return monthsBegin(now);
  return calendarOf(clock).latest(each)?.start ?? 0;
}

/** How many times the player has bought these goods in the current period of their limit. */
export function timesBought(player: Someone, goods: number, { each }: Limit): number {
  if (each === 'ever' && purchases(player).FirstRecharge.includes(goods)) return Math.max(1, sales(player).goods[goods]?.count ?? 0);
  const sale = sales(player).goods[goods];
  return sale?.since === since(player, each) ? sale.count : 0;
}

export function countSale(player: Someone, goods: number, limit: Limit): void {
  sales(player).goods[goods] = { since: since(player, limit.each), count: timesBought(player, goods, limit) + 1 };
}

/** Whether the player may buy the goods once more. Those of an activity are sold only while it runs. */
export function isWithin(player: Someone, goods: number, limit: Limit): boolean {
  return isOnSale(player, limit) && timesBought(player, goods, limit) < limit.times;
}

function isOnSale({ clock }: Someone, { each, untilGone }: Limit): boolean {
  if (each === 'ever' || each === 'day' || each === 'week' || each === 'month') return true;
  const calendar = calendarOf(clock);
  return untilGone ? calendar.current(each) !== undefined : calendar.isOpen(each);
}
