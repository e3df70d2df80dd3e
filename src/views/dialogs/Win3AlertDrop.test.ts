/*
 * Opens pages of awards through `Mgr` and checks the cells in them: their lines, texts, marks and
 * frames, and what the player wears afterwards. `open` plays one second before it returns the
 * window, so about two seconds of the window's own timer are left. A test that opens a second page
 * plays three more seconds first, because the queue holds a page back until the one before it has
 * closed. Translated texts are compared by their keys.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type AwardOptions, credit } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { loadTables } from '#data/testing/content';
import { Button } from '#engine/controls/Button';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import type { AwardItem } from '#rules/AwardItem';
import { Win3AlertDrop } from './Win3AlertDrop';

// Most pictures don't exist here, and none is loaded.
const reporter = reportErrorsTo(() => {});
vi.spyOn(console, 'debug').mockImplementation(() => {});
let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});
beforeEach(() => {
  clock = ManualClock.install();
  CannonData.init();
  enterScene();
});
// Five seconds outlast the window's timer of three, so a page that a test leaves open closes
// before its scene is destroyed.
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
});

afterAll(() => {
  reportErrorsTo(reporter);
});

function open(items: AwardItem[], options?: AwardOptions): Win3AlertDrop {
  Mgr.showWin3AlertDrop(items, options, false);
  clock.play(1);
  return Mgr.getWin3()?.getComponent(Win3AlertDrop) as Win3AlertDrop;
}

const cells = (window: Win3AlertDrop) => window.parentNode?.children.filter((cell) => cell.active) ?? [];
const some = (count: number) => Array.from({ length: count }, (_, i) => ({ ID: 10016 + i, Counts: 1 }));

// Up to six awards stay in one line. Seven are split into ceil(7 / 2) = 4 columns, so the second
// line has three cells, which must stand in the same columns as the first.
test.each([
  [6, 1, 6],
  [7, 2, 4],
  [12, 2, 6],
])('%i awards are shown in %i lines with up to %i each', (count, lines, columns) => {
  const places = cells(open(some(count))).map(({ x, y }) => ({ x, y }));
  expect([new Set(places.map(({ y }) => y)).size, new Set(places.map(({ x }) => x)).size]).toEqual([lines, columns]);
  // An item's width of 150 and the gap of 60. The positions are those inside `parentNode`, so its
  // scale doesn't change them.
  expect((places[1]?.x ?? 0) - (places[0]?.x ?? 0)).toBe(210);
});

test('points that are only counted are not shown', () => {
  const window = open([100, 101, 102, 10016].map((ID) => ({ ID, Counts: 1 })));
  expect(cells(window)).toHaveLength(1);
  clock.play(3);
  expect(cells(open([{ ID: 100, Counts: 1 }]))).toEqual([]);
});

const day = 86400;
// A count of 0 makes the window look for the item's title first, then for a time, and then show
// the count itself. `ShowExpire` wins over `Expire`: with two days and 5 the text is that for
// days, with 5 alone it is another.
test.each<[award: AwardItem, label: string, text: string]>([
  [{ ID: 0, Counts: 99999 }, 'numLabel', '99999'],
  [{ ID: 0, Counts: 150000 }, 'numLabel', '150K'],
  [{ ID: 10158, Counts: 0 }, 'desLabel', 'CfgItem1010'],
  [{ ID: 10203, Counts: 0, ShowExpire: 2 * day }, 'desLabel', 'common_18'],
  [{ ID: 77777, Counts: 0 }, 'numLabel', '0'],
  [{ ID: 10301, Counts: 1, ShowExpire: 2 * day, Expire: 5 }, 'desLabel', 'common_18'],
  [{ ID: 10301, Counts: 1, Expire: 5 }, 'desLabel', 'common_19'],
])('the award %j is described in %s with the text %s', (award, label, text) => {
  const [cell] = cells(open([award]));
  // Keeps the labels that have a text, so the test also fails if both are filled. '0' counts as a
  // text.
  const shown = ['numLabel', 'desLabel'].filter((name) => cell?.getChildByName(name)?.getComponent(Label)?.string);
  expect([shown, textsOf(cell ?? null)]).toEqual([[label], [text]]);
});

test.each([
  ['the moment at which it expires', 1_800_000_000],
  ['how many seconds it lasts', 0],
])('a new cannon can be used, and its page shows for how long, if the server sends %s', (_form, now) => {
  clock = ManualClock.install(1_800_000_000_000);
  // Two days from now are either the moment 1_800_172_800 or the duration 172_800. Both must give
  // the same text.
  const award = { ID: 10202, Counts: 1, Expire: now + 2 * day };
  // The cannon has to be credited before the page opens, because the page puts on only what the
  // player has.
  credit([award]);
  const [cell] = cells(open([award]));
  expect([textsOf(cell ?? null), CannonData.getPaoId()]).toEqual([['common_18'], 10202]);
});

test('awards that the VIP level has doubled have a mark, and pictures that have a frame get no second one', () => {
  const [coin, framed] = cells(
    open(
      [
        { ID: 0, Counts: 1 },
        { ID: 10801, Counts: 1 },
      ],
      { isDoubleVip: true },
    ),
  );
  const look = [coin, framed].map((cell) => [
    cell?.getChildByName('vipDouble')?.active,
    cell?.getChildByName('bg')?.getComponent(Sprite) !== null,
  ]);
  expect(look).toEqual([
    [true, true],
    [true, false],
  ]);
  clock.play(3);
  expect(cells(open(some(1)))[0]?.getChildByName('vipDouble')?.active).toBe(false);
});

test("a new cannon or wing is put on at once, but not one that the player doesn't have yet", () => {
  BagData.addItemCnt(10202, 1);
  BagData.addItemCnt(10304, 1);
  open([
    { ID: 10202, Counts: 1 },
    { ID: 10304, Counts: 1 },
  ]);
  expect([CannonData.getPaoId(), CannonData.getWingId()]).toEqual([10202, 10304]);
  clock.play(3);
  // These awards are shown without being credited, so the cannon and the wing from the first page
  // must stay.
  open([
    { ID: 10203, Counts: 1 },
    { ID: 10305, Counts: 1 },
    { ID: 10301, Counts: 1 },
  ]);
  expect([CannonData.getPaoId(), CannonData.getWingId()]).toEqual([10202, 10304]);
});

test('the window closes at once when the player claims, and by itself after a while', () => {
  let closed = 0;
  const window = open(some(1), { closeCallBack: () => closed++ });
  new Finger(clock).tap(window.node.getComponentInChildren(Button)?.node as Node);
  expect(window.node.isValid).toBe(false);
  // This goes past the window's timer too, so a count of 1 shows that the tap and the timer don't
  // both report a close.
  clock.play(5);
  expect(closed).toBe(1);
  open(some(1));
  // With the second from `open` this makes 2.9 of the 3 seconds. The next step leads to 3.2.
  clock.play(1.9);
  expect(Mgr.getWin3()).not.toBeNull();
  clock.play(0.3);
  expect(Mgr.getWin3()).toBeNull();
});
