/*
 * Plays the activity centre as a player sees it: the window opens in a scene, a played server
 * answers its requests, and time passes only when a test plays the clock. A test first sets the
 * server's answers and the player's state, because the window reads both while it opens, and then
 * taps or pushes a message. It checks the texts on the stage, the requests that were sent, or what
 * the player owns afterwards. The game's own objects are shared by all tests, so the hooks below
 * set them up and put them back.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { BarterOffer } from '#common/forms/BarterOffer';
import { BoxTrack } from '#common/forms/BoxTrack';
import { BuyButton } from '#common/forms/BuyButton';
import { ClaimRow } from '#common/forms/ClaimRow';
import { Draws } from '#common/forms/Draws';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { CommandManager } from '#network/message/CommandManager';
import type { Answers } from '#network/testing/Answers';
import { SDKManager } from '#platform/SDKManager';
import { ItemId } from '#rules/ItemId';
import activity3001 from '../../../resources/Win1/Activity/activity3001';
import activity3005 from '../../../resources/Win1/Activity/activity3005';
import activity3010, { answers } from '../../../resources/Win1/Activity/activity3010';
import activity3013 from '../../../resources/Win1/Activity/activity3013';
import activity3024 from '../../../resources/Win1/Activity/activity3024';
import activity3026 from '../../../resources/Win1/Activity/activity3026';
import activity3027 from '../../../resources/Win1/Activity/activity3027';
import activity3028, { answers as tokens } from '../../../resources/Win1/Activity/activity3028';
import activity3031 from '../../../resources/Win1/Activity/activity3031';
import activity3034 from '../../../resources/Win1/Activity/activity3034';
import activity3035 from '../../../resources/Win1/Activity/activity3035';
import activity3040 from '../../../resources/Win1/Activity/activity3040';
import activity3043 from '../../../resources/Win1/Activity/activity3043';
import activity3044 from '../../../resources/Win1/Activity/activity3044';
import activity3057, { answers as hunt } from '../../../resources/Win1/Activity/activity3057';
import activity3059, { answers as boxes } from '../../../resources/Win1/Activity/activity3059';
import activity3063 from '../../../resources/Win1/Activity/activity3063';
import activity3068, { answers as fate } from '../../../resources/Win1/Activity/activity3068';
import activity6001, { answers as vipGifts } from '../../../resources/Win1/Activity/activity6001';
import Win1Activity from '../../../resources/Win1/Win1Activity';
import { Activity3068 } from '../fate/Activity3068';
import { Activity3057 } from './hunts/Activity3057';

let clock: ManualClock;
/**
 * Made anew before each test, so a test may replace entries of `server.answers` without a trace in
 * the next one. `take` hands over the requests recorded so far and forgets them.
 */
let server: ReturnType<typeof playServer>;

/**
 * The list drops an activity without a name, so each gets one, and tests find its tab by it. A
 * higher `Sort` comes first; among equals the higher number does.
 */
const runs = (ActivityID: number, Sort: number) => ({ ActivityID, ActivityName: `name ${ActivityID}`, Sort });

