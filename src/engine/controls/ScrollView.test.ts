/*
 * Drives a scroll view with a simulated finger, the mouse wheel and calls from code, and checks
 * its offset and the events it emits. Before each test, a view of 200 by 200 gets content 1000
 * high, so its offset can go from 0 to 800. A button fills the content, and its clicks go into the
 * same list as the view's events, which shows whether a touch became a tap or a scroll. Time
 * passes only through the manual clock, so a drag's duration decides its speed.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { Finger } from '../testing/Finger';
import { ManualClock } from '../time/ManualClock';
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
  // The directions are set before the component is attached, because enabling it already measures
  // and places the content by them.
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
  // The upper edges of view and content coincide: 200 / 2 - 1000 / 2 = -400.
  expect(content().y).toBe(-400);
  expect(scroll.limit).toEqual({ x: 0, y: 800 });
});

test.each<[string, number, number, string[], number]>([
  ['a finger that hardly moves taps the row', 5, 8, ['click'], 0],
  ['a finger that moves up scrolls the content', 0, 100, ['start'], 80],
  ['a finger that moves sideways taps the row', 60, 0, ['click'], 0],
])('scrolling or tapping: %s', (_, x, y, expected, atLeast) => {
  finger.down(scroll.node);
  finger.move(x, y, 0.5);
  // The finger rests longer than the 80 milliseconds from which its speed is taken. It therefore
  // leaves with speed 0, and the content can't glide past the finger's own way, which is the upper
  // bound below.
  clock.play(0.2);
  finger.up();
  clock.play(0.5);
  expect(heard).toEqual(expected);
  expect(scroll.offset.y).toBeGreaterThanOrEqual(atLeast);
  expect(scroll.offset.y).toBeLessThanOrEqual(y);
});

test('after a quick drag, the content goes on moving, and a touch only stops it', () => {
  finger.down(scroll.node);
  // 60 units in 0.06 seconds make about 1000 units a second. After another 0.1 seconds the content
  // still moves at roughly 740, far above the 120 up to which a touch may still be a tap.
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

test('beyond its end, the content follows slowly and springs back; if it isn’t elastic, it stops at the end', () => {
  finger.down(scroll.node);
  finger.move(0, -200, 0.3);
  const pulled = scroll.offset.y;
  // Beyond the end, the content follows by 0.4 of the finger's way, so 200 units pull it by at
  // most 80. The way before the drag begins doesn't count.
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
  // Only 10 units are left before the end, so the drag of 100 must be cut off at 800.
  scroll.scrollToOffset(0, 790);
  finger.down(scroll.node);
  finger.move(0, 100, 0.05);
  finger.up();
  clock.play(1);
  expect(scroll.offset.y).toBe(800);
});

test('code can scroll at once or in a given time, never beyond the ends, and the arrival is reported', () => {
  scroll.scrollToBottom(0.5);
  // Half of the time covers more than half of the way, as the movement slows down towards its end:
  // 800 * (1 - 0.5 ** 3) = 700.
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
  // The target of -50 is limited to 0. The bottom isn't reported again, since an edge is told only
  // on arrival.
  expect(heard).toEqual(['bottom', 'top']);
});

test('content that changes its size keeps its position as far as possible', () => {
  scroll.scrollToBottom();
  // No frame runs in this test: a change of size measures the content again at once. The limit
  // grows to 1000 here and leaves the offset alone, then falls to 300 and takes the offset with
  // it.
  content().height = 1200;
  expect(scroll.offset.y).toBe(800);
  content().height = 500;
  expect(scroll.offset.y).toBe(300);
  scroll.node.height = 600;
  expect(scroll.offset.y).toBe(0);
});

test('scrollToBottom already knows a line that was added just before', () => {
  const layout = content().addComponent(Layout);
  layout.resize = true;
  clock.play(1 / 60);
  box(content(), 200, 300);
  // The layout hasn't run since the box was added. Reading the limit updates it first, which makes
  // the content 1300 high and the limit 1300 - 200 = 1100.
  scroll.scrollToBottom();
  expect(scroll.offset.y).toBe(1100);
});

test('if one scroll view is inside another, each follows its own direction', () => {
  const pages = scrollView(canvas, 1000, 200);
  pages.content?.addChild(scroll.node);
  // The wide content's centre lies 400 to the right of its view's centre, so this puts the inner
  // view in the middle of the visible area.
  scroll.node.x = -400;
  finger.down(scroll.node);
  finger.move(0, 100, 0.5);
  finger.up();
  expect([scroll.offset.y > 50, pages.offset.x]).toEqual([true, 0]);
  // Without this pause the inner content would still move faster than 120, and the next touch
  // would begin a drag of the inner view at once.
  clock.play(1);
  const { y } = scroll.offset;
  finger.down(scroll.node);
  finger.move(-100, 0, 0.5);
  finger.up();
  expect([scroll.offset.y, pages.offset.x > 50]).toEqual([y, true]);
});

test('a slider inside a scroll view keeps its finger', () => {
  const node = box(content(), 100, 40);
  // The content's centre is at -400, so at 400 the slider lies in the middle of the view. The
  // finger then moves 80 vertically, well over the 14 that would otherwise begin a scroll.
  node.y = 400;
  const slider = node.addComponent(Slider);
  finger.down(node);
  finger.move(30, 80);
  finger.up();
  expect([slider.progress, scroll.offset.y]).toEqual([expect.closeTo(0.8), 0]);
});

test('the wheel scrolls the view under the mouse, unless something covers it', () => {
  const { x, y } = canvas.position;
  touches.wheel(x, y, 0, 100);
  // The second turn adds to the destination of the first one, not to the current offset, so both
  // together give 200.
  touches.wheel(x, y, 0, 100);
  clock.play(0.5);
  expect(scroll.offset.y).toBe(200);
  touches.wheel(x + 150, y, 0, 100);
  box(canvas, 300, 300).addComponent(Button);
  touches.wheel(x, y, 0, 100);
  clock.play(0.5);
  expect(scroll.offset.y).toBe(200);
});

test('if the view is hidden during a drag, the content returns to its limits', () => {
  finger.down(scroll.node);
  finger.move(0, -200);
  scroll.node.active = false;
  // Hiding the view forgets the finger and puts the content back within its limits. If the finger
  // were kept, the view would ignore the new touch below.
  scroll.node.active = true;
  finger.up();
  expect(scroll.offset.y).toBe(0);
  finger.down(scroll.node);
  finger.move(0, 100);
  expect(scroll.offset.y).toBeGreaterThan(50);
});
