import { ItemId } from '../ItemId';
import type { Tables } from '../Tables';

/** The month's sign-in as its table has it, each part as JSON in a row of its own. */
export interface MonthSignIn {
  days: { Award: [item: number, count: number] }[];
  /** Text key of JSON that describes the gifts for many days. */
  gifts: string;
  /** By the VIP level. */
  times: { VIP: number; TImes: number }[];
}

/** What comes with the reward after so many days: a warhead, and coins for the dragon king's treasure. */
export const signInGifts: Readonly<Record<number, [item: number, count: number][]>> = {
  5: [
    [ItemId.BronzeBullet, 1],
    [ItemId.DragonKingCoin, 100_000],
  ],
  15: [
    [ItemId.SilverBullet, 1],
    [ItemId.DragonKingCoin, 200_000],
  ],
  25: [
    [ItemId.GoldBullet, 1],
    [ItemId.DragonKingCoin, 300_000],
  ],
};

export function readMonthSignIn(rows: Readonly<Tables['CfgMonth_Signin']>): MonthSignIn {
  const [month = '{"Month":[]}', gifts = '', times = '[]'] = rows.map(({ Award }) => Award);
  return { days: JSON.parse(month).Month, gifts, times: JSON.parse(times) };
}