beforeAll(async () => {
  await loadTables();
  const ladders = { 3001: activity3001, 3010: activity3010, 3026: activity3026, 3063: activity3063 };
  const tasks = { 3034: activity3034, 3035: activity3035, 3040: activity3040, 3043: activity3043 };
  const draws = { 3005: activity3005, 3013: activity3013, 3024: activity3024, 3044: activity3044, 3059: activity3059 };
  const trades = { 3027: activity3027, 3028: activity3028, 3031: activity3031, 3057: activity3057, 3068: activity3068, 6001: activity6001 };
  // The keys must give the same paths as `pageOf` in the window, which leaves out an activity if
  // there is no prefab at its path.
  const paths = Object.entries({ ...ladders, ...tasks, ...draws, ...trades }).map(([id, page]) => [`Win1/Activity/activity${id}`, page]);
  await loadWindows({ 'Win1/Win1Activity': Win1Activity, ...Object.fromEntries(paths) });
});
beforeEach(() => {
  clock = ManualClock.install();
  // Tests compare the gold with what one award brings, so it has to start at zero.
  PlayerRecord.setScore(0);
  enterScene();
  server = playServer({
    ...answers,
    // Only two of these four get a tab: 3048 has no name, and 3061 is in `FinishID` below. Both
    // others have `Sort` 1, so 3063 stands before 3010 and its page opens first.
    ActivityList: () => ({ Info: [{ ActivityID: 3048, Sort: 9 }, runs(3010, 1), runs(3061, 5), runs(3063, 1)] }),
    ActivityFinish: () => ({ FinishID: [3061] }),
    ActivityWeekChargeAwardReq: ({ AwardID }) => ({ ResCode: 1, AwardID }),
  });
});
// The room state, the switches and the build's settings outlive a scene. Without this reset, a
// case that changes one of them would hide activities in the tests after it.
afterEach(() => {
  vi.restoreAllMocks();
  gamestate.changeState(GameState.notInFishing);
  UserConfigData.onReceiveData({ SpreaderConfig: '{}' } as never);
  Object.assign(AppConfig, { isVouchersOnly: false });
  // Lets timers that are still waiting run out while their scene exists.
  clock.play(5);
  stage.scene?.destroy();
});

/**
 * Time has to pass on both sides of the wait: first for the window and the two answers that its
 * list needs, then for the page of the first tab, which loads and asks for its own data.
 */
async function open(): Promise<Node> {
  Mgr.showWin1('Win1Activity');
  clock.play(1);
  await arrival();
  clock.play(1);
  return Mgr.getWin1() as Node;
}
/**
 * Gives the names of the requests since the last call, in their order, and forgets them.
 */
const sent = () => server.take().map(([name]) => name);

test('the centre lists activities that have a page and something left for the player; the first page is loaded at once, the others when they are chosen', async () => {
  const window = await open();
  const names = new Set(textsOf(window).filter((text) => text.startsWith('name')));
  // The set makes the check independent of how many labels carry the same name, but keeps the
  // order of the tabs.
  expect([...names]).toEqual(['name 3063', 'name 3010']);
  expect(sent()).toEqual(['ActivityList', 'ActivityFinish', 'ActivityWeekChargeQueryResp']);
  LNotificationCenter.postNotification(NotifyKey.ChangeActivity, 3010);
  // No tab has the number 7, so `placeOf` gives -1. The page chosen just before must stay, and
  // nothing more may be requested.
  LNotificationCenter.postNotification(NotifyKey.ChangeActivity, 7);
  clock.play(0.5);
  expect(sent()).toEqual(['CatchInfoResp']);
  expect(textsOf(window)).toContain('460/800');
});

// Each case trips one condition of `hasPage`: a page for the lobby only, a switch that is off, or
// a page that sells something. The lobby is the control, where all four activities have a tab.
test.each<[where: string, begin: () => void, missing: string[]]>([
  ['the lobby', () => {}, []],
  ['a room', () => gamestate.changeState(GameState.fishing), ['name 3034']],
  ['a channel without the dragon', () => UserConfigData.onReceiveData({ SpreaderConfig: '{"activityTulong":0}' } as never), ['name 3013']],
  ['a build that sells nothing', () => Object.assign(AppConfig, { isVouchersOnly: true }), ['name 3001']],
])('in %s the list leaves out the activities that are not available there', async (_where, begin, missing) => {
  const all = [3001, 3010, 3013, 3034];
  server.answers.ActivityList = () => ({ Info: all.map((id) => runs(id, 1)) });
  // Must come before the window opens, since the conditions are read while the list is built.
  begin();
  const texts = textsOf(await open());
  expect(all.map((id) => `name ${id}`).filter((name) => !texts.includes(name))).toEqual(missing);
});

