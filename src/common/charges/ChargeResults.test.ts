/*
 * Sends the server's charge messages to `ChargeResults` and checks what the player then owns and
 * sees. The observers are registered once for all tests, while the player's record, the bag, the
 * scene and the server are set up anew before each one. Most expectations rest on the difference
 * between the lobby, where the message's new totals count, and a table, where gold is added to the
 * seat.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { Draft, MessageName, ResponseOf } from '#proto/messages';
import { book } from '../items/awards';
import { isWaiting, waiting } from '../navigation/overlays';
import { closeWin3, getWin2, getWin3 } from '../navigation/windows';
import { arrival } from '../testing/content';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { playServer } from '../testing/server';
import { ChargeResults } from './ChargeResults';
import { ordered } from './takesVouchers';

const { NotifyKey } = G;
/**
 * Only the three notifications observed below are recorded, so an expectation about this list says
 * nothing about the others that a charge posts.
 */
const told: string[] = [];
const listener = {};
let clock: ManualClock;
let server: ReturnType<typeof playServer>;

beforeAll(async () => {
  await loadTables();
  // An empty node is enough for the window with a crit pack's gold, because the tests only ask
  // whether it is open.
  await loadWindows({ 'Win2/Win2CoinCritEffect': { instantiate: () => new Node() } });
  ChargeResults.init();
  for (const name of [NotifyKey.UP_YIYUANDATA, NotifyKey.ON_DAILY_CHARGE_FIRST, NotifyKey.ON_GROWTH_COMPLETED]) {
    LNotificationCenter.addObserver(listener, name, () => told.push(name));
  }
});
beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  clock = ManualClock.install();
  enterScene();
  server = playServer({});
  // The user's number must match the `UserID` in the `ChargeInGame` messages: a successful charge
  // for anyone else is ignored. The score 100 and the cannon 10 are the starting points for the
  // expected values.
  PlayerRecord.replace({ UserID: 7, Score: 100, Cannon: 10, PropInfo: [], CrabProp: [] });
  BagData.clearData();
  told.length = 0;
});
// Login kind and game state are shared by all tests and decide whether a charge credits the seat
// or the balance, so a table test must not leave them set.
afterEach(() => {
  GameSceneData.isSpecialLogin = false;
  gamestate.changeState(GameState.notInFishing);
  stage.scene?.destroy();
  clock.play(1);
});

/**
 * Sends a charge and gives its windows time to load and open. All three charge messages have the
 * same handler argument type, so one body type serves them all.
 */
async function charge(name: MessageName & `ChargeIn${string}`, body: Draft<ResponseOf<'ChargeInLobbery'>>): Promise<void> {
  server.push(name, body);
  clock.play(0.1);
  await arrival();
  clock.play(0.1);
}

/**
 * The number 100 stands for a figure of the player's record and not for an item. It must reach
 * neither the bag nor the window.
 */
const items = [
  { ID: 10001, Counts: 2 },
  { ID: 100, Counts: 5 },
];

test("a purchase updates the player's balance and adds its items exactly once, and shows them", async () => {
  await charge('ChargeInLobbery', { Type: 42, Score: 900, VipLevel: 1, Award: items, CfgExpireAward: { Info: items } });
  expect([PlayerRecord.Score(), PlayerRecord.VipLevel(), PlayerRecord.Cannon()]).toEqual([900, 1, 10]);
  // The items are in both `Award` and `CfgExpireAward`. Only `Award` fills the bag, so the count
  // is 2 and not 4; the other list is for showing.
  expect([BagData.getItemCnt(10001), BagData.getItemCnt(100), told]).toEqual([2, 0, [NotifyKey.ON_GROWTH_COMPLETED]]);
  expect(textsOf(getWin3())).toContain('2');
});

test('after buying goods without items for vouchers, the player can use the screen again', async () => {
  waiting();
  clock.play(0.1);
  const wasCovered = isWaiting();
  // Without items no window opens that would remove the mask, so the handler has to clear it
  // itself.
  await charge('ChargeInLobbery', { Type: 62, Score: 900 });
  expect([wasCovered, isWaiting()]).toEqual([true, false]);
});

