import { ItemId } from '#rules/ItemId';
import type { Gift } from '../../give';
import type { Dice } from '../../room/Dice';

/** The most vouchers that players of VIP level 1 find in the day's pack and in the week's last box. Ten vouchers are worth one yuan. */
const most = { day: 222, week: 400 } as const;
/** Each further VIP level adds this part. */
const MORE = 0.25;
/** Which part of the most is found, and how often in a thousand times. */
const parts = [
  { part: 1, often: 1 },
  { part: 0.1, often: 40 },
  { part: 0.01, often: 959 },
] as const;

/** The numbers of vouchers that players of a VIP level may find, and how often in a thousand times. */
export const vipVouchers = (level: number, each: keyof typeof most): { count: number; often: number }[] =>
  parts.map(({ part, often }) => ({ count: Math.round(most[each] * (1 + MORE * (level - 1)) * part), often }));

/** Draws the vouchers that VIP players find in a box in addition to the usual contents. */
export function drawVouchers(level: number, each: keyof typeof most, dice: Dice): Gift[] {
  if (level === 0) return [];
  const { count = 0 } = dice.weigh(vipVouchers(level, each), ({ often }) => often) ?? {};
  return [[ItemId.Vouchers, count]];
}
