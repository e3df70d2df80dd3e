import type { Someone } from '../accounts/Account';
import { keptFor, keptToday } from '../accounts/keptToday';
import { calendarOf } from '../calendar';
import { daysBetween } from '../days';
import { table } from '../tables';

/** What a player has done on this voyage. */
export const voyageOf = keptFor('voyage', () => ({
  /** Days signed in, and rows for so many of them that have paid. */
  signed: [] as number[],
  totals: [] as number[],
  /** Gold in the pig. */
  gold: 0,
  /** Fish caught for the lists of deeds, the deeds that have paid, their points, what was spent of these, and the levels that have paid. */
  fish: 0,
  golden: 0,
  paid: [] as number[],
  points: 0,
  spent: 0,
  level: 0,
  /** Prizes drawn, the latest first. */
  draws: [] as { time: number; prize: number }[],
}));

/** The same for a day: what has filled the pig, and the day's deeds by their numbers. */
export const todayOf = keptToday('voyageDay', () => ({ pig: [0, 0, 0], done: {} as Record<number, number>, paid: [] as number[] }));

export const isUnderWay = ({ clock }: Someone): boolean => calendarOf(clock).isOpen('voyage');

/** The voyage's day, from 1. */
export function dayOf({ clock }: Someone): number {
  const { start } = calendarOf(clock).latest('voyage') ?? { start: 0 };
  return daysBetween(start * 1000, clock.now()) + 1;
}

/** The row of the pig that a player of this VIP level has. */
export const pigOf = ({ account }: Someone) => table('cfgzcjb').findLast(({ NeedVip }) => NeedVip <= account.profile.VipLevel);

/** How much gold is in the pig, and how full that makes it, from 0 to 1. */
export function pigFilling(player: Someone): { gold: number; part: number } {
  const { gold } = voyageOf(player);
  return { gold, part: Math.min(1, gold / (pigOf(player)?.TotalNum ?? 1)) };
}
