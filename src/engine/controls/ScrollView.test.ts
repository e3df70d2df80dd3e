import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { ManualClock } from '../time/ManualClock';
import { Finger } from '../touch/Finger';
import { touches } from '../touch/Touches';
import { Button } from './Button';
import { Layout } from './Layout';
import { ScrollView } from './ScrollView';
import { Slider } from './Slider';

let clock: ManualClock;
let finger: Finger;
let canvas: Node;
let scroll: ScrollView;
let button: Node;
let heard: string[];

function box(parent: Node, width: number, height: number): Node {
  const node = new Node();
  node.setSize(width, height);
  parent.addChild(node);
  return node;
}

/** Creates a scroll view of 200 by 200 with larger content. */
function scrollView(parent: Node, width: number, height: number): ScrollView {
  const node = box(parent, 200, 200);
  const made = new ScrollView();
  made.content = box(node, width, height);
  made.horizontal = width > 200;
  made.vertical = height > 200;
  node.attach(made);
  return made;
}

const content = () => scroll.content as Node;

beforeEach(() => {
  clock = ManualClock.install();
  finger = new Finger(clock);
  canvas = new Node();
  stage.show('test', canvas);
  heard = [];
  scroll = scrollView(canvas, 200, 1000);
  scroll.node.events.on('reached', (edge: string) => heard.push(edge));
  scroll.node.events.on('scrollstart', () => heard.push('start'));
  button = box(content(), 200, 1000);
  button.addComponent(Button);
  button.events.on('click', () => heard.push('click'));
});

afterEach(() => {
  stage.scene?.destroy();
});

test('begins at the top', () => {
  expect(content().y).toBe(-400);
  expect(scroll.limit).toEqual({ x: 0, y: 800 });
});

test.each<[string, number, number, string[], number]>([
  ['a finger that hardly moves taps the row', 5, 8, ['click'], 0],
  ['one that moves up takes the content with it', 0, 100, ['start'], 80],
  ['one that moves across taps', 60, 0, ['click'], 0],
])('drag against tap: %s', (_, x, y, expected, atLeast) => {
  finger.down(scroll.node);
  finger.move(x, y, 0.5);
  clock.play(0.2);
  finger.up();
  clock.play(0.5);
  expect(heard).toEqual(expected);
  expect(scroll.offset.y).toBeGreaterThanOrEqual(atLeast);
  expect(scroll.offset.y).toBeLessThanOrEqual(y);
});

test('a quick drag runs on; a touch stops it and taps nothing', () => {
  finger.down(scroll.node);
  finger.move(0, 60, 0.06);
  finger.up();
  clock.play(0.1);
  const { y } = scroll.offset;
  expect(y).toBeGreaterThan(90);
  finger.tap(scroll.node);
  clock.play(1);
  expect(scroll.offset.y).toBeCloseTo(y);
  expect(heard).not.toContain('click');
});

test('pulled beyond its end it follows half-heartedly and springs back; without elasticity it stops there', () => {
  finger.down(scroll.node);
  finger.move(0, -200, 0.3);
  const pulled = scroll.offset.y;
  expect(pulled).toBeLessThan(-40);
  expect(pulled).toBeGreaterThan(-120);
  finger.up();
  clock.play(1);
  expect(scroll.offset.y).toBe(0);
  scroll.elastic = false;
  finger.down(scroll.node);
  finger.move(0, -200, 0.1);
  expect(scroll.offset.y).toBe(0);
  finger.up();
  scroll.scrollToOffset(0, 790);
  finger.down(scroll.node);
  finger.move(0, 100, 0.05);
  finger.up();
  clock.play(1);
  expect(scroll.offset.y).toBe(800);
});

test('scrolls by code, at once or in the given time, never beyond the ends, and tells when it arrives', () => {
  scroll.scrollToBottom(0.5);
  clock.play(0.25);
  expect(scroll.offset.y).toBeGreaterThan(0);
  expect(scroll.offset.y).toBeLessThan(800);
  expect(heard).toEqual([]);
  clock.play(0.3);
  expect(scroll.offset.y).toBe(800);
  expect(heard).toEqual(['bottom']);
  scroll.scrollToPercent(0, 0.25);
  expect(scroll.offset.y).toBe(200);
  scroll.scrollToOffset(0, -50);
  expect(heard).toEqual(['bottom', 'top']);
});

test('content that grows or shrinks keeps its place as far as it can', () => {
  scroll.scrollToBottom();
  content().height = 1200;
  expect(scroll.offset.y).toBe(800);
  content().height = 500;
  expect(scroll.offset.y).toBe(300);
  scroll.node.height = 600;
  expect(scroll.offset.y).toBe(0);
});

test('the bottom is right in the same call that adds a line', () => {
  const layout = content().addComponent(Layout);
  layout.resize = true;
  clock.play(1 / 60);
  box(content(), 200, 300);
  scroll.scrollToBottom();
  expect(scroll.offset.y).toBe(1100);
});

test('one scroll view in another: each follows its own direction', () => {
  const pages = scrollView(canvas, 1000, 200);
  pages.content?.addChild(scroll.node);
  scroll.node.x = -400;
  finger.down(scroll.node);
  finger.move(0, 100, 0.5);
  finger.up();
  expect([scroll.offset.y > 50, pages.offset.x]).toEqual([true, 0]);
  clock.play(1);
  const { y } = scroll.offset;
  finger.down(scroll.node);
  finger.move(-100, 0, 0.5);
  finger.up();
  expect([scroll.offset.y, pages.offset.x > 50]).toEqual([y, true]);
});

test('a slider inside keeps its finger', () => {
  const node = box(content(), 100, 40);
  node.y = 400;
  const slider = node.addComponent(Slider);
  finger.down(node);
  finger.move(30, 80);
  finger.up();
  expect([slider.progress, scroll.offset.y]).toEqual([expect.closeTo(0.8), 0]);
});

test('the wheel moves what lies under the mouse, unless something covers it', () => {
  const { x, y } = canvas.position;
  touches.wheel(x, y, 0, 100);
  touches.wheel(x, y, 0, 100);
  clock.play(0.5);
  expect(scroll.offset.y).toBe(200);
  touches.wheel(x + 150, y, 0, 100);
  box(canvas, 300, 300).addComponent(Button);
  touches.wheel(x, y, 0, 100);
  clock.play(0.5);
  expect(scroll.offset.y).toBe(200);
});

test('hidden in the middle of a drag it comes to rest inside its ends', () => {
  finger.down(scroll.node);
  finger.move(0, -200);
  scroll.node.active = false;
  scroll.node.active = true;
  finger.up();
  expect(scroll.offset.y).toBe(0);
  finger.down(scroll.node);
  finger.move(0, 100);
  expect(scroll.offset.y).toBeGreaterThan(50);
});
