/*
 * Runs d and the chains of NodeBase against small fake content that is set up anew before each
 * test. The fake prefabs give their nodes a telltale name, which shows whether a label came from a
 * prefab. Content loads asynchronously, so tests wait for it before they expect prefabs or frames.
 */
import { afterAll, beforeEach, expect, test } from 'vitest';
import { assets } from '#engine/assets/Assets';
import type { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { labelRTF } from '#GamePrefab/labelRTF';
import { labelTTF } from '#GamePrefab/labelTTF';
import { Cache } from '../res/Cache';
import { arrival, useContent } from '../testing/content';
import { d } from './d';
import { NodeBase } from './NodeBase';

const { width, height } = stage.frame;
// The first test resizes the stage, which the tests share.
afterAll(() => stage.resize(width, height));

const made = (type: typeof labelTTF | typeof labelRTF) => ({
  instantiate: () => {
    const node = new Node('from prefab');
    node.addComponent<labelTTF | labelRTF>(type);
    return node;
  },
});
beforeEach(() => {
  useContent({ atlases: { 'res/a': ['one'] }, prefabs: { 'Prefabs/labelTTF': made(labelTTF), 'Prefabs/labelRTF': made(labelRTF) } });
});

// The height stays 750 and the width follows the window's shape: 750 × 2000 / 1000 = 1500, and 750
// × 1024 / 768 = 1000.
test.each([
  [2000, 1000, 1500, 1.1244],
  [1024, 768, 1000, 1],
])("the screen's size in design units, for a window of %i by %i", (frameWidth, frameHeight, w, scale) => {
  stage.resize(frameWidth, frameHeight);
  expect([d.w, d.h, d.cx, d.cy]).toEqual([w, 750, w / 2, 375]);
  expect([d.size, d.width, d.height, d.cw, d.ch]).toEqual([{ width: w, height: 750 }, w, 750, w / 2, 375]);
  expect(d.getBgScale()).toBeCloseTo(scale, 4);
});

test('labels can be created at any time, and use the prefab as soon as it has loaded', async () => {
  const options = { text: 'price', fs: 30, colorout: 0xff, color: 0xff0000 };
  const look = () => {
    const { node, label } = d.labelTTF(options);
    const { string, fontSize, lineHeight, outline, outlineColor } = label;
    return [node.name, node.color, string, fontSize, lineHeight, outline > 0, outlineColor];
  };
  const expected = [0xff0000, 'price', 30, 30, true, 0xff];
  // No prefab has loaded yet, so the name is empty, but the look must already match.
  expect(look()).toEqual(['', ...expected]);
  Cache.init();
  await arrival();
  expect(look()).toEqual(['from prefab', ...expected]);

  // Four characters of 20 don't fit into 50, so they wrap into two lines of two. The rich text's
  // node shrinks to 40, while the plain label's keeps 50.
  const rich = d.richTTF({ text: '恭喜恭喜', fs: 20, width: 50 });
  expect([rich.node.name, rich.label.lineHeight, rich.node.width]).toEqual(['from prefab', 22, 40]);
  const wrapped = d.labelTTF({ text: '恭喜恭喜', fs: 20, width: 50 });
  expect([wrapped.node.width, wrapped.node.height]).toEqual([50, 40]);
});

test('pictures can be created by path, by name in an atlas, or from a loaded frame, always in full size', async () => {
  const frame = await assets.request('frame', 'res/a/one');
  // Tries to force a width of 1, yet the sprite must end up at 10 like the others.
  const shrink = (sprite: Sprite) => {
    sprite.customSize = true;
    sprite.node.width = 1;
  };
  const sprites = [d.sp('res/a/one.png'), d.sp('one', 'res/a', shrink), d.sp(frame)];
  expect(sprites.map((sprite) => [sprite?.frame, sprite?.node.width])).toEqual(Array(3).fill([frame, 10]));
  expect(d.sp('')).toBeNull();
});

test('nodes can be set up in chains', () => {
  const parent = d.node().addto(new Node(), 3);
  // Here pos(5) leaves y at 2, and rotation(30) gives an angle of -30 because the two count in
  // opposite directions.
  const child = d.node().addto(parent, 2).pos(1, 2).pos(5).scale(2).scale(undefined).anchor(0, 1).rotation(30).visible(0).setName('child');
  const { x, y, scaleY, anchorX, anchorY, angle, active, zIndex } = child.node;
  expect([x, y, scaleY, anchorX, anchorY, angle, active, zIndex]).toEqual([5, 2, 2, 0, 1, -30, false, 2]);
  expect(parent.get('child')?.getComponent(NodeBase)).toBe(child);
  // Without a depth, addto resets only the component's own value, and the node keeps its 2.
  child.addto(parent);
  expect([child.zIndex, child.node.zIndex]).toEqual([0, 2]);
  child.clear();
  expect(parent.get('child')).toBeNull();
});