// A missing `SMoney` means that the handler subtracts the order: 60 - 60 = 0. A refusal drops the
// order instead, and the 60 vouchers stay.
test.each<[string, MessageName & `ChargeIn${string}`, Draft<ResponseOf<'ChargeInLobbery'>>, number]>([
  ['the server tells how many', 'ChargeInLobbery', { SMoney: 40 }, 40],
  ['none are left, and the server leaves out zeros', 'ChargeInLobbery', {}, 0],
  ['the same at a table', 'ChargeInGame', {}, 0],
  ['the server refuses', 'ChargeInGame', { ResCode: 1 }, 60],
])('after paying with vouchers the player sees how many are left: %s', async (_what, name, told, left) => {
  PlayerRecord.setSMoney(60);
  ordered.vouchers = 60;
  // Here `told` is the row's message body and hides the list of notifications above.
  await charge(name, { Type: 3, UserID: 7, ...told });
  // The next purchase is paid with money.
  await charge(name, { Type: 3, UserID: 7 });
  // The second charge shows that the order was forgotten after the first one. In the first row a
  // remembered order would leave max(0, 40 - 60) = 0 instead of 40.
  expect(PlayerRecord.SMoney()).toBe(left);
});

test("an order that was lost with the connection doesn't cost vouchers at the next purchase", async () => {
  ordered.vouchers = 60;
  // A new connection forgets the order. Otherwise the next charge, which doesn't tell `SMoney`,
  // would leave 100 - 60 = 40.
  server.push('ServerInited');
  PlayerRecord.setSMoney(100);
  await charge('ChargeInLobbery', { Type: 3 });
  expect(PlayerRecord.SMoney()).toBe(100);
});

test.each([
  ['ChargeInLobbery', NotifyKey.UP_YIYUANDATA, false],
  ['ChargeInLobberyAgain', NotifyKey.ON_DAILY_CHARGE_FIRST, true],
] as const)('the offer of the day, told by %s, posts %s', async (name, posted, isShown) => {
  // The items are needed even where no window is expected: in the lobby the offer's notification
  // is posted only if there is something to show.
  await charge(name, { Type: 22, CfgExpireAward: { Info: items } });
  expect([told, getWin3() !== null]).toEqual([[posted], isShown]);
});

test('wings that expire stay for good when the player buys them for good', async () => {
  const wings = 10302;
  BagData.setItemCnt(wings, 1, 2_000_000_000);
  // The entry has no `Expire`, which counts as 0, and it replaces the one in the bag together with
  // its old time limit.
  await charge('ChargeInLobbery', { Type: 3, BackPack: { Info: [{ ID: wings, Counts: 2 }] } });
  expect(BagData.getItemExpire(wings)).toBe(0);
});

test('if a purchase is reported later with balances that are known, only its items are added', async () => {
  // `Cached: 1` makes the handler skip the totals, so the score stays 100 and doesn't become 5.
  // The items in `Award` are added all the same.
  await charge('ChargeInLobberyAgain', { Type: 3, Cached: 1, Score: 5, Award: items });
  expect([PlayerRecord.Score(), BagData.getItemCnt(10001)]).toEqual([100, 2]);
});

test('dragon king’s coins are counted once, even if their purchase is reported again', async () => {
  PlayerRecord.setDragonKingCoin(5);
  const bought = { Type: 8, CfgExpireAward: { Info: [{ ID: 10186, Counts: 20 }] } };
  await charge('ChargeInGame', { ...bought, UserID: 7 });
  // Only the first message may count: 5 + 20 = 25. The repeated one has `Cached: 1`, without which
  // the result would be 45.
  await charge('ChargeInLobberyAgain', { ...bought, Cached: 1 });
  expect(PlayerRecord.getDragonKingCoin()).toBe(25);
});

test("an award from a festival is added to the balance after a purchase in the festival's window", async () => {
  GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7, ChairID: 2, Score: 100 }] });
  GameSceneData.isSpecialLogin = true;
  gamestate.changeState(GameState.fishing);
  await charge('ChargeInLobbery', { Type: 67, Score: 900 });
  // The charge has set both the record and the seat to 900. Had the seat kept its 100, the two
  // would disagree when the award is added.
  book([{ ID: 0, Counts: 50 }]);
  expect(PlayerRecord.Score()).toBe(950);
});

