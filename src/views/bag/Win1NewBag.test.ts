/*
 * Drives the bag's windows the way a player would, by tapping texts, and checks the messages sent,
 * the stored data and the texts on screen. Tables and windows are loaded once, while the clock,
 * the player record, the scene and the server are set up anew for each test. Nothing moves by
 * itself: the helpers play the manual clock after each step, so a test that taps or opens
 * something in another way has to do that too.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { ItemId } from '#rules/ItemId';
import BagItems, { sample } from '../../../resources/Win1/Bag/BagItems';
import BagWear from '../../../resources/Win1/Bag/BagWear';
import Win1NewBag from '../../../resources/Win1/Win1NewBag';
import Win2Give from '../../../resources/Win2/Win2Give';
import Win2NewBagItem from '../../../resources/Win2/Win2NewBagItem';
import Win2ShenDengBuy from '../../../resources/Win2/Win2ShenDengBuy';
import { actionOf } from './itemActions';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1NewBag': Win1NewBag,
    'Win1/Bag/BagItems': BagItems,
    'Win1/Bag/BagWear': BagWear,
    'Win2/Win2Give': Win2Give,
    'Win2/Win2NewBagItem': Win2NewBagItem,
    'Win2/Win2ShenDengBuy': Win2ShenDengBuy,
  });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ UserID: 7, Score: 0, Cannon: 100, VipLevel: 3, PropInfo: [], CrabProp: [] });
  enterScene();
  // These answers decide what the tests expect: a sale leaves none of the item and pays 100 for
  // each one sold, and a cannon change is confirmed with the same number that was asked for.
  server = playServer({
    BackPackResp: () => ({}),
    SellProp: ({ ID, SellCounts = 0 }) => ({ ID, Counts: 0, SellScore: SellCounts * 100 }),
    ChangeCannonReq: ({ CannonID }) => ({ CannonID }),
  });
  sample();
});
// Timed work that a test has started gets five seconds to finish before its scene goes.
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
});

function open(): Node {
  Mgr.showWin1('Win1NewBag');
  clock.play(0.6);
  return Mgr.getWin1() as Node;
}
function tap(text: string): void {
  tapText(text, clock);
  clock.play(0.6);
}
/**
 * Takes the messages sent since the last call, each flattened to its name and the values of its
 * body, as in ['SellProp', 10016, count]. The values follow the order of the body's keys. Tests
 * also call it just to drop earlier messages.
 */
const sent = () => server.take().map(([name, body]) => [name, ...Object.values(body)]);

// Where several rules hold, the last one in the list of rules wins. So item 10016 is given away at
// level 0, but sold at level 1, where its sell rule holds as well.
test.each([
  [10000, 3, null],
  [10016, 0, 'give'],
  [10016, 1, 'sell'],
  [10022, 0, 'buy'],
  [10004, 0, 'challenge'],
  [10529, 0, 'use'],
  [20000, 0, 'open'],
])('item %i offers a player of VIP level %i: %s', (id, VipLevel, action) => {
  PlayerRecord.setVipLevel(VipLevel);
  UserConfigData.setTotalController({ IPConfig: [''] });
  const row = ConfigTables.find('CfgItem').find(({ ID }) => ID === id);
  // A missing row yields undefined, which isn't null, so the first case can't pass just because
  // the item is absent.
  expect(row && actionOf(row)).toBe(action);
});

test('a player who buys lamps with the last diamonds has none left', () => {
  PlayerRecord.setDiamond(1000);
  // The answer holds only the goods and no balance, so the client has to take off the diamonds
  // itself.
  server.answers.BuyPropReq = ({ ID, Counts }) => ({ Info: { Info: [{ ID, Counts }] } });
  Mgr.showWin2('Win2ShenDengBuy', (_window, heap) => heap.init(ItemId.Lamp));
  clock.play(0.6);
  tap('1K');
  expect([PlayerRecord.Diamond(), Mgr.getWin2()]).toEqual([0, null]);
});

test('selling an item sells all of it and pays its gold', () => {
  const texts = textsOf(open());
  expect(texts).toContain('tip_284: 1');
  expect(texts).not.toContain('CfgItem1455');
  sent();
  // Has to be read before the sale, because the answer sets the count to 0.
  const count = BagData.getItemCnt(10016);
  tap('4163');
  tap('tip_526');
  expect(sent()).toEqual([['SellProp', 10016, count]]);
  expect([BagData.getItemCnt(10016), PlayerRecord.Score()]).toEqual([0, count * 100]);
  expect(textsOf(Mgr.getWin1())).toContain('tip_284: 0');
});

// With three horns the valid numbers are 1 to 3. So 0 and 4 fall just outside and are refused,
// while 3 is the upper limit and leads to the question that confirms the gift.
test.each([
  ['0', 'tip_496'],
  ['3', 'tip_497'],
  ['4', 'tip_496'],
])('a player who has three horns and gives %s reads %s', (count, text) => {
  BagData.setItemCnt(ItemId.Horn, 3);
  Mgr.showWin2('Win2Give', (_window, script) => script.init(ItemId.Horn));
  clock.play(0.6);
  // The first box takes the recipient and the second the number. This recipient is above the
  // lowest id and isn't the player's own id 7, so only the number can be at fault.
  for (const [i, box] of (Mgr.getWin2()?.getComponentsInChildren(EditBox) ?? []).entries()) box.string = ['10000002', count][i] ?? '';
  tap('common_6');
  expect(textsOf(stage.scene).join()).toContain(text);
});

test('a new cannon keeps the wings that are worn, and then comes first in the list', async () => {
  open();
  tap('game_849');
  // Texts come in the order of the list, so the first cannon name found belongs to the first card.
  const first = () => textsOf(Mgr.getWin1()).find((text) => /^CfgCannonAndWing10/.test(text));
  expect(first()).toBe(CannonData.getCannonCfg(10207)?.Name);
  sent();
  // The last cannon in sight is the plain one.
  tap('tip_455');
  expect(textsOf(Mgr.getWin2())).toContain(CannonData.getCannonCfg(0)?.Desc);
  tap('tip_388');
  // One number holds both the cannon and the wing. The plain cannon has id 0, and the wing that is
  // worn is packed with it.
  expect(sent()).toEqual([['ChangeCannonReq', 10305]]);
  // The window stores the cannon and closes only after the awaited answer, so the answer must
  // arrive before the clock plays on.
  await arrival();
  clock.play(0.5);
  expect([Mgr.getWin2(), CannonData.getPaoId(), first()]).toEqual([null, 0, CannonData.getCannonCfg(0)?.Name]);
});
