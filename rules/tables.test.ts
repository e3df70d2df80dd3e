/*
 * Checks the game's tables against their schemas, and then the rules that link rows or tables and
 * that no check of a single cell can express. The schemas are merged into one map by table name,
 * which drives the check of every row. Most tests filter out the offending rows or numbers and
 * compare them with an empty list, so that a failure shows which ones are wrong.
 */
import { expect, test } from 'vitest';
import { resPaths } from '#common/res/resPaths';
import { OfferFamily } from './OfferFamily';
import type { Tables } from './Tables';
import { type Check, faultsOf, tables as read } from './testing/checks';
import { given } from './testing/given';

const tables = read as unknown as Tables;
const schemas = import.meta.glob<object>('./schemas/*.ts', { eager: true, import: 'default' });
/**
 * If two schema files had the same table name, the later one would replace the earlier one here.
 */
const schema = Object.assign({}, ...Object.values(schemas)) as Record<keyof Tables, Check | Record<string, Check>>;

test('every table has a schema', () => {
  expect(Object.keys(tables).sort()).toEqual(Object.keys(schema).sort());
});

test.each(Object.keys(schema) as (keyof Tables)[])('every row of the table %s is valid, and has a number of its own', (table) => {
  const checks = schema[table] as Check | Record<string, Check>;
  // A single function checks rows without columns, whereas `faultsOf` checks column by column.
  // Rows are counted from 1 in the messages.
  const faults = tables[table].flatMap((row, place) =>
    (typeof checks === 'function' ? [checks(row)].filter(Boolean) : faultsOf(row, checks)).map((fault) => `row ${place + 1}: ${fault}`),
  );
  expect(faults).toEqual([]);
  const ids = tables[table].map((row) => (typeof row === 'string' ? row : Object.values(row)[0]));
  // `indexOf` finds the first place of a number, so only its repetitions remain: 5, 7, 5 leaves
  // one 5.
  expect(ids.filter((id, place) => ids.indexOf(id) !== place)).toEqual([]);
});

test('the table has each "by" room three times, each time with a server number of its own', () => {
  const rooms = tables.CfgStart;
  const by = rooms.filter((room) => room.GameName === 'by');
  expect(by).toEqual(rooms.slice(0, 12));
  const fourLevels = by.slice(0, 4).map(({ ID, ServerIDA, ServerIDB, ...same }) => same);
  // Apart from their numbers, rooms 5 to 8 and 9 to 12 must repeat the first four in the same
  // order.
  expect(by.map(({ ID, ServerIDA, ServerIDB, ...same }) => same)).toEqual([...fourLevels, ...fourLevels, ...fourLevels]);
  expect(fourLevels.map((room) => room.Level)).toEqual([1, 2, 3, 4]);
  expect(by.map((room) => room.ServerIDA)).toEqual(Array.from({ length: 12 }, (_, i) => 101 + i));

  // Deployments of the third kind add 200 to the numbers of the first kind.
  const servers = rooms.flatMap(({ ServerIDA, ServerIDB }) => [ServerIDA, ServerIDB, ServerIDA + 200]);
  expect(new Set(servers).size).toBe(servers.length);
});

test.each(['by', 'cpl'])('quick start finds one room of the kind "%s" for every multiple', (kind) => {
  // The first four rooms are enough: the "by" rooms repeat their levels, so all twelve would match
  // a multiple three times.
  const rooms = tables.CfgStart.filter((room) => room.GameName === kind).slice(0, 4);
  // Both ends belong to the region. The defaults make an empty region match nothing, since no
  // multiple is at least 1 and at most 0.
  const roomsFor = (multiple: number) => rooms.filter(({ region: [low = 1, high = 0] }) => multiple >= low && multiple <= high);
  // A gap between regions gives 0 rooms and an overlap gives 2, so both fail.
  expect(tables.CfgUnLockConnon.filter(({ multiple }) => roomsFor(multiple).length !== 1)).toEqual([]);
  for (const { region, MinCannon, MaxCannon } of rooms) {
    expect(region[0]).toBe(MinCannon);
    expect(region[1]).toBeGreaterThanOrEqual(MaxCannon);
  }
});

test('rows that must be in rising order are', () => {
  // Equal neighbours fail too: each value must exceed the one before it.
  const rising = (values: number[]) => values.every((value, i) => i === 0 || value > (values[i - 1] ?? 0));
  expect(rising(tables.CfgUnLockConnon.map((row) => row.multiple))).toBe(true);
  expect(tables.CfgUnLockConnoncpl.map((row) => row.multiple)).toEqual(tables.CfgUnLockConnon.map((row) => row.multiple));
  expect(tables.CfgVipPower.map((row) => row.vipLevel)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  expect(rising(tables.CfgVipPower.map((row) => row.Recharge))).toBe(true);
});

test('the price of each offer is the same in both tables', () => {
  const prices = new Map(tables.CfgQuickRecharge.map((row) => [row.ID, row.Pay]));
  // The price of vouchers is ten times `pay_money`, so 5 there must be 50 in the other table. An
  // offer without a row there fails as well.
  const costs = ({ type, pay_money }: Tables['CfgPreferential'][number]) => pay_money * (type === OfferFamily.Vouchers ? 10 : 1);
  expect(tables.CfgPreferential.filter((offer) => prices.get(offer.id) !== costs(offer))).toEqual([]);
});

test('every item has a picture', () => {
  const drawings = import.meta.glob<Record<string, string>>('../resources/res/img/item/*.art.ts', { eager: true, import: 'default' });
  const pictures = Object.assign({}, ...Object.values(drawings));
  expect(
    tables.CfgItem.map(({ ID }) => ID).filter((id) => !Object.hasOwn(pictures, resPaths.imgItemPath(id).replace('res/img/item/', ''))),
  ).toEqual([]);
});

test('every VIP level has a cannon', () => {
  const cannons = tables.CfgCannonAndWing.filter((row) => row.ItemId >= 90000);
  // Levels 0 to 12 need the items 90000 to 90012, in this order and without extras.
  expect(cannons.map((row) => [row.ItemId, row.VIP])).toEqual(Array.from({ length: 13 }, (_, level) => [90000 + level, level]));
});

test('all other cannons and wings can be won or bought somewhere', () => {
  const others = tables.CfgCannonAndWing.filter((row) => row.ItemId < 90000);
  expect(others.filter(({ ItemId }) => !given.has(ItemId)).map(({ ItemId }) => ItemId)).toEqual([]);
});

test('the descriptions of wings name the right bonus for gold that is bought', () => {
  // The bonus that each description promises. A new description with a bonus must be added here,
  // or its wings fail.
  const said: Readonly<Record<string, number>> = { CfgCannonAndWing1342: 3, CfgCannonAndWing1336: 5, CfgCannonAndWing1343: 8 };
  const adds = new Map(tables.CfgAddtip.filter(({ Type }) => Type === 2).map(({ Value, Addnum }) => [Value, Addnum]));
  const wings = tables.CfgCannonAndWing.filter(({ CannonType }) => CannonType === 1);
  // Wings with neither a known description nor a bonus pass, because both lookups give undefined.
  expect(wings.filter(({ ItemId, AbilityDesc }) => said[AbilityDesc] !== adds.get(ItemId)).map(({ ItemId }) => ItemId)).toEqual([]);
});