test.each([
  ['in the lobby the new balance includes it', false, 900],
  ['at a table it is added to the seat', true, 150],
])("gold in the season's goods is counted only once: %s", async (_where, isAtTable, score) => {
  GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7, ChairID: 2, Score: 100 }] });
  if (isAtTable) gamestate.changeState(GameState.fishing);
  const gold = [{ ID: 0, Counts: 50 }];
  // In the lobby the balance becomes 900 and the gold in `Award` is dropped, since 950 would count
  // it twice. At a table the 900 is ignored and the seat gets 100 + 50. The VIP level is taken in
  // both cases.
  await charge('ChargeInGame', { Type: 53, UserID: 7, Score: 900, VipLevel: 3, Award: gold, CfgExpireAward: { Info: gold } });
  expect([PlayerRecord.Score(), PlayerRecord.VipLevel()]).toEqual([score, 3]);
});

test('fish coupons that were bought at a table are still there after a fish has dropped more', async () => {
  GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7, ChairID: 2, Lottery: 5 }] });
  gamestate.changeState(GameState.fishing);
  await charge('ChargeInGame', { Type: 3, UserID: 7, Award: [{ ID: 2, Counts: 50 }] });
  // The drop is added at chair 2, so the purchase must have reached that seat, too: 5 + 50 + 3 =
  // 58.
  GameSceneData.addPlayerLottery(2, 3);
  expect(PlayerRecord.Lottery()).toBe(58);
});

test.each([
  ['in the lobby', 'ChargeInLobbery', GameState.notInFishing],
  ['at a table', 'ChargeInGame', GameState.fishing],
] as const)(
  "a new VIP level adds its cannon at once, and the multiple 40 adds the plain cannon's second barrel: %s",
  async (_where, name, state) => {
    CannonData.init();
    GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7, ChairID: 2, Score: 100 }] });
    gamestate.changeState(state);
    // The handlers set the level and the multiple before `takeItems` refreshes the cannons. In the
    // opposite order the new cannon would be missing until a later refresh.
    await charge(name, { Type: 3, UserID: 7, VipLevel: 1, Cannon: 40 });
    expect([1, 2].map((level) => CannonData.chkIsHave(level))).toEqual([true, false]);
    expect(CannonData.getCannonCfg(0)?.Bullet).toBe('v_zidan0shuang');
  },
);

test.each([
  ['in the lobby', 'ChargeInLobbery', true],
  ['at a table', 'ChargeInGame', false],
] as const)('the items of a crit pack are shown before its gold %s', async (_where, name, isShown) => {
  const windows = () => [getWin3() !== null, getWin2() !== null];
  // In the lobby this opens the window with the items. In a room the handler opens none for a crit
  // pack and leaves the display to the gold's message.
  await charge(name, { Type: 81, UserID: 7, CfgExpireAward: { Info: items } });
  server.push('CriticalGiftScoreResp', { Score: 50, Multiple: 2 });
  clock.play(0.1);
  await arrival();
  // The 50 gold is credited at once in both cases, even while its window still waits for the
  // items' window to close.
  expect([PlayerRecord.Score(), windows()]).toEqual([150, [isShown, !isShown]]);
  closeWin3();
  clock.play(1);
  await arrival();
  expect(windows()).toEqual([false, true]);
});

test('the gold of each crit pack is requested, even if the server reports two purchases at the same time', () => {
  // Both messages are sent before the clock moves. One request for the two packs wouldn't do, as
  // each pack has gold of its own.
  for (let i = 0; i < 2; i++) server.push('ChargeInLobberyAgain', { Type: 81, UserID: 7, Cached: 1 });
  clock.play(1);
  expect(server.take().filter(([name]) => name === 'CriticalGiftScoreResp')).toHaveLength(2);
});

test("another player's purchase at the table changes nothing", async () => {
  // The record belongs to user 7, so the handler returns before it takes the level or the items.
  await charge('ChargeInGame', { Type: 3, UserID: 8, VipLevel: 9, Award: items, CfgExpireAward: { Info: items } });
  expect([PlayerRecord.VipLevel(), BagData.getItemCnt(10001), getWin3()]).toEqual([0, 0, null]);
});
