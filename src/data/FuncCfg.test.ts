/*
 * Checks the lookups of FuncCfg for different players, languages and times. The tables are loaded
 * once and all tests share their rows, so a test that edits a row has to put it back. Each test
 * starts from a fresh account, and a hook afterwards clears the season's controller and the seat
 * at the table. The last test starts the loading itself, which can happen only once here because
 * `init` never resets its flag.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { BagData } from './BagData';
import { FuncCfg } from './FuncCfg';
import { type Account, PlayerRecord } from './PlayerRecord';
import { type SeatPlayerInfo, state } from './room/state';
import { loadTables, speak } from './testing/content';
import { UserConfigData } from './UserConfigData';

/**
 * The given fields come last, so they win over these defaults.
 */
const player = (account: Partial<Account>) => PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7, ...account });

beforeAll(loadTables);
beforeEach(() => player({}));
afterEach(() => {
  UserConfigData.SpreaderConfig = null;
  UserConfigData.setTotalController(null);
  state.players[2] = null;
});

// For "by", the player's copy adds 0, 4 or 8 rows to the first match, so level 2 gives the ids 2,
// 6 and 10. Level 5 has no match: its index is -1, and -1 + 8 could still hit a row, so
// `getServerCfg` has to check the match as well.
test.each([
  ['by', 2, { VipLevel: 2, Cannon: 10 }, 2],
  ['by', 2, { Cannon: 1000 }, 6],
  ['by', 2, { Cannon: 900 }, 10],
  ['by', undefined, { VipLevel: 12 }, 1],
  ['cpl', 3, {}, 2003],
  ['temple', 2, {}, 14],
  ['special', undefined, {}, 10000],
  ['by', 5, {}, undefined],
  ['chess', 1, {}, undefined],
])('the row of the room "%s" %s for the player %j', (kind, level, account, id) => {
  player(account);
  expect(FuncCfg.getServerCfg(kind, level)?.ID).toBe(id);
});

test.each([
  ['cpl', 2, 'wreck'],
  ['temple', 2, 'temple'],
  ['hunter', 1, 'reef'],
])('the room "%s" %i has the sea "%s"', (GameName, Level, sea) => {
  expect(FuncCfg.getSea({ GameName, Level })?.name).toBe(sea);
});

// Both Chinese prices are Pay / 10, so 60 becomes "￥ 6". The other two languages read columns of
// their own, Mpay and IPay.
test.each([
  ['zh_CN', '￥ 6', '免费'],
  ['zh_TW', '￥ 6', '免費'],
  ['en', '$ 0.99', 'Free'],
  ['id', 'IDR 15K', 'Gratis'],
] as const)('a price in the language %s', async (language, price, free) => {
  await speak(language);
  expect(FuncCfg.getMePay(9022)).toBe(price);
  expect(FuncCfg.getMePay(-1)).toBe('');
  const row = FuncCfg.getQuickRecharge(9023);
  if (!row) throw new Error('no such goods');
  const { Pay } = row;
  // This is the table's own row, so `getMePay` sees the 0. The old value must return afterwards,
  // since the next languages read the same row.
  row.Pay = 0;
  expect(FuncCfg.getMePay(9023)).toBe(free);
  row.Pay = Pay;
});

// The distance runs between two thresholds and ignores what is already paid. At level 1 they are 6
// and 68: the distance is 68 - 6 = 62, and 10 - 6 = 4 is paid.
test.each([
  // VIP level, total paid; distance to the next level, paid since the last level, total for the next level
  [0, 4, 6, 4, 6],
  [1, 10, 62, 4, 68],
  [11, 120000, 50000, 20000, 150000],
  [12, 200000, -1, -1, 0],
])('payments at VIP level %i with a total of %i', (VipLevel, TotalRecharge, step, paid, next) => {
  player({ VipLevel, TotalRecharge });
  expect([FuncCfg.getVipMoney(), FuncCfg.getCurRechangeMoney(), FuncCfg.getNextVipAllRechange()]).toEqual([step, paid, next]);
  // Level 0 has no row, so the optional chain gives undefined.
  expect(FuncCfg.getVipData(VipLevel)?.vipLevel).toBe(VipLevel || undefined);
  expect(FuncCfg.getVipData(13)).toBeNull();
});

// 15 is not in the table. Without the check for a missing place, its next multiple would be the
// first row, -1 + 1 = 0.
test.each([
  // multiple; next multiple, previous multiple, stones, gold
  [10, 20, -1, 1, 1],
  [1000, 1500, 900, 200, 5000],
  [310000, -1, 300000, 500000, 0],
  [15, -1, -1, 0, 0],
])('the row of the multiple %i and its neighbours', (multiple, next, last, stones, gold) => {
  const { getNextPaoTimes, getLastPaoTimes, getNeedDiamond, getUnLockTimeScore } = FuncCfg;
  expect([getNextPaoTimes, getLastPaoTimes, getNeedDiamond, getUnLockTimeScore].map((ask) => ask.call(FuncCfg, multiple))).toEqual([
    next,
    last,
    stones,
    gold,
  ]);
});

