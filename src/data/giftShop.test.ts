/*
 * Checks which gifts a page of the shop lists and whether a player can get one. Each case changes
 * one detail of a gift or stock that would otherwise pass, so the result depends on that detail.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Gift, GiftPage, type GiftStock, giftsOn, waresIsExchange } from './giftShop';
import { PlayerRecord } from './PlayerRecord';
import { UserConfigData } from './UserConfigData';

const gift = (more: Gift): Gift => ({ ID: 9, PageType: GiftPage.goods, Show: 1, Lottery: 300, ...more });
/**
 * The player has spent 100 of 1000 and the channel has 1000 left, so a price of 300 fits. A gift
 * missing from `StckData` counts as unlimited.
 */
const stock: GiftStock = {
  BlackQuota: [],
  ExchangeValue: [100, 0],
  LimitExchange: 1000,
  SpreaderValueLimit: 5000,
  SpreaderValue: 4000,
  StckData: [],
};

beforeEach(() => {
  PlayerRecord.replace({ VipLevel: 3, Cannon: 500, PropInfo: [], CrabProp: [] });
  // Up to 300 everybody sees the goods; above that it takes VIP 4 and a cannon multiple of 1000,
  // and the player has 500.
  UserConfigData.setTotalController({ showgift0: [0, 4, 300, 1000] });
  UserConfigData.SpreaderConfig = {};
});

test.each<[string, Gift, number, boolean]>([
  ['goods that everybody sees', { Lottery: 300 }, 3, true],
  ['expensive goods below the VIP level for them', { Lottery: 500 }, 3, false],
  ['expensive goods with the VIP level, but a low cannon multiple', { Lottery: 500 }, 4, false],
  ['the newcomers’ gift', { ID: 5 }, 2, true],
  ['the newcomers’ gift later on', { ID: 5 }, 3, false],
  ['hidden goods', { Show: 0 }, 3, false],
  ['hidden goods of a server that leaves out zeros', { Show: undefined }, 3, false],
  ['goods of another page', { PageType: GiftPage.hot }, 3, false],
])('whether a page lists %s', (_what, more, vip, isListed) => {
  PlayerRecord.setVipLevel(vip);
  expect(giftsOn(GiftPage.goods, [gift(more)])).toHaveLength(isListed ? 1 : 0);
});

// The refusals sit just past the limits: 701 spent or 4701 used leaves 299 for a price of 300, and
// class 2 reads the second quota, where 100 + 300 exceeds 399.
test.each<[string, Partial<GiftStock> | null, boolean]>([
  ['enough of everything', {}, true],
  ['nothing known yet', null, false],
  ['an unlimited stock', { StckData: [{ ID: 9, StockSys: -1, StockUsed: 70 }] }, true],
  ['an empty stock', { StckData: [{ ID: 9, StockSys: 2, StockUsed: 2 }] }, false],
  ['no stock at all, from a server that leaves out zeros', { StckData: [{ ID: 9 }] }, false],
  ["a price above the rest of the player's limit", { ExchangeValue: [701, 0] }, false],
  ["a price above the rest of the channel's limit", { SpreaderValue: 4701 }, false],
  ['a barred player', { ExchangeValue: [0, 1] }, false],
  ['a player of a quota class', { BlackType: 2, BlackQuota: [900, 399, 900] }, false],
])('whether the player can get a gift: %s', (_what, more, isThere) => {
  expect(waresIsExchange(gift({}), more && { ...stock, ...more })).toBe(isThere);
});