test('a step that is reached pays once; if the server refuses, the player reads why, and the steps are requested again', async () => {
  await open();
  tapText('art_13', clock);
  clock.play(1);
  // The gold started at zero, so this is exactly one award.
  expect(PlayerRecord.Score()).toBe(1_500_000);
  server.answers.ActivityWeekChargeAwardReq = () => ({ ResCode: 4 });
  // This answer has no step to claim. If the button is gone at the end, the page must have asked
  // again after the refusal.
  server.answers.ActivityWeekChargeQueryResp = () => ({ Charge: 0, AwardID: [] });
  // Closes the window that shows the award, so that the second tap meets the page again.
  Mgr.closeWin3();
  tapText('art_13', clock);
  clock.play(0.5);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toEqual(['tip_16']);
  expect([PlayerRecord.Score(), textsOf(Mgr.getWin1()).includes('art_13')]).toEqual([1_500_000, false]);
});

test('awards that are paid only in the lobby have their button at a table, too, and a tap on it shows why the server refuses', async () => {
  gamestate.changeState(GameState.fishing);
  server.answers.ActivityWeekChargeAwardReq = () => ({ ResCode: 3 });
  await open();
  tapText('art_13', clock);
  clock.play(0.5);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toEqual(['tip_15']);
});

/**
 * Acts on the first row as its claim button would. If the page has no row, nothing is sent and the
 * comparison with the expected request fails.
 */
const claimFirst = (page: Node) => page.getComponentsInChildren(ClaimRow)[0]?.act(null, 'claim');

// The numbers differ from the places on purpose. On page 3026 the server sends 5, 1, 4, 2, and
// only 4 and 2 are in state 1; the row on top is 2, so these come first, the lower number leading.
// On the other two pages the first entry has no `ID`, which stands for 0 and must be sent as 0.
test.each<[id: number, info: Answers, claim: (page: Node) => void, claimed: [name: string, body: object]]>([
  [
    3026,
    { BossIntegralInfoResp: () => ({ Info: [{ ID: 5, State: 2 }, { ID: 1 }, { ID: 4, State: 1 }, { ID: 2, State: 1 }] }) },
    claimFirst,
    ['BossIntegralAwardReq', { ID: 2 }],
  ],
  [
    3040,
    { NationalDayInfoResp: () => ({ ActiveValue: 100, ActiveInfo: [{ State: 1 }, { ID: 1 }] }) },
    (page) => page.getComponentInChildren(BoxTrack)?.onBox(null, '0'),
    ['NationalDayAwardReq', { Type: 1, ID: 0 }],
  ],
  [
    3043,
    { AddRechargeInfoResp: () => ({ TotalRecharge: 50, TotalGotState: [{ State: 1 }, { ID: 1 }] }) },
    claimFirst,
    ['AddRechargeAwardReq', { Type: 3, ID: 0 }],
  ],
])('on page %i a reward is claimed by the number that the server has given it', async (id, info, claim, claimed) => {
  Object.assign(server.answers, info, { ActivityList: () => ({ Info: [runs(id, 1)] }) });
  const page = await open();
  // Forgets the requests made while the page opened, so that only the claim is left to compare.
  server.take();
  claim(page);
  expect(server.take()).toEqual([claimed]);
});

test.each<[id: number, first: Answers, later: Answers, text: string]>([
  [3005, { TeHuiInfo: () => ({ ResCode: 1, Prop: { Counts: 12 } }) }, { TeHuiInfo: () => ({}) }, '12'],
  [3034, { SummerTaskInfoResp: () => ({ TaskInfos: [{ TaskID: 1202, TaskProgress: 7 }] }) }, { SummerTaskInfoResp: () => ({}) }, '7/50'],
])('page %i goes on to show what a later answer says nothing about', async (id, first, later, text) => {
  Object.assign(server.answers, first, { ActivityList: () => ({ Info: [runs(id, 1)] }) });
  const window = await open();
  expect(textsOf(window)).toContain(text);
  // From here on the server answers with an empty object. The notification of a new day makes the
  // page ask again, and the number from the first answer must survive that.
  Object.assign(server.answers, later);
  LNotificationCenter.postNotification(NotifyKey.InterDayRefesh);
  clock.play(1);
  expect(textsOf(window)).toContain(text);
});

