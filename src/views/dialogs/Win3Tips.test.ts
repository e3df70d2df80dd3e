/*
 * Opens tips through `Mgr` and checks which of the two bubbles is shown, what it says and where it
 * stands. `open` fills the tip with a text, an item or both, and plays half a second before it
 * returns the window. Only two keys have a translation here, so other texts come back unchanged
 * and can be compared with the rows of the tables.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { FuncCfg } from '#data/FuncCfg';
import { loadTables } from '#data/testing/content';
import { Button } from '#engine/controls/Button';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { i18nMgr } from '#i18n/i18nMgr';
import Prefab from '../../../resources/Win4/Win3Tips';
import { Win3Tips } from './Win3Tips';

// Most pictures don't exist here, and none is loaded.
const reporter = reportErrorsTo(() => {});
vi.spyOn(console, 'debug').mockImplementation(() => {});
let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win4/Win3Tips': Prefab });
  i18nMgr.setGameData({ game_1470: 'Tap the star', tip_350: 'Type:{a}' });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => stage.scene?.destroy());
afterAll(() => {
  i18nMgr.setGameData({});
  reportErrorsTo(reporter);
});

/**
 * Without `at` a tip appears at {600, 300}. An explicit null doesn't trigger that default, so it
 * opens the tip without a position, in the middle of the screen.
 */
function open(desc: string, itemid = 0, at: Point | null = { x: 600, y: 300 }): Win3Tips {
  if (at) Mgr.showWin3Tips(at, { desc, itemid });
  else Mgr.showWin4('Win3Tips', (node) => node.getComponent(Win3Tips)?.onShowTips({ desc, itemid }));
  clock.play(0.5);
  return Mgr.getWin4()?.getComponent(Win3Tips) as Win3Tips;
}
const isShown = ({ destipNode, itemNode }: Win3Tips) => [destipNode?.awake, itemNode?.awake];

test.each([
  ['game_1470', 'Tap the star'],
  ['Tap here', 'Tap here'],
])('%j is shown as %j', (desc, text) => {
  // An item is given as well, to show that a text takes precedence over the item's card.
  const tip = open(desc, 10001);
  expect([isShown(tip), tip.desRichText?.string]).toEqual([[true, false], text]);
});

test("without a text the item's card is shown, which is empty for an unknown item", () => {
  const tip = open('', 10001);
  const row = FuncCfg.getItemDataByID(10001);
  expect([isShown(tip), tip.nameLabel?.string, tip.desTxt?.string, tip.parentNode?.children[0]?.scale]).toEqual([
    [false, true],
    row?.Name,
    row?.Description,
    0.8,
  ]);
  // For an id without a row the tip stops before it adds a picture or fills a label, but the empty
  // card stays active.
  const unknown = open('', 77777);
  expect([isShown(unknown), unknown.nameLabel?.string, unknown.parentNode?.children]).toEqual([[false, true], '', []]);
});

// The last two points are too close to an edge for a centred bubble. At x = 20 the bubble moves
// right by half its width minus 8, so its left edge is at 12, the margin. At 40 below the top
// there is no space above the point, so the bubble is flipped below it.
test.each<[at: Point | null, x: number, y: number]>([
  [null, stage.width / 2, stage.height / 2],
  [{ x: 600, y: 300 }, 600, 300],
  [{ x: stage.width - 30, y: 300 }, stage.width - 30, 300],
  [{ x: 20, y: stage.height - 40 }, 20, stage.height - 40],
])('for a tip at %j, the arrow is at that point and the bubble is inside the screen', (at, x, y) => {
  const tip = open('', 10001, at);
  expect(tip.node.worldPosition).toEqual({ x, y });
  const card = tip.itemNode as Node;
  // The card's origin is the middle of its lower edge, so these are its lower left and upper right
  // corners.
  const [low, high] = [
    card.convertToWorldSpace({ x: -card.width / 2, y: 0 }),
    card.convertToWorldSpace({ x: card.width / 2, y: card.height }),
  ];
  expect([low.x >= 0, low.y >= 0, high.x <= stage.width, high.y <= stage.height]).toEqual([true, true, true, true]);
});

test('a tap anywhere closes the tip', () => {
  // The button that closes the tip covers the whole stage, so a tap in the corner, far from the
  // bubble, reaches it too.
  const area = open('Tap here').node.getComponentInChildren(Button);
  expect([area?.node.width, area?.node.height]).toEqual([stage.width, stage.height]);
  const finger = new Finger(clock);
  finger.down({ x: 10, y: 10 });
  finger.up();
  expect(Mgr.getWin4()).toBeNull();
});
