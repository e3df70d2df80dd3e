import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Component } from '#engine/Component';
import { Texture } from '#engine/draw/Texture';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import LoadingTips from '../../../resources/Toast/LoadingTips';
import { arrival, useContent } from '../testing/content';
import { type Layer, SceneBase } from './SceneBase';

/** Its end opens the same again in its place. */
class Stubborn extends Component {
  override onDisable(): void {
    scene.showWin(3, 'stubborn');
  }
}

const plain: Prefab = { instantiate: () => new Node() };
const stubborn: Prefab = {
  instantiate() {
    const node = new Node();
    node.addComponent(Stubborn);
    return node;
  },
};
const broken: Prefab = {
  instantiate() {
    throw new Error('broken');
  },
};
const known = {
  'Win1/broken': broken,
  'Win1/a': plain,
  'Win2/b': plain,
  'Win3/c': plain,
  'Win3/stubborn': stubborn,
  'Win4/d': plain,
  'Win1/Win1Loading': plain,
  'Toast/LoadingTips': LoadingTips,
};

let clock: ManualClock;
let scene: SceneBase;
let errors: unknown[];
let reporter: ReturnType<typeof reportErrorsTo>;
let tests = 0;
/** A window whose prefab comes when the test says so. */
let late: string;
let come: (prefab: Prefab) => void;
let fail: (error: Error) => void;

beforeEach(async () => {
  clock = ManualClock.install();
  errors = [];
  reporter = reportErrorsTo((error) => errors.push(error));
  // What was loaded once is there for ever, so every test has its own late one.
  late = `late${++tests}`;
  const coming = new Promise<Prefab>((resolve, reject) => {
    come = resolve;
    fail = reject;
  });
  useContent({ prefabs: { ...known, ...Object.fromEntries([1, 2, 3, 4].map((layer) => [`Win${layer}/${late}`, coming])) } });
  await Promise.all(Object.keys(known).map((path) => assets.request('prefab', path)));
  scene = enter('scene');
});
afterEach(() => {
  reportErrorsTo(reporter);
  stage.scene?.destroy();
});

function enter(name: string): SceneBase {
  const canvas = new Node();
  const base = canvas.addComponent(SceneBase);
  stage.show(name, canvas);
  return base;
}

function fill(): void {
  scene.showWin(1, 'a');
  scene.showWin(2, 'b');
  scene.showWin(3, 'c');
  scene.showWin(4, 'd');
}

const layers: readonly Layer[] = [1, 2, 3, 4];
const shown = () => layers.map((layer) => scene.getWin(layer)?.name ?? null);
const mask = () => scene.node.children.find((child) => child.zIndex === 53);

test.each<[Layer, (string | null)[], (string | null)[]]>([
  [1, ['x', null, null, null], ['x', null, null, null]],
  [2, ['a', 'x', null, null], ['a', 'x', null, null]],
  [3, ['a', 'b', 'x', null], ['a', 'b', 'x', null]],
  [4, ['a', 'b', 'c', 'x'], ['a', 'b', 'c', 'x']],
])('a new window on layer %i leaves %j', (layer, windows, names) => {
  fill();
  scene.showWin(layer, 'a', (window) => (window.name = 'x'), { folder: 'Win1/' });
  expect(shown()).toEqual(windows);
  expect(scene.getWinName()).toEqual(names.map((name) => (name === 'x' ? 'a' : name)));
});

test('closing a layer destroys its window alone, and forgets the names above it', () => {
  fill();
  scene.closeCurWin('b');
  expect([shown(), scene.getWinName()]).toEqual([
    ['a', null, 'c', 'd'],
    ['a', null, null, null],
  ]);
  scene.closeCurWin('c');
  expect([shown(), scene.getWinName()]).toEqual([
    [null, null, 'c', 'd'],
    [null, null, null, null],
  ]);
});

test('what a closed window looked like fades, and leaves nothing behind', () => {
  fill();
  const look = new Texture(null, 1334, 750);
  const dispose = vi.spyOn(look, 'dispose');
  const portray = vi.spyOn(Texture, 'portray').mockReturnValue(look);
  const before = scene.node.children.length;
  scene.closeWin(3);
  const after = [scene.node.children.length];
  clock.play(0.5);
  after.push(scene.node.children.length);
  expect([after, dispose.mock.calls.length]).toEqual([[before, before - 1], 1]);
  portray.mockRestore();
});