test('steps stay in their order, and the button of the next one leads to the best room, even from a table', async () => {
  server.answers.ActivityList = () => ({ Info: [runs(3010, 1)] });
  server.answers.CatchInfoResp = () => ({ UserValue: 460, AwardID: [0] });
  const leaves = vi.spyOn(Mgr, 'quickGame').mockReturnValue();
  gamestate.changeState(GameState.fishing);
  const texts = textsOf(await open());
  // With 460 caught, a step that is reached shows its own goal on both sides, such as 150/150, and
  // the next one shows 460/800. The first step is claimed already, yet keeps its place.
  expect(texts.filter((text) => text.includes('/'))).toEqual(['50/50', '150/150', '400/400', '460/800']);
  tapText('tip_334', clock);
  expect(leaves).toHaveBeenCalledOnce();
});

test.each([
  [3013, '超级攻击', '道具数量不足！'],
  // The text of a question.
  [3024, '高级烹饪', 'game_1357'],
  [3044, 'tip_395', 'game_1584'],
])(
  'on page %i a player with too few items for a draw is told so, and the button for more items leads to them without a message',
  async (id, draw, words) => {
    // One set of answers serves all three pages. In each case the player has too few items for the
    // draw that is tapped below.
    Object.assign(server.answers, {
      ActivityList: () => ({ Info: [runs(id, 1)] }),
      DragonConfigInfo: () => ({ Prop: { Counts: 4 } }),
      DragonPond: () => ({}),
      CookInfoResp: () => ({}),
      LuckyTurntableInfoResp: () => ({ TicketCnt: 89 }),
    });
    // No window really opens, so `words` can only come from the message about the missing items.
    const packs = vi.spyOn(Mgr, 'showWin2').mockResolvedValue();
    (await open()).getComponentsInChildren(Draws)[0]?.onPlus();
    clock.play(1);
    expect([packs.mock.calls.length, textsOf(stage.scene).includes(words)]).toEqual([1, false]);
    tapText(draw, clock);
    clock.play(1);
    // The calls add up, as the spy isn't reset. Page 3044 calls `showWin2` once for the plus and
    // once more for the refused draw, so it reaches 2; the others stay at 1.
    expect([packs.mock.calls.length, textsOf(stage.scene).includes(words)]).toEqual([id === 3044 ? 2 : 1, true]);
  },
);

test('vouchers are bought with money however many the player has, also those for which the tables have no price', async () => {
  PlayerRecord.setSMoney(5000);
  // Ten vouchers cost one yuan: 60 of them must show as ￥ 6 and 1200 as ￥ 120. `Value` is what the
  // payment is started with.
  const offer = (Value: number, count: number) => ({ Value, Award: [[ItemId.Vouchers, count]], AwardName: 5 });
  Object.assign(server.answers, {
    ActivityList: () => ({ Info: [runs(3031, 1)] }),
    ActivityInfo: () => ({ ActivityID: 3031, ActivityInfo: JSON.stringify([offer(7411, 60), offer(99, 1200)]) }),
  });
  // Keeps a payment from starting, and records what would have been paid for.
  const pay = vi.spyOn(SDKManager, 'paySpotItem').mockReturnValue();
  const window = await open();
  for (const button of window.getComponentsInChildren(BuyButton)) {
    button.onTap({} as never);
    clock.play(1.1);
  }
  expect(pay.mock.calls).toEqual([[7411], [99]]);
  expect(textsOf(window)).toEqual(expect.arrayContaining(['￥ 6', '￥ 120']));
});

test('harpoons from the bag can be thrown even if the server tells only which item an attack takes, not how many the player has', async () => {
  // The server's configuration below names the item without `Counts`, so the page has to fall back
  // on these seven. If it took the missing number for zero, it would refuse the attack.
  BagData.setItemCnt(ItemId.Harpoon, 7);
  Object.assign(server.answers, {
    ActivityList: () => ({ Info: [runs(3013, 1)] }),
    DragonConfigInfo: () => ({ Prop: { ID: ItemId.Harpoon } }),
    DragonPond: () => ({}),
    DragonSeek: () => ({ AwardMessage: [{ Award: { Info: [{ ID: 1, Counts: 2 }] } }], PropCounts: 2 }),
  });
  await open();
  tapText('超级攻击', clock);
  clock.play(1);
  // The bag takes over `PropCounts`, the number left after the attack, so 7 becomes 2.
  expect(BagData.getItemCnt(ItemId.Harpoon)).toBe(2);
});

