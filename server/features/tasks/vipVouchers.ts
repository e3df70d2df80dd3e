import { ItemId } from '#rules/ItemId';
import type { Gift } from '../../give';
import type { Dice } from '../../room/Dice';

/** The most vouchers that the first VIP level finds in the day's pack and in the week's last box. Ten are worth a yuan. */
const most = { day: 222, week: 400 } as const;
/** Each further level finds so much more. */
const MORE = 0.25;
/** How often, in a thousand times, which part of the most is there. */
const parts = [
  { part: 1, often: 1 },
  { part: 0.1, often: 40 },
  { part: 0.01, often: 959 },
] as const;

/** All that quests may bring to a VIP level, and how often in a thousand times. */
export const vipVouchers = (level: number, each: keyof typeof most): { count: number; often: number }[] =>
  parts.map(({ part, often }) => ({ count: Math.round(most[each] * (1 + MORE * (level - 1)) * part), often }));

/** What VIP players find in a box on top of what all do. */
export function drawVouchers(level: number, each: keyof typeof most, dice: Dice): Gift[] {
  if (level === 0) return [];
  const { count = 0 } = dice.weigh(vipVouchers(level, each), ({ often }) => often) ?? {};
  return [[ItemId.Vouchers, count]];
}
