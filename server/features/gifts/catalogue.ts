import type { TextKey } from '#cache/names';
import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { Account } from '../../accounts/Account';
import { itemName } from '../../itemName';

/** The pages of the gift shop. */
export const [hot, goods, pearls] = [1, 2, 3];

/** How a gift reaches the player: at once, as credit for a phone or a chat account, or by post. */
export const [atOnce, toPhone, toChat, byPost] = [0, 1, 2, 3];

/** Stands in place of an item's id for goods that must be sent. */
export const ORDERED = 100;

type Item = readonly [id: number, count: number, seconds?: number];

export interface Gift {
  readonly id: number;
  readonly page: number;
  /** The price in fish coupons, pearls and gold. Players who don't want to wait for new stock pay with redeem tokens. */
  readonly price: { readonly coupons?: number; readonly pearls?: number; readonly gold?: number; readonly tokens?: number };
  /** What the player gets at once. `seconds` is how long it lasts, if it doesn't last for ever. */
  readonly item?: Item;
  readonly delivery: number;
  readonly name: TextKey | '';
  /** The id of an item, or the name of a picture. */
  readonly picture: string;
  /** How many there are each time the shelves have been filled. */
  readonly stock?: number;
}

const week = 7 * 86_400;

/** Items for pearls. With the smallest cannon the cheapest takes a quarter of an hour, and the dearest some weeks. */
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

/** The lowest VIP level for the most precious gifts. */
const vips: Readonly<Record<number, number>> = { 310: 2, 112: 2, 206: 1, 207: 4 };

/** All gifts, page by page, the cheapest first. */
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

/** The player's coupons, and all gifts. Clients take an answer without gifts for an empty shop. */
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
