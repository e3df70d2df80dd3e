import { ItemId } from '../ItemId';

const day = 24 * 3600;

/** What the white tiger's tokens can buy: the price in tokens, the item, and how often it can be bought during one hunt. */
export const tigerWares: readonly { cost: number; gift: readonly [item: number, count: number, seconds?: number]; times: number }[] = [
  { cost: 300, gift: [10240, 1, 30 * day], times: 1 },
  { cost: 300, gift: [10326, 1, 30 * day], times: 1 },
  { cost: 80, gift: [10240, 1, 7 * day], times: 2 },
  { cost: 80, gift: [10326, 1, 7 * day], times: 2 },
  { cost: 40, gift: [ItemId.Gold, 1_000_000], times: 10 },
  { cost: 10, gift: [ItemId.TreasureChest, 2], times: 20 },
];
