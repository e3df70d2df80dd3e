import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { TextKey } from '../../../.cache/names';
import type { Account } from '../../accounts/Account';
import { itemName } from '../../itemName';

/** Where a gift is listed. */
export const [hot, goods, pearls] = [1, 2, 3];

/** How goods reach the player: credited to a phone, to a chat account, or sent by post. Items are there at once. */
export const [atOnce, toPhone, toChat, byPost] = [0, 1, 2, 3];

/** Stands for goods where an item is told of. */
export const ORDERED = 100;

export interface Gift {
  readonly id: number;
  readonly page: number;
  /** Fish coupons, pearls, gold, and redeem tokens for those who don't wait for new stock. */
  readonly price: { readonly coupons?: number; readonly pearls?: number; readonly gold?: number; readonly tokens?: number };
  /** What goes into the bag or the purse; `seconds` for what lasts only so long. */
  readonly item?: readonly [id: number, count: number, seconds?: number];
  readonly delivery: number;
  readonly name: TextKey | '';
  /** An item's number, or a picture's name. */
  readonly picture: string;
  /** How many are put on the shelf at a time. */
  readonly stock?: number;
}

const week = 7 * 86_400;

type Item = readonly [id: number, count: number, seconds?: number];

/** The cheapest is a quarter of an hour away at the smallest cannon, the dearest some weeks. */
const forPearls: readonly (readonly [id: number, item: Item, pearls: number, gold: number])[] = [
  [301, [ItemId.Lock, 10], 150, 1000],
  [302, [ItemId.Freeze, 5], 200, 1500],
  [303, [ItemId.Rage, 5], 300, 2000],
  [304, [ItemId.Lamp, 2], 450, 3000],
  [305, [ItemId.RedeemTokens, 10], 600, 5000],
  [306, [ItemId.Stone, 50], 800, 8000],
  [307, [ItemId.Horn, 1], 1000, 10_000],
  [308, [ItemId.NuclearBomb, 1], 1600, 20_000],
  [309, [10320, 1, week], 3000, 50_000],
  [310, [10320, 1], 30_000, 500_000],
];

const forCoupons: readonly (readonly [id: number, item: Item, coupons: number])[] = [
  [101, [ItemId.Diamonds, 10], 30],
  [102, [ItemId.Rage, 10], 50],
  [103, [ItemId.Scatter, 5], 60],
  [104, [ItemId.Lamp, 5], 80],
  [105, [ItemId.TreasureChest, 1], 100],
  [106, [ItemId.AutoFireCard, 1, week], 150],
  [107, [ItemId.Horn, 2], 200],
  [108, [ItemId.MermaidDoll, 1], 300],
  [109, [10214, 1, week], 400],
  [110, [10328, 1, week], 500],
  [111, [10214, 1], 4000],
  [112, [10328, 1], 5000],
];

const toOrder: readonly (readonly [id: number, name: TextKey, picture: string, delivery: number, coupons: number, stock: number])[] = [
  // Clients list the number 5 only for players of low VIP levels.
  [5, 'gift_credit_small', '10515', toPhone, 50, 40],
  [201, 'gift_music', 'gift_music', toChat, 240, 12],
  [202, 'gift_mug', 'gift_mug', byPost, 400, 8],
  [203, 'gift_credit', '10515', toPhone, 600, 6],
  [204, 'gift_plush', 'gift_plush', byPost, 900, 5],
  [205, 'gift_cap', 'gift_cap', byPost, 1500, 3],
  [206, 'gift_telescope', 'gift_telescope', byPost, 3000, 2],
  [207, 'gift_phone', '10523', byPost, 60_000, 1],
];

/** The least VIP level for the finest ones. */
const vips: Readonly<Record<number, number>> = { 310: 2, 112: 2, 206: 1, 207: 4 };

/** All that the gift shop has, by its pages from the cheapest on. */
export const gifts: readonly Gift[] = [
  ...forPearls.map(([id, item, price, gold]) => ({ id, page: pearls, price: { pearls: price, gold }, delivery: atOnce, ...looksOf(item) })),
  ...forCoupons.map(([id, item, coupons]) => ({ id, page: hot, price: { coupons }, delivery: atOnce, ...looksOf(item) })),
  ...toOrder.map(([id, name, picture, delivery, coupons, stock]) => {
    const price = { coupons, tokens: Math.ceil(coupons / 10) };
    return { id, page: goods, price, name, picture, delivery, stock };
  }),
];

export const giftOf = (id: number): Gift | undefined => gifts.find((gift) => gift.id === id);

export const leastVip = ({ id }: Gift): number => vips[id] ?? 0;

/** The player's coupons, and what they and the rest buy. Clients take an answer without gifts for an empty shop. */
export function giftInfoOf({ profile }: Account): Draft<ResponseOf<'GiftInfo'>> {
  return { Lottery: profile.Lottery, Info: gifts.map(rowOf) };
}

function rowOf(gift: Gift, place: number): Draft<ResponseOf<'GiftInfo'>['Info'][number]> {
  const { id: ID, page: PageType, delivery: Type, name: Desc, picture: Icon, price, item } = gift;
  const { coupons: Lottery, pearls: Integral, gold: Gold, tokens: YiLing } = price;
  const [thing, Counts, Expire] = item ?? [ORDERED, 1];
  const Award = { ID: thing, Counts, Expire };
  return { ID, Show: 1, PageType, Order: place, Lottery, Integral, Gold, YiLing, Vip: leastVip(gift), Type, Icon, Desc, Award };
}

function looksOf(item: Item) {
  const [id] = item;
  return { item, name: itemName(id), picture: `${id}` };
}
