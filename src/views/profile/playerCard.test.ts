/*
 * Checks both builders of profile cards with the loaded tables: `cardOf` on a server record
 * written by hand, and `ownCard` on data put into the user and bag stores.
 */
import { beforeAll, expect, test } from 'vitest';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { loadTables } from '#data/testing/content';
import { UserData } from '#data/UserData';
import { cardOf, ownCard } from './playerCard';

beforeAll(async () => {
  await loadTables();
  CannonData.init();
});

/**
 * Builds an item list in the server's shape, with one of each id and an expiry of 0, which means
 * never.
 */
const items = (...ids: number[]) => ({ Info: ids.map((ID) => ({ ID, Counts: 1, Expire: 0 })) });
const idsOf = (cannons: { row: { ItemId: number } }[]) => cannons.map(({ row }) => row.ItemId);

test("another player's profile hides most of the name and the id, and shows all cannons, the latest first", () => {
  const player = { UserID: 100001, NickName: 'Coral', VipLevel: 3, CannonTimes: 50, WingProps: items(10306) };
  // `CurCannonID` joins the ids of the cannon and the wings, 10217 and 10306. Item 99 has no
  // cannon row, so two cannons remain of the three.
  const card = cardOf({ ...player, CurCannonID: 1021710306, CannonProps: items(10213, 10217, 99) });
  expect([card.id, card.name, card.multiple, card.wingCount]).toEqual(['1***1', 'C***l', 50, 1]);
  expect([card.cannon?.ItemId, card.wing?.ItemId]).toEqual([10217, 10306]);
  // The same cannons in reverse order must give the same list, which shows that the order comes
  // from sorting and not from the input.
  expect(idsOf(card.cannons)).toEqual(idsOf(cardOf({ CannonProps: items(10217, 10213) }).cannons));
  expect(card.cannons).toHaveLength(2);
  // An id with wings alone leaves no cannon, so `cardOf` looks up the VIP level instead. Level 3
  // leads to cannon 90003.
  expect(cardOf({ ...player, CurCannonID: 10306 }).cannon?.ItemId).toBe(90003);
});

test('the own profile shows the three best cannons that haven’t expired', () => {
  UserData.replace({ UserID: 100001, NickName: 'Coral', VipLevel: 0, PropInfo: [], CrabProp: [] });
  const { Info } = items(10213, 10217, 10215, 10201);
  // Four cannons never expire, and 10218 expired at second 5 of the clock. One of the four must
  // therefore fall to the limit of three.
  BagData.onReceiveData({ Info: { Info: [...Info, { ID: 10218, Counts: 1, Expire: 5 }] }, CannonID: 10217 });
  const { cannons, cannon, id } = ownCard();
  expect([cannons.length, cannon?.ItemId, id]).toEqual([3, 10217, '100001']);
  expect(idsOf(cannons)).not.toContain(10218);
  // `map` makes a new array each time, so `sort` doesn't reorder the list under test.
  expect(cannons.map(({ row }) => row.Quality)).toEqual(cannons.map(({ row }) => row.Quality).sort((a, b) => b - a));
});
