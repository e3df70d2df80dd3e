/*
 * Drives the real shop and order form against a played server and a manual clock. Before each test
 * the player, the server's answers and the scene are set up anew; a test then changes what it
 * needs, calls open, taps texts and checks the requests, balances or visible texts. Answers to
 * GiftInfo must be replaced before open, because the shop asks for them while it loads.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { Button } from '#engine/controls/Button';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import type { Draft, ResponseOf } from '#proto/messages';
import Win1GiftShop, { answers } from '../../../resources/Win1/Win1GiftShop';
import Win1duihuan from '../../../resources/Win2/Win1duihuan';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
/** The server's answer to an exchange. */
let reply: Draft<ResponseOf<'GiftExchange'>>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1GiftShop': Win1GiftShop, 'Win2/Win1duihuan': Win1duihuan });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ UserID: 7, Score: 9000, FishScore: 500, VipLevel: 3, YiLingCounts: 90, PropInfo: [], CrabProp: [] });
  UserConfigData.SpreaderConfig = {};
  reply = { Lottery: 620, Score: 8000, Diamond: 200, Integral: 350, YiLingCounts: 90 };
  enterScene();
  // The function reads reply when a request comes in, so a test can still replace it after this
  // point. Spreading answers into a new object keeps a test's own GiftInfo out of the shared one.
  server = playServer({ ...answers, GiftExchange: () => reply });
  vi.spyOn(RecodeData, 'sendRecodeById').mockReturnValue();
});
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
  vi.restoreAllMocks();
});

/**
 * The callback sets showIndex in time for the shop's onLoad, which picks the tab. The final take
 * discards the requests made by opening, so that sent reports only what later taps cause.
 */
function open(tab = 0): void {
  Mgr.showWin1('Win1GiftShop', (_window, shop) => {
    shop.showIndex = tab;
  });
  clock.play(0.8);
  server.take();
}
function tap(text: string): void {
  tapText(text, clock);
  clock.play(0.6);
}
const sent = () =>
  server
    .take()
    .filter(([name]) => name === 'GiftExchange')
    .map(([, body]) => body);
const seen = () => textsOf(Mgr.getWin1());

// The player has VIP level 3. Levels [0, 5, 0] close tab 1, so the shop falls back to tab 0, and
// [5, 5, 0] leaves only tab 2. Neither records a point: tab 0 is opened without one, and the point
// of tab 2 is 0. With [9, 9, 9] no tab is open.
test.each([
  [0, [0, 0, 0], 'game_1394', undefined],
  [1, [0, 0, 0], 'tip_244', 32],
  [1, [0, 5, 0], 'game_1394', undefined],
  [0, [5, 5, 0], 'tip_251', undefined],
  [0, [9, 9, 9], 'tip_25', undefined],
])('when tab %i is asked for and the tabs need the VIP levels %j, the shop opens with the hint %s', (tab, giftSwitchfenye, hint, point) => {
  UserConfigData.SpreaderConfig = { giftSwitchfenye };
  open(tab);
  expect(seen()).toContain(hint);
  expect(vi.mocked(RecodeData.sendRecodeById).mock.calls[0]?.[0]).toBe(point);
});

test('a gift has the name of its item, whatever text the server sends with it', () => {
  const [lock] = answers.GiftInfo?.({} as never)?.Info ?? [];
  server.answers.GiftInfo = () => ({ Info: [{ ...lock, Desc: 'ten locks' }] });
  open();
  expect(seen()).toContain('CfgItem1417 x10');
});

test('only gifts that the player can afford have active buttons', () => {
  open();
  const buttons = Mgr.getWin1()
    ?.getComponentsInChildren(Button)
    .filter(({ node }) => textsOf(node)[0] === 'tip_253');
  expect(buttons?.map(({ looksOff }) => !looksOff)).toEqual([true, true, true, false, false]);
});

test('an exchange sets the balances that are left, and adds what it has brought once', () => {
  open();
  reply = { ...reply, Prop: { ID: 1, Counts: 10 } };
  // The last gift in the list.
  tap('tip_253');
  // The starting balances don't cover this gift, so canRedeem refuses before a request is made.
  expect(sent()).toEqual([]);
  PlayerRecord.setFishScore(50_000);
  PlayerRecord.setScore(600_000);
  tap('tip_253');
  expect(sent()).toEqual([{ ID: 5, Type: 1 }]);
  // Gold and pearls are taken from the reply as they are. Its 200 diamonds don't include the 10
  // that the exchange brought, so 210 is right.
  expect([PlayerRecord.Score(), PlayerRecord.FishScore(), PlayerRecord.Diamond()]).toEqual([8000, 350, 210]);
  expect(seen()).toContain('350');
  // The answer may arrive when the shop is closed.
  Mgr.closeWin1();
  reply = { ...reply, Prop: { ID: 10001, Counts: 3 } };
  server.push('GiftExchange', reply);
  // A handler that ran twice for one answer would make this 6.
  expect(BagData.getItemCnt(10001)).toBe(3);
});

test('a gift for coupons costs nothing else, whatever prices the server sends with it', () => {
  const [lock] = answers.GiftInfo?.({} as never)?.Info ?? [];
  // The player has 500 pearls and 9,000 gold, so either extra price would block the exchange if it
  // counted. The 620 coupons cover the 100 that do.
  server.answers.GiftInfo = () => ({ Lottery: 620, Info: [{ ...lock, PageType: 1, Lottery: 100, Integral: 9000, Gold: 1e6 }] });
  open(1);
  tap('100');
  expect(sent()).toEqual([{ ID: 1, Type: 1 }]);
});

test('goods are ordered with a form, and those that are sold out cost tokens, too', () => {
  open();
  tap('tip_248');
  tap('400');
  expect(textsOf(Mgr.getWin2())).toContain('gift_mug');
  Mgr.closeWin2();
  clock.play(0.6);
  // Enough coupons alone don't open the form for sold-out goods. The 90 tokens from the setup just
  // cover a price of 90, since only a smaller balance is refused.
  PlayerRecord.setLottery(900);
  tap('900');
  expect(Mgr.getWin2()).toBeNull();
  tap('90');
  tap('game_1357');
  expect(textsOf(Mgr.getWin2())).toContain('gift_plush');
});
