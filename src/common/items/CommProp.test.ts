/*
 * Drives a `CommProp` cell through `setData` and reads back what its nodes show. The tables and
 * the tip window are loaded once, while every test gets a new cell in a new scene, because a cell
 * remembers the item it shows. A manual clock stands in for real time, so taps and the window they
 * open play out inside the test.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import { loadTables } from '#data/testing/content';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { Label } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import { ManualClock } from '#engine/time/ManualClock';
import Win3Tips from '../../../resources/Win4/Win3Tips';
import { Mgr } from '../Mgr';
import { enterScene, loadWindows } from '../testing/scene';
import { CommProp } from './CommProp';

// The test has only some of the pictures, and none of its checks needs them: ignore the errors.
const reporter = reportErrorsTo(() => {});
vi.spyOn(console, 'debug').mockImplementation(() => {});
let clock: ManualClock;
let cell: CommProp;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win4/Win3Tips': Win3Tips });
  CannonData.init();
});
beforeEach(() => {
  clock = ManualClock.install();
  const node = new Node('cell');
  node.setSize(100, 100);
  cell = node.addComponent(CommProp);
  const [propNd, effNd, count, mark] = ['item', 'effect', 'count', 'mark'].map((name) => new Node(name)) as [Node, Node, Node, Node];
  for (const child of [propNd, effNd, count, mark]) node.addChild(child);
  // The cell finds its parts through these fields, not by the names of the nodes, and skips a part
  // whose field is null.
  Object.assign(cell, { propNd, effNd, label: count.addComponent(Label), mark: mark.addComponent(Sprite) });
  enterScene().node.addChild(node);
});
afterAll(() => {
  stage.scene?.destroy();
  // `reportErrorsTo` returned the reporter that it replaced, which goes back in here.
  reportErrorsTo(reporter);
});

// A text passes unchanged, and a missing number empties the label. The number 12345 is still
// written in full.
test.each([
  ['1个', '1个'],
  [9999, '9999'],
  [12345, '12345'],
  ['12345', '12345'],
  [undefined, ''],
])('the number %j is shown as %j', (num, text) => {
  cell.setData({ id: 0, num });
  expect(cell.label?.string).toBe(text);
});

test('setting the same item again changes only its number, and another item replaces everything', () => {
  const frames = ['new', 'hot'].map((name) => ({ name, fullWidth: 1, fullHeight: 1 }) as SpriteFrame);
  // Marks count from 1: `markt: 2` picks 'hot', and 0 finds no frame, which hides the mark's node.
  cell.markSfm = frames;
  const look = () => [
    cell.propNd?.children.length,
    cell.effNd?.children.length,
    cell.mark?.node.active && cell.mark.frame?.name,
    cell.label?.string,
  ];
  cell.setData({ id: 10003, num: 1, effId: 3, markt: 2 });
  expect(look()).toEqual([1, 2, 'hot', '1']);
  // The id is the same, so `setData` returns once the number is written: the effect, the mark and
  // `clickable` are ignored. The null after it changes nothing at all.
  cell.setData({ id: 10003, num: 2, effId: 0, markt: 0 }, true);
  cell.setData(null);
  expect(look()).toEqual([1, 2, 'hot', '2']);
  // A new id clears the old children first. Effect 1 is the sparkle alone, hence one child where
  // effect 3 had two.
  cell.setData({ id: 10001, num: 3, effId: 1 });
  expect(look()).toEqual([1, 1, false, '3']);
});

test('a tap on a clickable cell explains the item that it shows now', () => {
  const explained = () => {
    new Finger(clock).tap(cell.node);
    clock.play(0.5);
    const text = Mgr.getWin4()?.getComponentInChildren(RichText)?.string;
    // Closed before the next tap, or a tap that opens nothing would read the previous text.
    Mgr.closeWin4();
    return text;
  };
  cell.setData({ id: 10003 });
  expect(explained()).toBeUndefined();
  // The id must differ from the one shown, or `setData` would return before it makes the cell
  // clickable.
  cell.setData({ id: 10001 }, true);
  expect(explained()).toBe(FuncCfg.getItemDataByID(10001)?.Description);
  cell.setData({ id: 10202 }, true);
  expect(explained()).toBe(CannonData.getCfg(10202)?.ItemDesc);
});
