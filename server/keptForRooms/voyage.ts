import type { Someone } from '../accounts/Account';
import { keptFor, keptToday } from '../accounts/keptToday';
import { calendarOf } from '../calendar';
import { daysBetween } from '../days';
import { table } from '../tables';

/** What a player has done on the current voyage. */
export const voyageOf = keptFor('voyage', () => ({
  /** The days on which the player has signed in, and the rows for a total of days that have paid. */
  signed: [] as number[],
  totals: [] as number[],
  /** How much gold is in the pig. */
  gold: 0,
  /**
   * The fish that were caught for the lists of deeds, the deeds that have paid, the points from them and how many of these are spent, and
   * the highest level that has paid.
   */
  fish: 0,
  golden: 0,
  paid: [] as number[],
  points: 0,
  spent: 0,
  level: 0,
  /** The prizes that were drawn, the latest first. */
  draws: [] as { time: number; prize: number }[],
}));

/** What a player has done today: what has filled the pig, and the day's deeds by their numbers. */
export const todayOf = keptToday('voyageDay', () => ({ pig: [0, 0, 0], done: {} as Record<number, number>, paid: [] as number[] }));

export const isUnderWay = ({ clock }: Someone): boolean => calendarOf(clock).isOpen('voyage');

/** The current day of the voyage, starting with 1. */
export function dayOf({ clock }: Someone): number {
  const { start } = calendarOf(clock).latest('voyage') ?? { start: 0 };
  return daysBetween(start * 1000, clock.now()) + 1;
}

/** The row of the pig that players with this VIP level have. */
export const pigOf = ({ account }: Someone) => table('cfgzcjb').findLast(({ NeedVip }) => NeedVip <= account.profile.VipLevel);

/** How much gold is in the pig, and which part of it that fills, from 0 to 1. */
export function pigFilling(player: Someone): { gold: number; part: number } {
  const { gold } = voyageOf(player);
  return { gold, part: Math.min(1, gold / (pigOf(player)?.TotalNum ?? 1)) };
}
