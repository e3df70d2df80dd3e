/*
 * Checks that progress stays within 0 to 1 and that touches on a slider become progress. Nodes are
 * built under a fresh canvas, and a finger on a manual clock touches them. Places count from a
 * node's middle, so a 200 wide slider runs from -100 to 100.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Sprite } from '../draw/Sprite';
import { Node } from '../Node';
import { stage } from '../Stage';
import { Finger } from '../testing/Finger';
import { ManualClock } from '../time/ManualClock';
import { ProgressBar } from './ProgressBar';
import { Slider } from './Slider';

let finger: Finger;
let canvas: Node;

beforeEach(() => {
  finger = new Finger(ManualClock.install());
  canvas = new Node();
  stage.show('test', canvas);
});

afterEach(() => {
  stage.scene?.destroy();
});

function box(parent: Node, width: number, height: number): Node {
  const node = new Node();
  node.setSize(width, height);
  parent.addChild(node);
  return node;
}

test.each([
  [0.25, 0.25],
  [7, 1],
  [-1, 0],
  [0 / 0, 0],
])('a bar with the value %d shows %d, by its width or by its picture', (value, part) => {
  const bar = canvas.addComponent(ProgressBar);
  bar.bar = box(canvas, 80, 10);
  // Moves away from 0 first, so that the cases expecting 0 need a real change.
  bar.progress = 0.5;
  bar.progress = value;
  expect([bar.progress, bar.bar.width]).toEqual([part, 80 * part]);
  const picture = box(canvas, 80, 10);
  const sprite = picture.addComponent(Sprite);
  sprite.type = 'filled';
  bar.bar = picture;
  expect([picture.width, sprite.fillRange]).toEqual([80, part]);
});

test('a slider jumps to a touch, keeps the distance between finger and handle, and only reports changes by players', () => {
  const node = box(canvas, 200, 10);
  const slider = node.addComponent(Slider);
  const handle = box(node, 60, 60);
  slider.handle = handle;
  const told: number[] = [];
  node.events.on('slide', () => told.push(slider.progress));
  expect(handle.x).toBe(-100);
  slider.progress = 0.5;
  expect([handle.x, told]).toEqual([0, []]);

  // A touch 25 from the middle misses the 10 high slider but hits the 60 high handle. The grip
  // becomes 0 - 20 = -20, so progress stays 0.5 and nothing is reported.
  finger.down(node.convertToWorldSpace({ x: 20, y: 25 }));
  expect(told).toEqual([]);
  // The finger is at 70 now: (70 - 20) / 200 + 0.5 = 0.75.
  finger.move(50, 0, 0);
  expect([slider.progress, handle.x, told.length]).toEqual([0.75, 50, 1]);
  finger.move(500, 0, 0);
  finger.up();
  expect(slider.progress).toBe(1);

  // The handle spans 70 to 130 here, so this tap misses it and the grip is 0.
  finger.tap(node);
  expect(slider.progress).toBe(0.5);
});
