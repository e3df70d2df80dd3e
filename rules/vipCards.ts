import { ItemId } from './ItemId';

/** What each card pays its owner every day. */
export const dailyPay = {
  MonthCard: [
    [ItemId.Gold, 100_000],
    [ItemId.Diamonds, 20],
  ],
  WeekCard: [
    [ItemId.Gold, 50_000],
    [ItemId.Diamonds, 10],
  ],
  GoldCard: [
    [ItemId.Gold, 200_000],
    [ItemId.Lock, 2],
  ],
} as const;

export type VipCardName = keyof typeof dailyPay;