test.each([
  [3027, '达到兑换上限'],
  [3028, '今日该礼品已兑空，请明日再试！'],
])("on page %i a tap on goods that can't be redeemed again says so", async (id, words) => {
  // Every one of the goods counts as redeemed 30 times, which is up to the limit on both pages.
  // For page 3028 the rest of the answer comes from its sample, as the goods themselves are part
  // of it.
  Object.assign(server.answers, {
    ActivityList: () => ({ Info: [runs(id, 1)] }),
    GetYearExhangeInfoReq: (body: { ActivityID?: number }) => ({
      ...tokens.GetYearExhangeInfoReq?.(body),
      infos: Array(9).fill({ Counts: 30 }),
    }),
  });
  (await open()).getComponentsInChildren(BarterOffer)[0]?.button.tap();
  clock.play(0.5);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toEqual([words]);
});

test("on page 3028 goods without a daily number can't be redeemed", async () => {
  server.answers.ActivityList = () => ({ Info: [runs(3028, 1)] });
  // Neither entry has a daily number. A missing number has to count as none left, not as no limit.
  server.answers.GetYearExhangeInfoReq = ({ ActivityID }) => ({ ActivityID, CfgData: [{}, { ID: 1, Award: { Counts: 5 } }] });
  (await open()).getComponentsInChildren(BarterOffer)[0]?.button.tap();
  clock.play(0.5);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toEqual(['今日该礼品已兑空，请明日再试！']);
});

test.each([
  [3034, 'SummerTaskAwardReq'],
  [3035, 'SummerExchangeReq'],
] as const)('awards on page %i that the server names but does not give are not shown as won', async (id, name) => {
  server.answers.ActivityList = () => ({ Info: [runs(id, 1)] });
  await open();
  // `CfgAward` is what the table promises and `RealAward` what the player gets. Only the second
  // may raise the gold or open the window with the text `tip_310`.
  server.push(name, { CfgAward: { Info: [{ ID: ItemId.Gold, Counts: 50_000 }] }, RealAward: { Info: [] } });
  clock.play(0.5);
  expect([PlayerRecord.Score(), textsOf(stage.scene).includes('tip_310')]).toEqual([0, false]);
});

test('a player with too few tokens for a box, or who taps the plus beside them, is told how to get these tokens', async () => {
  Object.assign(server.answers, boxes, {
    ActivityList: () => ({ Info: [runs(3059, 1)] }),
    // One short of a round number for the left box and for the right one: neither count is enough
    // for a box.
    ActivityTokenCountResp: () => ({ Count1: 49, Count2: 19 }),
  });
  const [left] = (await open()).getComponentsInChildren(Draws);
  left?.onPlus();
  clock.play(1);
  expect(textsOf(stage.scene)).toContain('hero_token_ways');
  // Closes the message about the left box's tokens before the other box is tried.
  Mgr.closeWin4();
  // The right box.
  tapText('开盒1次', clock);
  clock.play(1);
  expect(textsOf(stage.scene)).toContain('tiger_token_ways');
});

