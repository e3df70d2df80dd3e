import { ItemId } from '../ItemId';
import type { Tables } from '../Tables';

/** The month's sign-in, from the table's three rows. All but `gifts` are JSON there. */
export interface MonthSignIn {
  days: { Award: [item: number, count: number] }[];
  /** The key of a text that contains JSON about the gifts for many days. */
  gifts: string;
  /** By how much the awards are multiplied, for each VIP level. */
  times: { VIP: number; TImes: number }[];
}

/** Gifts that come with the reward after a number of days: a bomb head, and coins for the dragon king's treasure. */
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
