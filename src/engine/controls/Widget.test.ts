/*
 * Checks where a widget puts its node, beside a parent whose area runs from 0 to 400 across and
 * from -100 to 100 up. Each test starts with a detached node; adding it to the parent, which
 * already hangs in the shown scene, enables the widget and aligns it. Later changes reach it
 * through area events or through frames played by the manual clock.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { ManualClock } from '../time/ManualClock';
import { Widget } from './Widget';

let clock: ManualClock;
let parent: Node;
let node: Node;
let widget: Widget;

beforeEach(() => {
  clock = ManualClock.install();
  stage.resize(1500, 750);
  const canvas = new Node();
  stage.show('test', canvas);
  parent = new Node('parent');
  parent.setSize(400, 200);
  parent.setAnchor(0, 0.5);
  canvas.addChild(parent);
  node = new Node('node');
  node.setSize(100, 50);
  widget = node.addComponent(Widget);
});

afterEach(() => {
  stage.scene?.destroy();
});

const place = () => [node.x, node.y, node.width, node.height];

// Scale counts: at half scale a width of 800 covers the parent's 400, and a mirrored node's anchor
// of 0 acts as 1, so x is 0 + 1 * 200.
test.each<[string, Partial<Widget>, Partial<Node>, number[]]>([
  ['no distance', {}, {}, [7, 7, 100, 50]],
  ['left and top', { left: 10, top: 5 }, {}, [60, 70, 100, 50]],
  ['right and bottom, with another anchor', { right: 0, bottom: 0 }, { anchorX: 1, anchorY: 0 }, [400, -100, 100, 50]],
  ['the middle', { centerX: 20, centerY: -10 }, { anchorX: 0 }, [170, -10, 100, 50]],
  ['stretched between opposite edges', { left: 10, right: 30, top: 0, bottom: 20 }, {}, [190, 10, 360, 180]],
  ['stretched at half its scale', { left: 0, right: 0 }, { scaleX: 0.5 }, [200, 7, 800, 50]],
  ['a mirrored node', { left: 0 }, { scaleX: -2, anchorX: 0 }, [200, 7, 100, 50]],
  ['a node that is about to pop up', { left: 0 }, { scaleX: 0, scaleY: 0 }, [50, 7, 100, 50]],
])('a widget is aligned to its parent: %s', (_, distances, values, expected) => {
  // An axis without a distance must keep this 7.
  node.setPosition(7, 7);
  Object.assign(node, values);
  Object.assign(widget, distances);
  parent.addChild(node);
  expect(place()).toEqual(expected);
});

test('a widget follows changes of its parent’s size and of its own', () => {
  widget.right = 10;
  parent.addChild(node);
  parent.width = 600;
  expect(node.x).toBe(540);
  node.width = 200;
  expect(node.x).toBe(490);
  // The widget doesn't listen while disabled, so enabling has to align it again: 400 - 10 - 100 =
  // 290.
  node.active = false;
  parent.width = 400;
  node.active = true;
  expect(node.x).toBe(290);
});

test('a widget that is aligned to the screen follows the screen, and stays in place while its parents grow', () => {
  widget.toScene = true;
  widget.right = 10;
  parent.setScale(0.5);
  parent.addChild(node);
  const right = () => node.convertToWorldSpace({ x: node.width / 2, y: 0 }).x;
  expect(right()).toBeCloseTo(1495);
  parent.setScale(2);
  // Needs a frame, since lateUpdate is what compares worldVersion and the stage's width. Distances
  // are in the parent's units: 1500 - 10 * 2 = 1480.
  clock.play(1 / 60);
  expect(right()).toBeCloseTo(1480);
  stage.resize(1000, 750);
  clock.play(1 / 60);
  expect(right()).toBeCloseTo(980);
});
