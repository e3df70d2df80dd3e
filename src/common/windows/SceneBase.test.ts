/*
 * Drives `SceneBase` with a clock that is moved by hand and prefabs that are made by code.
 * `beforeEach` loads all known prefabs first, so `showWin` finishes with them before it returns,
 * and tests can look at the result in the next line. Only the window named by `late` is still
 * loading: a test settles it with `come` or `fail`, and then awaits `arrival`. The helpers read
 * the shared `scene`, so a test that changes scenes must assign the result of `enter` to it if it
 * wants to look at the new one.
 */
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

/** A window that opens itself again when it closes. */
class Stubborn extends Component {
  /**
   * Runs while `closeWin` destroys the node. By then the layer is already forgotten, so the new
   * window can take its place.
   */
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
/** The name of a window whose prefab loads when the test calls `come`, or fails to load when it calls `fail`. */
let late: string;
let come: (prefab: Prefab) => void;
let fail: (error: Error) => void;

beforeEach(async () => {
  clock = ManualClock.install();
  errors = [];
  reporter = reportErrorsTo((error) => errors.push(error));
  // Prefabs that have loaded once stay loaded, so every test needs a late window with another name.
  late = `late${++tests}`;
  // The executor runs at once, so `come` and `fail` are set before any test begins.
  const coming = new Promise<Prefab>((resolve, reject) => {
    come = resolve;
    fail = reject;
  });
  // One promise stands for the late window in all four folders, so it can be opened on any layer.
  useContent({ prefabs: { ...known, ...Object.fromEntries([1, 2, 3, 4].map((layer) => [`Win${layer}/${late}`, coming])) } });
  // The mask's prefab has to be among these: `cover` shows nothing until it has loaded.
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

/**
 * Opens from the bottom to the top, because each window closes those above it. In the reverse
 * order only 'a' would be left.
 */
function fill(): void {
  scene.showWin(1, 'a');
  scene.showWin(2, 'b');
  scene.showWin(3, 'c');
  scene.showWin(4, 'd');
}

const layers: readonly Layer[] = [1, 2, 3, 4];
const shown = () => layers.map((layer) => scene.getWin(layer)?.name ?? null);
/**
 * The loading mask is recognised by its depth, that of `WIN5`, above the four layers.
 */
const mask = () => scene.node.children.find((child) => child.zIndex === 53);

// The folder is given so that the prefab 'Win1/a' can open on each layer. `prepare` renames the
// node to 'x', but `getWinName` keeps the name used for opening, so 'x' is turned back into 'a'
// for the second comparison.
test.each<[Layer, (string | null)[], (string | null)[]]>([
  [1, ['x', null, null, null], ['x', null, null, null]],
  [2, ['a', 'x', null, null], ['a', 'x', null, null]],
  [3, ['a', 'b', 'x', null], ['a', 'b', 'x', null]],
  [4, ['a', 'b', 'c', 'x'], ['a', 'b', 'c', 'x']],
])('after a new window has opened on layer %i, the open windows are %j', (layer, windows, names) => {
  fill();
  scene.showWin(layer, 'a', (window) => (window.name = 'x'), { folder: 'Win1/' });
  expect(shown()).toEqual(windows);
  expect(scene.getWinName()).toEqual(names.map((name) => (name === 'x' ? 'a' : name)));
});

test('closing a layer destroys only its own window, but forgets the names of the windows above it', () => {
  fill();
  scene.closeCurWin('b');
  expect([shown(), scene.getWinName()]).toEqual([
    ['a', null, 'c', 'd'],
    ['a', null, null, null],
  ]);
  // The name 'c' was forgotten together with 'b', so `closeCurWin` finds no layer for it and falls
  // back to layer 1: 'a' closes, and 'c' stays.
  scene.closeCurWin('c');
  expect([shown(), scene.getWinName()]).toEqual([
    [null, null, 'c', 'd'],
    [null, null, null, null],
  ]);
});

test('the picture of a closed window fades out, and is then removed', () => {
  fill();
  const look = new Texture(null, 1334, 750);
  const dispose = vi.spyOn(look, 'dispose');
  const portray = vi.spyOn(Texture, 'portray').mockReturnValue(look);
  const before = scene.node.children.length;
  scene.closeWin(3);
  // The number of children is unchanged at first, because the picture has taken the place of the
  // window. Half a second later it is one lower, and the texture has been disposed of once.
  const after = [scene.node.children.length];
  clock.play(0.5);
  after.push(scene.node.children.length);
  expect([after, dispose.mock.calls.length]).toEqual([[before, before - 1], 1]);
  portray.mockRestore();
});

// `parent` starts as undefined, so the expected null also proves that `prepare` was called.
test('`prepare` gets the window before it is added to the scene', () => {
  let parent: Node | null | undefined;
  let depth = 0;
  scene.showWin(2, 'b', (window) => {
    parent = window.parent;
    depth = window.zIndex;
  });
  expect([parent, depth, scene.getWin(2)?.parent, scene.getWin(2)?.zIndex]).toEqual([null, 0, scene.node, 51]);
});

// The limit is 1000 milliseconds. After 0.9 seconds the window is visible at once and the mask is
// gone; after 1.2 seconds it stays at opacity 0 under the mask for another 0.25 seconds, which the
// step of 0.27 covers.
test.each([
  [0.9, 255, false],
  [1.2, 0, true],
])('a window that takes %d seconds to load first has the opacity %i', async (seconds, opacity, masked) => {
  scene.showWin(1, late);
  clock.play(seconds);
  come(plain);
  await arrival();
  expect([scene.getWin(1)?.opacity, mask() !== undefined]).toEqual([opacity, masked]);
  clock.play(0.27);
  expect([scene.getWin(1)?.opacity, mask()]).toEqual([255, undefined]);
});

test("if a window can't be loaded, the mask disappears and the other windows stay", async () => {
  fill();
  let ends = 0;
  scene.showWin(1, late, undefined, { gone: () => ends++ });
  expect(mask()).toBeDefined();
  fail(new Error('no prefab'));
  await arrival();
  // Old windows are closed only once the new one has been created, so a failed load leaves all
  // four open.
  expect([shown(), mask(), errors.length]).toEqual([['a', 'b', 'c', 'd'], undefined, 1]);
  clock.play(0.1);
  expect(ends).toBe(1);
});

test('the mask disappears by itself after ten seconds', () => {
  scene.showLoading(false);
  const first = mask();
  // The second call returns early while a mask exists. It neither replaces the mask nor extends
  // its time: 9.9 + 0.2 seconds after the first call it is gone.
  scene.showLoading();
  expect(mask()).toBe(first);
  clock.play(9.9);
  expect(first?.isValid).toBe(true);
  clock.play(0.2);
  expect([mask(), scene.isLoading]).toEqual([undefined, false]);
  scene.showLoading();
  expect(mask()).toBeDefined();
});

// Here the prefab loads, but `instantiate` throws. `place` reports that and returns null before it
// closes anything, so the end is 'missing'.
test("if a window can't be created, the other windows stay", () => {
  fill();
  const ended: string[] = [];
  scene.showWin(1, 'broken', undefined, { gone: (end) => ended.push(end) });
  clock.play(0.1);
  expect([shown(), mask(), ended, errors.length]).toEqual([['a', 'b', 'c', 'd'], undefined, ['missing'], 1]);
});

test("a window isn't created if its scene has ended while it was loading", async () => {
  let made = 0;
  let ends = 0;
  scene.showWin(1, late, () => made++, { gone: () => ends++ });
  // From here on `shown` and `mask` look at the new scene, where the old request must leave no
  // trace.
  scene = enter('next');
  come(plain);
  await arrival();
  clock.play(0.1);
  expect([made, ends, shown(), mask()]).toEqual([0, 1, [null, null, null, null], undefined]);
});

test("a full window can't close the loading window, but a dialog can open above it", async () => {
  scene.showWin(1, late);
  scene.showWin(1, 'Win1Loading');
  expect(scene.isLeaving).toBe(true);
  // The late window was requested before the loading window, but `isLeaving` is checked when it
  // arrives, so it is turned away like 'a' after it. Layer 4 isn't affected by that check.
  come(plain);
  await arrival();
  scene.showWin(1, 'a');
  scene.showWin(4, 'd');
  expect([shown(), mask()]).toEqual([['Win1Loading', null, null, 'd'], undefined]);
  scene.closeWin(1);
  scene.showWin(1, 'a');
  expect([scene.isLeaving, shown()]).toEqual([false, ['a', null, null, null]]);
});

test('if a window opens another one when it closes, that one is shown, unless a new window has taken its place', () => {
  scene.showWin(3, 'stubborn');
  scene.closeWin(3);
  expect(shown()).toEqual([null, null, 'stubborn', null]);
  // While 'c' replaces the old window, layer 3 is marked as taken, so the window that `onDisable`
  // requests is refused. The single child is 'c': no second window and no mask is left over.
  scene.showWin(3, 'c');
  expect([shown(), scene.node.children.length]).toEqual([[null, null, 'c', null], 1]);
});

test('`gone` is called once, in the next step, no matter how the window was closed', () => {
  const ended: string[] = [];
  const open = (name: string) => scene.showWin(3, 'c', undefined, { gone: () => ended.push(name) });
  open('replaced');
  open('closed');
  scene.closeWin(3);
  open('destroyed');
  // Destroyed without `closeWin`, so the scene still holds the node until 'left' replaces it. Even
  // so, `gone` is called just once for it.
  scene.getWin(3)?.destroy();
  open('left');
  expect(ended).toEqual([]);
  clock.play(0.1);
  expect(ended).toEqual(['replaced', 'closed', 'destroyed']);
  enter('next');
  clock.play(0.1);
  expect(ended).toEqual(['replaced', 'closed', 'destroyed', 'left']);
});
