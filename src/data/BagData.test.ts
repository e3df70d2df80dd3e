/*
 * Checks how the bag books items, currencies and expiries, and how it passes cannons and wings on
 * to `CannonData`. The tests fill the bag by posting the server's message, so the data takes the
 * path through the observers that `BagData.init` registers. Bag, player record and cannons are
 * static state shared by all tests, which is why each test starts from a fixed clock, a new record
 * and an empty bag.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { CommandManager } from '#network/message/CommandManager';
import { BagData } from './BagData';
import { CannonData } from './CannonData';
import { PlayerRecord } from './PlayerRecord';
import { loadTables } from './testing/content';

/**
 * In seconds, like `Expire`; the clock below takes milliseconds.
 */
const now = 1_800_000_000;

beforeAll(async () => {
  await loadTables();
  BagData.init();
});
// The record comes before the empty bag, because receiving a bag also sets up the cannons again,
// and which VIP cannons are owned depends on `VipLevel`.
beforeEach(() => {
  ManualClock.install(now * 1000);
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7, VipLevel: 3 });
  receive({});
});

/**
 * Replaces the whole bag. A plain number is a count without an expiry, so `Expire` stays
 * undefined, which means never. `CannonID` is the packed number of the cannon and wings put on.
 */
function receive(items: Record<number, number | [count: number, expire: number]>, CannonID = 0): void {
  const Info = Object.entries(items).map(([id, held]) => {
    const [Counts, Expire] = typeof held === 'number' ? [held] : held;
    return { ID: Number(id), Counts, Expire };
  });
  LNotificationCenter.postNotification(CommandManager.findMsg('BackPackResp').key, { Info: { Info }, CannonID });
}

test("currencies go to the player's record, all other items into the bag, and a notification is posted", () => {
  let news = 0;
  LNotificationCenter.addObserver({}, NotifyKey.ON_UPDATE_USER_INFO, () => news++);
  for (const [id, change] of [
    [0, 500],
    [1, 20],
    [2, 3],
    [3, 6],
    [4, 7],
    [4, 2],
    [10000, 5],
    [10000, -2],
  ] as const)
    BagData.updateItem(id, change);
  const { Score, Diamond, Lottery, SMoney, YiLingCounts } = PlayerRecord;
  expect([Score(), Diamond(), Lottery(), SMoney(), YiLingCounts()]).toEqual([500, 20, 3, 6, 9]);
  expect([...BagData.getAllItems().keys()]).toEqual([10000]);
  // Item 10000 ends at 5 - 2 = 3, and each of the eight updates posts once.
  expect([BagData.getItemCnt(10000), news]).toEqual([3, 8]);
  // Gold is ignored here, unlike in `updateItem`, so neither the score nor the bag changes.
  BagData.addItemCnt(0, 100);
  expect([PlayerRecord.Score(), BagData.getItemCnt(0)]).toEqual([500, 0]);
});

// The expiry must be later than the present second: `now + 1` is valid, `now` is not. A count of 0
// doesn't make an item invalid.
test.each([
  ['that is missing', {}, false, null],
  ['that never expires', { 10301: 1 }, true, 0],
  ['of which none are left', { 10301: 0 }, true, 0],
  ["that hasn't expired yet", { 10301: [1, now + 1] }, true, now + 1],
  ['that has just expired', { 10301: [1, now] }, false, now],
] as const)('the state of an item %s', (_, items, isValid, expire) => {
  receive(items as never);
  expect([BagData.chkItemValid(10301), BagData.getItemExpire(10301)]).toEqual([isValid, expire]);
});

