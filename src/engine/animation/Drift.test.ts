/*
 * Checks that `Drift` takes its place from the loop's shared time, not from the moment its scene
 * was shown.
 */
import { expect, test } from 'vitest';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import { Drift } from './Drift';

function enterScene(): Node {
  const scene = new Node();
  const drift = new Drift();
  drift.tracks = {
    x: [
      [0, 0],
      [4, 100],
    ],
  };
  drift.duration = 4;
  scene.attach(drift);
  stage.show('any', scene);
  return scene;
}

test('if the next scene has the same background, its movement goes on without a jump', () => {
  loop.time = 0;
  const first = enterScene();
  loop.step(1);
  expect(first.x).toBe(25);
  const next = enterScene();
  expect(next.x).toBe(25);
  // The time is now 5, and 5 % 4 = 1, the same place in the movement as before.
  loop.step(4);
  expect(next.x).toBe(25);
});
