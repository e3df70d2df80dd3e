/*
 * Checks that nodes made for items, cannons and wings show the right pictures and skeletons, react
 * to taps and stand at the right height. The content is registered once for all tests, while each
 * test gets a new manual clock and a new canvas. Assets arrive asynchronously, so a test has to
 * wait before it looks at what a node shows.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { CannonData } from '#data/CannonData';
import { loadTables } from '#data/testing/content';
import { Skeleton } from '#engine/animation/Skeleton';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import type { CannonRow } from '#rules/Tables';
import { ModuleSpineAni } from '../animations/ModuleSpineAni';
import { arrival, useContent } from '../testing/content';
import { Res } from './Res';

vi.spyOn(console, 'debug').mockImplementation(() => {});
const cannon = 10202;
const wings = 10304;
/**
 * It is shown with the skeleton `res/ani/pao/v0shuang` instead of one from its own row, so the
 * content below needs that path too.
 */
const secondBarrel = 10211;
const once = (duration: number) => ({ duration });
/**
 * One entry per plate: `setScore` starts it with the text, and `setFishName` adds the key to the
 * latest entry.
 */
const plates: unknown[][] = [];
/** Stands in for the prefab of the plate that shows a win. */
const plate = {
  instantiate: () => {
    const node = new Node();
    vi.spyOn(node, 'getComponent').mockReturnValue({
      setScore: (text: string) => plates.push([text]),
      setFishName: (key: string) => plates.at(-1)?.push(key),
    } as never);
    return node;
  },
};
let clock: ManualClock;
let canvas: Node;

beforeAll(async () => {
  await loadTables();
  CannonData.init();
  // The paths come from the cannons' rows, so the tables must be loaded and `CannonData`
  // initialised by now.
  const paths = [...[cannon, wings].map((id) => CannonData.getCfg(id)?.AniPath ?? ''), 'res/ani/pao/v0shuang'];
  useContent({
    atlases: { 'res/img/item': ['item_10000', 'item_10003'], 'res/ui/zidan': ['v_zidan10202'] },
    skeletons: Object.fromEntries(paths.map((path) => [path, { animations: { stand: once(1), standby: once(1), animation: once(0.5) } }])),
    prefabs: { 'Prefabs/ZhuanPan': plate },
  });
});
beforeEach(() => {
  clock = ManualClock.install();
  canvas = new Node();
  stage.show('test', canvas);
});
afterAll(() => stage.scene?.destroy());

/** The pictures and skeletons below a node, once they have loaded. */
async function shown(node: Node): Promise<[pictures: (string | undefined)[], skeletons: number]> {
  await arrival();
  const pictures = node.getComponentsInChildren(Sprite).map((sprite) => sprite.frame?.name);
  return [pictures, node.getComponentsInChildren(Skeleton).filter(({ data }) => data).length];
}

test('a node can show different items one after another: pictures, cannons and wings', async () => {
  const node = new Node();
  canvas.addChild(node);
  const looks = [];
  // 10502 has no picture in the content and gets `item_10000`. Wings have two skeletons, one for
  // each side. The last 10003 finds a preview without a sprite as first child, so the preview is
  // destroyed and a new picture made.
  for (const id of [10003, 10502, cannon, wings, secondBarrel, 10003]) {
    Res.imgItemEx(node, id);
    looks.push(await shown(node));
  }
  expect(looks).toEqual([
    [['item_10003'], 0],
    [['item_10000'], 0],
    [[], 1],
    [[], 2],
    [[], 1],
    [['item_10003'], 0],
  ]);
});

test("a tap on an item calls the callback with the item's number", () => {
  const tapped: unknown[] = [];
  const item = Res.imgItemTips(10003, (node, id) => tapped.push(node, id));
  canvas.addChild(item);
  new Finger(clock).tap(item);
  expect(tapped).toEqual([item, 10003]);
});

// The result is the cannon's own height plus the shift: 10201 has 15, and 15 - 40 = -25. 90001 has
// no height of its own, which counts as 0.
test.each([
  [10201, -40, -25],
  [90012, 0, -28],
  [10235, 0, -50],
  [90001, 0, 0],
])('the preview of cannon %i, moved by %i, stands at %i', (id, dy, y) => {
  expect(Res.getPaoPos(id, dy)).toEqual({ x: 0, y });
});

test("the cannon in a shop's window shows a win after eight shots, and then after every seven", async () => {
  const shots = vi.spyOn(ModuleSpineAni.prototype, 'playStand');
  const node = Res.crtActivityCannon(CannonData.getCfg(cannon) as CannonRow);
  canvas.addChild(node);
  await arrival();
  const fired: number[] = [];
  // 250 steps of 0.1 seconds make 25 seconds, enough for three wins. The number of shots isn't
  // reset after a win, so 8, 15 and 22 are seven apart.
  for (let i = 0; i < 250; i++) {
    const before = plates.length;
    clock.play(0.1);
    await arrival();
    if (plates.length > before) fired.push(shots.mock.calls.length);
  }
  expect([fired, plates[0]]).toEqual([
    [8, 15, 22],
    ['1000000', 'art_61'],
  ]);
});
