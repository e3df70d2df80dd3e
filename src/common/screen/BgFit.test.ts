/*
 * Checks how BgFit scales backgrounds, first for fixed screens and then while the size changes.
 * The stage is shared by the tests, so each scene is destroyed afterwards.
 */
import { afterEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { BgFit } from './BgFit';

afterEach(() => {
  stage.scene?.destroy();
});

// 2340 / 1080 is 2.16667, and divided by the design's 1.77867 that makes 1.21814. The alarm
// frame's x is half the stage's width of 1625 units.
test.each([
  ['bg', 1920, 1080, [1, 1, 7]],
  ['bg', 1024, 768, [1, 1, 7]],
  ['bg', 2340, 1080, [1.21814, 1.21814, 7]],
  ['qixibg', 2340, 1080, [1.21814, 1, 7]],
  ['jinggao', 2340, 1080, [1.5, 1.5, 812.5]],
])('the background "%s" covers a screen of %d by %d', (name, width, height, expected) => {
  stage.resize(width, height);
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node(name);
  node.x = 7;
  node.addComponent(BgFit);
  canvas.addChild(node);
  expect([node.scaleX, node.scaleY, node.x].map((value) => Number(value.toFixed(5)))).toEqual(expected);
});

test("a background adapts when the window's size changes", () => {
  stage.resize(1334, 750);
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node('bg');
  node.addComponent(BgFit);
  canvas.addChild(node);
  const scales = [2340, 1334].map((width) => {
    stage.resize(width, 750);
    return node.scaleX > 1;
  });
  expect(scales).toEqual([true, false]);
});