test('the opener gets the window before it is anywhere', () => {
  let parent: Node | null | undefined;
  let depth = 0;
  scene.showWin(2, 'b', (window) => {
    parent = window.parent;
    depth = window.zIndex;
  });
  expect([parent, depth, scene.getWin(2)?.parent, scene.getWin(2)?.zIndex]).toEqual([null, 0, scene.node, 51]);
});

test.each([
  [0.9, 255, false],
  [1.2, 0, true],
])('a window that comes after %d seconds has the opacity %i at first', async (seconds, opacity, masked) => {
  scene.showWin(1, late);
  clock.play(seconds);
  come(plain);
  await arrival();
  expect([scene.getWin(1)?.opacity, mask() !== undefined]).toEqual([opacity, masked]);
  clock.play(0.27);
  expect([scene.getWin(1)?.opacity, mask()]).toEqual([255, undefined]);
});

test('a window that can not be loaded gives the screen back and changes nothing', async () => {
  fill();
  let ends = 0;
  scene.showWin(1, late, undefined, { gone: () => ends++ });
  expect(mask()).toBeDefined();
  fail(new Error('no prefab'));
  await arrival();
  expect([shown(), mask(), errors.length]).toEqual([['a', 'b', 'c', 'd'], undefined, 1]);
  clock.play(0.1);
  expect(ends).toBe(1);
});

test('a mask that nobody takes away leaves after ten seconds', () => {
  scene.showLoading(false);
  const first = mask();
  scene.showLoading();
  expect(mask()).toBe(first);
  clock.play(9.9);
  expect(first?.isValid).toBe(true);
  clock.play(0.2);
  expect([mask(), scene.isLoading]).toEqual([undefined, false]);
  scene.showLoading();
  expect(mask()).toBeDefined();
});

test('a window that can not be made closes none', () => {
  fill();
  const ended: string[] = [];
  scene.showWin(1, 'broken', undefined, { gone: (end) => ended.push(end) });
  clock.play(0.1);
  expect([shown(), mask(), ended, errors.length]).toEqual([['a', 'b', 'c', 'd'], undefined, ['missing'], 1]);
});

test('a window that comes after its scene has gone is dropped', async () => {
  let made = 0;
  let ends = 0;
  scene.showWin(1, late, () => made++, { gone: () => ends++ });
  scene = enter('next');
  come(plain);
  await arrival();
  clock.play(0.1);
  expect([made, ends, shown(), mask()]).toEqual([0, 1, [null, null, null, null], undefined]);
});

test('no full window closes the loading window, but a dialog may lie on it', async () => {
  scene.showWin(1, late);
  scene.showWin(1, 'Win1Loading');
  expect(scene.isLeaving).toBe(true);
  come(plain);
  await arrival();
  scene.showWin(1, 'a');
  scene.showWin(4, 'd');
  expect([shown(), mask()]).toEqual([['Win1Loading', null, null, 'd'], undefined]);
  scene.closeWin(1);
  scene.showWin(1, 'a');
  expect([scene.isLeaving, shown()]).toEqual([false, ['a', null, null, null]]);
});

test('what the end of a window opens is neither lost nor left behind', () => {
  scene.showWin(3, 'stubborn');
  scene.closeWin(3);
  expect(shown()).toEqual([null, null, 'stubborn', null]);
  scene.showWin(3, 'c');
  expect([shown(), scene.node.children.length]).toEqual([[null, null, 'c', null], 1]);
});

test('the opener hears of the end once and only when all is settled, however the window went', () => {
  const ended: string[] = [];
  const open = (name: string) => scene.showWin(3, 'c', undefined, { gone: () => ended.push(name) });
  open('replaced');
  open('closed');
  scene.closeWin(3);
  open('destroyed');
  scene.getWin(3)?.destroy();
  open('left');
  expect(ended).toEqual([]);
  clock.play(0.1);
  expect(ended).toEqual(['replaced', 'closed', 'destroyed']);
  enter('next');
  clock.play(0.1);
  expect(ended).toEqual(['replaced', 'closed', 'destroyed', 'left']);
});