// Both ways take the page away in the middle of a draw. The prize is the player's already, so the
// window that shows it mustn't depend on the page.
test.each<[what: string, leave: () => void]>([
  ['chooses another page', () => tapText('name 3063', clock)],
  [
    'closes the window',
    () =>
      Mgr.getWin1()
        ?.getComponentsInChildren(Button)
        .find(({ node }) => node.name === 'closeBtn')
        ?.tap(),
  ],
])('a player who %s while a box is opening still sees what was in it', async (_what, leave) => {
  Object.assign(server.answers, boxes, { ActivityList: () => ({ Info: [runs(3059, 2), runs(3063, 1)] }) });
  await open();
  tapText('开盒1次', clock);
  const told: boolean[] = [];
  // Time and loading take turns in small steps, because what has loaded may need more time to
  // appear. Each step notes whether the prize is visible, as it needn't be there at the last one.
  const pass = async () => {
    clock.play(0.1);
    await arrival();
    told.push(textsOf(stage.scene).includes('tip_310'));
  };
  // One step before leaving, so that the draw is under way by then.
  await pass();
  leave();
  // Sixty steps of 0.1 seconds give the prize about six seconds to appear.
  while (told.length < 60) await pass();
  expect(told).toContain(true);
  // The button's text is gone, which proves that the player did leave the page.
  expect(textsOf(stage.scene)).not.toContain('开盒1次');
});

test('the tokens for a box leave the bag while the box is still opening', async () => {
  Object.assign(server.answers, boxes, { ActivityList: () => ({ Info: [runs(3059, 1)] }) });
  await open();
  tapText('开盒1次', clock);
  clock.play(0.1);
  await arrival();
  // Only 0.1 seconds have passed since the tap, so a bag that waited for the prize to appear would
  // still hold the old number.
  expect(BagData.getItemCnt(ItemId.WhiteTigerToken)).toBe(65);
});

// Both cases end at 2, each in its own unit: 7 spatulas less the 5 of the answer, and 3 million
// gold less a stake of one million.
test.each<[id: number, pay: () => void, name: 'Cooking' | 'CSYJJSJoin', answer: object, left: () => number]>([
  [
    3024,
    () => Mgr.getWin1()?.getComponentInChildren(Draws)?.onDraw(null, '1'),
    'Cooking',
    { ResCode: 1, Count: 5 },
    () => BagData.getItemCnt(ItemId.Spatula),
  ],
  [3068, putGoldIn, 'CSYJJSJoin', { ErrorCode: 0 }, () => PlayerRecord.Score() / 1_000_000],
])('page %i subtracts the price even if the player closes it before the answer', async (id, pay, name, answer, left) => {
  Object.assign(server.answers, { ActivityList: () => ({ Info: [runs(id, 1)] }), CookInfoResp: () => ({}), ...fate });
  // The server stays silent for now, so that the answer can be pushed after the page has closed.
  // This must follow the line above, which may bring an answer of its own.
  server.answers[name] = () => undefined;
  BagData.setItemCnt(ItemId.Spatula, 7);
  PlayerRecord.setScore(3_000_000);
  await open();
  pay();
  Mgr.closeWin1();
  clock.play(0.5);
  server.push(name, answer);
  expect(left()).toBe(2);
});

/**
 * Chooses the first stake and then joins with it; the stake has to be chosen first. As a function
 * declaration it is hoisted, so the table above can already name it.
 */
function putGoldIn(): void {
  const page = Mgr.getWin1()?.getComponentInChildren(Activity3068);
  page?.onStake(null, '0');
  page?.onJoinBtnClicked();
}

test('a VIP player gets the gift of the VIP page', async () => {
  Object.assign(server.answers, vipGifts, { ActivityList: () => ({ Info: [runs(6001, 1)] }) });
  // The amount of gold is the activity number from the request. The final 6001 thus proves both
  // that the right number was sent and that the award was paid once.
  server.answers.ActivityAward = ({ AcitvityID }) => ({ AcitvityID, Award: { Info: [{ ID: 0, Counts: AcitvityID }] } });
  // Level 10 is the lowest that claims at once. From 1 to 9 the page would first advise the player
  // to raise the level, and the tap alone would bring nothing.
  PlayerRecord.setVipLevel(10);
  await open();
  tapText('art_13', clock);
  clock.play(0.5);
  expect(PlayerRecord.Score()).toBe(6001);
});