test("the next world boss is shown in the device's time", () => {
  const clock = ManualClock.install(new Date(2026, 0, 1, 13, 9).getTime());
  expect([FuncCfg.getLastTime(), FuncCfg.getLastTime(1)]).toEqual(['13:10', '19:10']);
  // It is now exactly 13:10. A boss counts as next only if its time is later than the current
  // minute, so 13:10 is skipped.
  clock.pass(60);
  expect(FuncCfg.getLastTime()).toBe('14:10');
  // 13:10 plus 10 hours and 50 minutes is midnight, where the minutes of the day start again at 0.
  clock.pass(11 * 3600 - 600);
  expect([FuncCfg.getLastTime(), FuncCfg.getLastTime(1)]).toEqual(['01:10', '00:10']);
});

test("the season's currency has its own name in every language, and the table stays unchanged", async () => {
  // A deep copy, because a reference would change along with the table and hide an edit.
  const row = structuredClone(FuncCfg.getItemDataByID(5));
  await speak('en');
  const seasonal = ['', 1, '', '', 'CfgItem1493', 'game_20', 'CfgItem1494'];
  UserConfigData.setTotalController({ CurrencyActivityRes: seasonal });
  expect(FuncCfg.getItemDataByID(5)).toMatchObject({ Name: 'Spade', ID: 5 });
  await speak('id');
  expect(FuncCfg.getItemDataByID(5)).toMatchObject({ Name: 'Sekop' });
  // The texts are missing, or can't be read.
  for (const controller of [null, { CurrencyActivityRes: {} }]) {
    UserConfigData.setTotalController(controller);
    expect(FuncCfg.getItemDataByID(5)).toEqual(row);
  }
});

test("the guide's steps are found by the multiple, by the player's items and by their ids", () => {
  expect(FuncCfg.getNewHandCfg(300)?.voiceid).toBe('guide_rage');
  expect(FuncCfg.getNewHandCfg(15)).toBeNull();
  expect(FuncCfg.getNewHandCfgByItemId(10153)).toBeNull();
  BagData.setItemCnt(10153, 1);
  expect(FuncCfg.getNewHandCfgByItemId(10153)?.id).toBe(58);
  // Step 58 exists, but with type 2, and the search by id accepts only type 3.
  expect([FuncCfg.getNewHandCfgById(59)?.type, FuncCfg.getNewHandCfgById(58)]).toEqual([3, null]);
});

test.each([
  [0, 39, 1],
  [0, 40, 2],
  [1, 10, 2],
  [10, 10, 3],
  [11, 10, 1],
  [10204, 10, 3],
  [10201, 10, 1],
])('the cannon %i with the multiple %i opens %i nets', (cannon, multiple, nets) => {
  expect(FuncCfg.getBulletCnt(cannon, multiple)).toBe(nets);
});

test('paths are rotated for players on the other side of the table', () => {
  const [start] = FuncCfg.getPathCfg(80) ?? [];
  // The player's own id on seat 2 turns the paths, so `start` had to be read before this. A turned
  // point and its original add up to the stage's width and to 750.
  state.players[2] = { UserID: PlayerRecord.UserID(), ChairID: 2 } as SeatPlayerInfo;
  const turned = FuncCfg.getPathCfg(80)?.[0];
  expect((start?.X ?? 0) + (turned?.X ?? 0)).toBeCloseTo(stage.width);
  expect((start?.Y ?? 0) + (turned?.Y ?? 0)).toBeCloseTo(750);
  expect(FuncCfg.getPathForSpecialPath([{ X: 100, Y: 0 }], false)[0]?.X).toBeCloseTo(stage.width - 117);
  expect([FuncCfg.getPathCfg(174), FuncCfg.getFishArrayPathCfg(199), FuncCfg.getComposePath(1)]).toEqual([null, null, null]);
  expect(FuncCfg.getComposePath(10000)?.path[0]?.path).toHaveLength(2);
  expect(FuncCfg.getFishArrayPathCfg(203)?.[0]?.Y).toBe(320);
});

test('a folder of tables that failed to load is requested again, and the notification comes once', async () => {
  const clock = ManualClock.install();
  const faults: unknown[] = [];
  const before = reportErrorsTo((fault) => faults.push(fault));
  const news: string[] = [];
  LNotificationCenter.addObserver({}, NotifyKey.ON_CONFIGERS_LOADED, () => news.push('loaded'));
  const request = vi.spyOn(assets, 'request').mockRejectedValueOnce(new Error('no network'));
  FuncCfg.init();
  // The second call must not send another request, or there could be a second fault or
  // notification.
  FuncCfg.init();
  await vi.waitFor(() => expect([FuncCfg.isLoaded, faults.length]).toEqual([false, 1]));
  // The retry waits 3000 milliseconds on the manual clock, which counts in seconds here. The
  // request is asynchronous, so no news can have arrived on the next line.
  clock.pass(3);
  expect(news).toEqual([]);
  await vi.waitFor(() => expect([FuncCfg.isLoaded, news]).toEqual([true, ['loaded']]));
  request.mockRestore();
  reportErrorsTo(before);
});
