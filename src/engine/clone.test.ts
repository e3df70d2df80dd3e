/*
 * Builds small scenes, copies one component's node through `cloneNode`, then changes or plays the
 * original or the copy and checks that the other is unaffected. Before each test, a manual clock
 * and an empty canvas are installed, so time passes only when a test plays it. `add` puts
 * originals straight into the scene, while a copy begins without a parent. A test therefore has to
 * add the copy to the canvas before it relies on hooks, taps or frames.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { FrameAnimation } from './animation/FrameAnimation';
import { Skeleton } from './animation/Skeleton';
import { Component } from './Component';
import { cloneNode } from './clone';
import { CircleCollider } from './collision/CircleCollider';
import { Button } from './controls/Button';
import { ClickHandler } from './controls/ClickHandler';
import { Layout } from './controls/Layout';
import { ProgressBar } from './controls/ProgressBar';
import { Toggle } from './controls/Toggle';
import { VirtualList } from './controls/VirtualList';
import { Sprite } from './draw/Sprite';
import { SpriteFrame } from './draw/SpriteFrame';
import { Texture } from './draw/Texture';
import { Node } from './Node';
import { stage } from './Stage';
import { Finger } from './testing/Finger';
import { testSkeleton } from './testing/testSkeleton';
import { Label } from './text/Label';
import { ManualClock } from './time/ManualClock';

let clock: ManualClock;
let canvas: Node;
beforeEach(() => {
  clock = ManualClock.install();
  canvas = new Node();
  stage.show('test', canvas);
});
afterEach(() => stage.scene?.destroy());

/** Creates a node in the scene, 100 by 50 by default. */
function add<C extends Component>(type: new () => C, parent = canvas, width = 100, height = 50): C {
  const node = new Node();
  node.setSize(width, height);
  const component = node.addComponent(type);
  parent.addChild(node);
  return component;
}

const copyOf = <C extends Component>(original: C, type: new () => C): C => cloneNode(original.node).getComponent(type) as C;

/**
 * Its fields hold the kinds of values that the copier treats differently: references to components
 * and nodes, nested plain data, a function, and a record with a function that is bound to its
 * owner.
 */
class Cell extends Component {
  label: Label | null = null;
  window: Component | null = null;
  icons: Node[] = [];
  prices: Record<string, number[]> = {};
  done: (() => void) | null = null;
  heard: string[] = [];
  /**
   * The arrow function belongs to this instance. The copier keeps the function that the new
   * component made for itself, so `buy` on a copy writes to the copy's `heard`.
   */
  readonly table = { buy: () => this.heard.push('buy') };
  override onLoad(): void {
    this.heard.push('load');
  }
  onTap(_event: unknown, text: string): void {
    this.heard.push(text);
  }
}

test('references inside the copied tree lead to the copies, others stay, and listeners aren’t copied', () => {
  const window = add(Button);
  const cell = add(Cell);
  cell.label = add(Label, cell.node);
  // The first icon lies inside the copied tree and must be replaced by its copy. The second lies
  // outside and must stay the same node.
  cell.icons = [add(Sprite, cell.node).node, window.node];
  cell.window = window;
  cell.prices = { gold: [1, 2] };
  cell.done = () => {};
  const button = cell.node.addComponent(Button);
  // The first handler's node is the copied one, so it must be redirected. The second one's node is
  // outside the tree and must be kept.
  button.clicks = [new ClickHandler(cell.node, 'Cell', 'onTap', 'own'), new ClickHandler(window.node, Button, 'rest')];
  let clicks = 0;
  cell.node.events.on('click', () => clicks++);

  const copy = copyOf(cell, Cell);
  expect(copy.label?.node.parent).toBe(copy.node);
  expect(copy.icons).toEqual([copy.node.children[1], window.node]);
  expect([copy.window, copy.done]).toEqual([window, null]);
  copy.prices.gold?.push(3);
  expect(cell.prices.gold).toEqual([1, 2]);

  // The list was copied together with its 'load' entry. It is emptied before the copy joins the
  // canvas, because joining runs `onLoad`, which adds the one 'load' that is expected below.
  copy.heard = [];
  canvas.addChild(copy.node);
  copy.table.buy();
  new Finger(clock).tap(copy.node);
  expect(copy.heard).toEqual(['load', 'buy', 'own']);
  // The tap on the copy reaches neither the original cell nor the listener on the original's node.
  expect([cell.heard, clicks]).toEqual([['load'], 0]);
  expect(copy.getComponent(Button)?.clicks[1]?.node).toBe(window.node);
});

test('a copy looks the same, has the same place, and is hidden if the original is', () => {
  const sprite = add(Sprite);
  const place = {
    name: 'icon',
    x: 3,
    y: 4,
    angle: 30,
    scaleX: -2,
    scaleY: 3,
    anchorX: 0,
    anchorY: 1,
    opacity: 9,
    color: 0xff,
    zIndex: 2,
    group: 'fish',
  };
  Object.assign(sprite.node, place);
  sprite.node.active = false;
  // The frame gives the node its own size, so 20 by 10 is expected below instead of the 100 by 50
  // from `add`.
  sprite.frame = SpriteFrame.whole(new Texture(null, 20, 10));
  sprite.enabled = false;
  const copy = copyOf(sprite, Sprite);
  expect(copy.node).toMatchObject({ ...place, width: 20, height: 10, active: false, parent: null });
  expect([copy.frame, copy.enabled]).toEqual([sprite.frame, false]);
});