test('at the end of a day of fate, the page asks once a second what comes next', async () => {
  // Says nothing about time left, so the day counts as over. The same answer comes each time, so
  // the page has to go on asking: five requests in five seconds.
  const day = { SignRewardStatus: [], PersonalPool: [], YesterdayPool: [], TomorrowPool: [] };
  Object.assign(server.answers, { ActivityList: () => ({ Info: [runs(3068, 1)] }), CSYuanJieJinShengInfo: () => day });
  await open();
  server.take();
  clock.play(5);
  expect(sent()).toHaveLength(5);
});

test('a player who has put nothing into the pool of fate reads why there is no share, even if the server leaves out zeros', async () => {
  // Takes the button's state out of a copy of the sample, which other tests use as well. The page
  // must read the missing field as 0.
  const { GuaFenBtnState: _, ...day } = { ...fate.CSYuanJieJinShengInfo?.({}) };
  Object.assign(server.answers, { ActivityList: () => ({ Info: [runs(3068, 1)] }), CSYuanJieJinShengInfo: () => day });
  await open();
  tapText('瓜分奖励', clock);
  clock.play(1);
  expect(textsOf(stage.scene)).toContain('您昨日未参与结缘，无法瓜分奖励！立刻参与结缘，明日即可瓜分奖励哦！');
});

test("a player who looks at the day's hunters when the hunt ends sees the final ranking", async () => {
  // The clock counts in milliseconds, `EndTime` in seconds. The hunt is over a day before its
  // activity, so here it ends in 10 seconds.
  const EndTime = clock.now() / 1000 + 86_400 + 10;
  Object.assign(server.answers, hunt, { ActivityList: () => ({ Info: [{ ...runs(3057, 1), EndTime }] }) });
  await open();
  // Gives the bodies of the ranking requests since the last call and drops all other requests.
  const asked = () => server.take().flatMap(([name, body]) => (name === 'RankListInfoReq' ? [body] : []));
  expect(asked()).toEqual([{ ID: 203 }]);
  // Opening has taken 2 of the 10 seconds, so this goes 2 seconds past the end. The same view must
  // then ask for ranking 205 instead of 203.
  clock.play(10);
  Mgr.getWin1()?.getComponentInChildren(Activity3057)?.refresh();
  clock.play(0.5);
  expect(asked()).toEqual([{ ID: 205 }]);
});

test('if the connection breaks between the two answers, the list is shown after the reconnection', async () => {
  const { ActivityFinish } = server.answers;
  // Without this answer `list` never gets past its first `await`, so the window stays without
  // tabs. After the reconnection it has to ask anew.
  server.answers.ActivityFinish = () => undefined;
  const window = await open();
  expect(textsOf(window)).not.toContain('name 3063');
  server.answers.ActivityFinish = ActivityFinish;
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
  clock.play(1);
  await arrival();
  expect(textsOf(window)).toContain('name 3063');
});

test('an activity that ends disappears from the open window, but not during a draw', async () => {
  Object.assign(server.answers, boxes, { ActivityList: () => ({ Info: [runs(3059, 2), runs(3063, 1)] }) });
  const window = await open();
  // Lets time pass and then tells whether the tab of the ended activity is there, and whether the
  // player has been told of its end.
  const after = async (seconds: number) => {
    clock.play(seconds);
    await arrival();
    clock.play(0.1);
    return [textsOf(window).includes('name 3059'), textsOf(stage.scene).includes('tip_60')];
  };
  tapText('开盒1次', clock);
  await after(0.1);
  // The pushed message alone isn't enough: while a draw plays, the window asks for the list again
  // every second, and the old answer would bring the activity back.
  server.answers.ActivityList = () => ({ Info: [runs(3063, 1)] });
  server.push('ActivityList', { Info: [runs(3063, 1)] });
  // As long as the prize isn't visible, the tab must stay and the message must wait.
  while (!textsOf(stage.scene).includes('tip_310')) expect(await after(0.5)).toEqual([true, false]);
  // The player closes the window that shows what was in the box.
  Mgr.closeWin3();
  // The window looks only once a second whether the draw is over, and then needs both answers
  // again, so it gets two seconds before the check.
  await after(1);
  await after(1);
  expect(await after(0.1)).toEqual([false, true]);
});
