/*
 * Checks the to-and-fro of a shake at set moments, with a limited and an endless repeat, on a node
 * that starts at (5, 5).
 */
import { afterEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { ManualClock } from '../time/ManualClock';
import { shake } from './shake';

afterEach(() => stage.scene?.destroy());

test.each([
  [3, 0],
  [0, 12],
])('a shake that repeats %i times', (times, after) => {
  const clock = ManualClock.install();
  const node = new Node();
  node.setPosition(5, 5);
  stage.show('test', new Node());
  stage.scene?.addChild(node);
  node.runAction(shake(12, times));
  clock.play(0.02, 100);
  expect(node.x).toBeCloseTo(17);
  clock.play(0.04, 100);
  expect(node.y).toBeCloseTo(-7);
  // This ends the third round. A shake without a limit then begins a fourth, hence 17 afterwards.
  clock.play(0.02 + 2 * 0.08, 100);
  expect(node.x).toBeCloseTo(5);
  clock.play(0.02, 100);
  expect(node.x).toBeCloseTo(5 + after);
});