test('a copied label has its own text, and keeps the size that other code has set', () => {
  const label = add(Label);
  // The text changes the node's width, but the label still has to remember the 100 by 50 that
  // `add` had set.
  label.string = 'a long price';
  const copy = copyOf(label, Label);
  canvas.addChild(copy.node);
  copy.string = '1';
  expect(copy.node.width).toBeLessThan(label.node.width);
  copy.overflow = 'clamp';
  // When the copy stops following its text, it returns to the size set before the text, which it
  // can only know from the original.
  expect([copy.node.width, copy.node.height]).toEqual([100, 50]);
});

test('copied controls work independently of their originals', () => {
  const finger = new Finger(clock);
  const toggle = add(Toggle);
  toggle.checkMark = add(Sprite, toggle.node).node;
  const toggle2 = copyOf(toggle, Toggle);
  canvas.addChild(toggle2.node);
  finger.tap(toggle2.node);
  expect([toggle.checkMark.active, toggle2.checkMark?.active]).toEqual([false, true]);

  const bar = add(ProgressBar);
  bar.bar = add(Sprite, bar.node).node;
  bar.progress = 0.5;
  const bar2 = copyOf(bar, ProgressBar);
  bar2.progress = 1;
  // Half of the 100 wide node is 50. Setting the copy's progress to 1 must widen only its own bar,
  // even though this copy never joins the canvas.
  expect([bar.bar.width, bar2.bar?.width]).toEqual([50, 100]);

  const row = add(Layout);
  row.direction = 'horizontal';
  const row2 = copyOf(row, Layout);
  canvas.addChild(row2.node);
  add(Sprite, row2.node, 20);
  add(Sprite, row2.node, 20);
  // One frame lets the layout place its children. The row is 100 wide around its centre and thus
  // starts at -50, so the centres of two sprites of width 20 are at -40 and -20.
  clock.play(1 / 60);
  expect(row2.node.children.map((child) => child.x)).toEqual([-40, -20]);
});

test('a copied list makes its own rows, even if they come from a template', () => {
  const list = add(VirtualList, canvas, 100, 100);
  const template = add(Label).node;
  template.setSize(100, 50);
  template.active = false;
  list.row = template;
  // This cell is outside the copied list, so the copy's handler leads to the same cell.
  list.render = new ClickHandler(add(Cell).node, Cell, 'onTap');
  list.count = 3;
  const copy = copyOf(list, VirtualList);
  canvas.addChild(copy.node);
  copy.count = 1;
  // Counts only rows in use: the list is 100 high and a row 50, so two of the original's three
  // rows are shown, and the copy's single one.
  const shown = (one: VirtualList) => one.content?.children.filter((row) => row.active && row.getComponent(Label)).length;
  expect([shown(list), shown(copy)]).toEqual([2, 1]);
});

test('copied animations play the same from the start, independently of their originals', () => {
  const animations = {
    idle: {
      duration: 1,
      bones: {
        arm: {
          x: [
            [0, 0],
            [1, 60],
          ] as [number, number][],
        },
      },
    },
  };
  const skeleton = add(Skeleton);
  skeleton.data = testSkeleton({ bones: [{ name: 'arm' }], animations });
  skeleton.setAnimation(0, 'idle', true);
  const muzzle = new Node('muzzle');
  skeleton.attach(muzzle, 'arm');
  // The textures differ in size so that `toEqual`, which compares contents, can tell the frames
  // apart.
  const strip = [1, 2, 3].map((size) => SpriteFrame.whole(new Texture(null, size, size)));
  const frames = add(FrameAnimation);
  frames.play(strip, 0.25, true);
  const circle = add(CircleCollider);
  // Makes the original build its shape before it is copied. Otherwise there would be no shape that
  // the copy could wrongly share.
  circle.follow();
  // Brings the originals to the middle of their animations, so that a copy that continued from
  // there would be noticed.
  clock.play(0.5);

  const skeleton2 = copyOf(skeleton, Skeleton);
  const frames2 = copyOf(frames, FrameAnimation);
  const circle2 = copyOf(circle, CircleCollider);
  for (const { node } of [skeleton2, frames2, circle2]) canvas.addChild(node);
  clock.play(0.25);
  // The arm moves from 0 to 60 in one second. The original has played for 0.75 seconds and is at
  // 45, the copy for 0.25 seconds and is at 15.
  expect([skeleton, skeleton2].map(({ node }) => Math.round(node.find('arm')?.x ?? -1))).toEqual([45, 15]);
  expect(skeleton2.node.find('arm/muzzle')).not.toBeNull();
  // With 0.25 seconds per frame, the original has passed all three frames and is at the first
  // again, while the copy is at its second.
  expect([frames, frames2].map((one) => one.getComponent(Sprite)?.frame)).toEqual([strip[0], strip[1]]);
  // The copier takes over the reference to the shape as it is. Only the collider's `copied` hook,
  // which marks the shape as stale, makes the copy build another.
  expect(circle2.follow()).not.toBe(circle.follow());
});