// Owning a cannon for good needs a count above 0 and no expiry. With a count of 0, the new expiry
// is therefore taken. Item 10301 doesn't count as a cannon or wings here, so it follows the rule
// for other items.
test.each([
  // item in the bag, new expiry, expiry afterwards
  ['a cannon that never expires stays like that', 10204, 1, now + 60, 0],
  ['a cannon that expires gets the new expiry', 10204, [1, now + 5], now + 60, now + 60],
  ['a cannon that is added without an expiry never expires', 10204, [1, now + 5], undefined, 0],
  ['other items keep their expiry', 10301, [1, now + 5], undefined, now + 5],
  ['a cannon that was given away can be added with an expiry', 10204, 0, now + 60, now + 60],
  ['other items get the new expiry', 10301, 1, now + 60, now + 60],
] as const)('%s', (_, id, held, expire, after) => {
  receive({ [id]: held as number });
  BagData.addItemCnt(id, 1, expire);
  expect(BagData.getItemExpire(id)).toBe(after);
  if (id === 10204) expect(CannonData.getCannonCfg(id)).toMatchObject({ isHave: true, Expire: after });
});

// The last five digits hold the wings if both are packed: 310305 is cannon 3 with wings 10305. A
// cannon that can't be used gives way to 90003, the best one for VIP level 3, while missing wings
// become 0.
test.each([
  ['cannon and wing', 1020410305, 10204, 10305],
  ['a cannon alone', 10204, 10204, 0],
  ['a wing on the plain cannon', 10305, 0, 10305],
  ['a VIP cannon', 90002, 90002, 0],
  ['a VIP cannon and a wing', 310305, 3, 10305],
  ['the second barrel', 10211, 0, 0],
  ['a cannon that has expired', 10210, 90003, 0],
  ['a cannon of a higher VIP level', 90004, 90003, 0],
  ["wings that the player doesn't have", 1020410306, 10204, 0],
])('the cannon and wings that are put on: %s', (_, packed, cannon, wing) => {
  receive({ 10204: 1, 10210: [1, now], 10305: 1 }, packed);
  expect([CannonData.getPaoId(), CannonData.getWingId(), CannonData.CannonID()]).toEqual([cannon, wing, packed]);
});

test('the player owns the cannons of all VIP levels up to their own, and the plain one changes at the multiple 40', () => {
  const vip = () => CannonData.getAllHaveCannon().map((row) => row.ItemId);
  expect(vip()).toEqual([90000, 90001, 90002, 90003]);
  expect(CannonData.getCannonCfg(0)).toMatchObject({ AniPath: 'res/ani/pao/v0', Bullet: 'v_zidan0dan' });
  PlayerRecord.setCannon(40);
  PlayerRecord.setVipLevel(4);
  CannonData.initVipCannon();
  expect(vip()).toContain(90004);
  expect(CannonData.getCannonCfg(0)).toMatchObject({
    AniPath: 'res/ani/pao/v0shuang',
    Icon: 'res/ani/pao/v0shuang',
    Bullet: 'v_zidan0shuang',
  });
});

test("if the bag arrives before the tables, the player's cannon is put on when they have loaded", () => {
  receive({ 10204: 1 }, 10204);
  // Undoes what the bag has told the cannons, as if the tables had still been missing. The
  // notification then makes the bag report its items again and put on the remembered `CannonID`.
  for (const row of CannonData.getAllCannon()) row.isHave = false;
  CannonData.setPaoId(0);
  LNotificationCenter.postNotification(NotifyKey.ON_CONFIGERS_LOADED);
  expect(CannonData.getPaoId()).toBe(10204);
});

// The range of wings in `getCannonCfg` excludes both ends, so 10301 has no row although `isWing`
// accepts it.
test.each([
  [10301, null, true, false],
  [10302, 10302, true, true],
  [10204, 10204, false, true],
  [90005, 90005, false, true],
  [10400, null, false, false],
  ['10204', null, false, false],
])('item %s is a cannon or wings only if the table says so', (id, found, isWing, isLook) => {
  expect(BagData.getCannonCfg(id)?.ItemId ?? null).toBe(found);
  if (typeof id === 'number') expect([CannonData.isWing(id), CannonData.isCannonorWing(id)]).toEqual([isWing, isLook]);
});

test('the player can choose only pictures that they have', () => {
  // The second picture expired a second ago, and item 10000 is valid but no picture.
  receive({ 10901: 1, 10902: [1, now - 1], 10000: 5 });
  expect(BagData.getAllHaveHeads()).toEqual([10901]);
});
