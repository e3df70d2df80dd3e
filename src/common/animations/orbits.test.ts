/*
 * Runs each kind of path on a node and compares its rounded positions at the ends of the single
 * steps. The kinds 4 to 6 must pass the same stations as 1 to 3, but begin with the second half of
 * the steps.
 */
import { beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { ParticlePathFun } from './orbits';

let clock: ManualClock;
let spark: Node;
beforeEach(() => {
  clock = ManualClock.install();
  const canvas = new Node();
  spark = new Node();
  canvas.addChild(spark);
  stage.show('test', canvas);
});

/** The spark's position after each quarter of a second, and after the next round. */
function places(): string[] {
  // Each step of a path takes 0.5 seconds here, so the first four readings fall on the ends of
  // steps. The last one comes 2 seconds later, after whole laps, and must equal the fourth.
  return Array.from({ length: 5 }, (_, i) => {
    clock.play(i < 4 ? 0.5 : 2);
    return `${Math.round(spark.x)},${Math.round(spark.y)}`;
  });
}

/**
 * The width 80 only shapes the curve of a bend, which ends at its starting x. Thus kind 1 goes up
 * by 100, right by 460, down and back.
 */
const rectangle = { x: 80, y: 100, w: 460, t1: 0.5, t2: 0.5 };
const corners = { p1: { x: 1, y: 1 }, p2: { x: 9, y: 1 }, p3: { x: 9, y: 9 }, p4: { x: 1, y: 9 }, t1: 0.5, t2: 0.5 };

test.each([
  [1, ['0,100', '460,100', '460,0', '0,0', '0,0']],
  [4, ['0,-100', '-460,-100', '-460,0', '0,0', '0,0']],
  [3, ['0,100', '0,0', '0,100', '0,0', '0,0']],
  [6, ['0,-100', '0,0', '0,-100', '0,0', '0,0']],
] as const)('a spark follows the path of the kind %i', (kind, expected) => {
  spark.runAction(ParticlePathFun(rectangle, kind));
  expect(places()).toEqual(expected);
});

test.each([
  [2, ['1,1', '9,1', '9,9', '1,9', '1,9']],
  [5, ['9,9', '1,9', '1,1', '9,1', '9,1']],
] as const)('a spark goes from corner to corner, kind %i', (kind, expected) => {
  spark.runAction(ParticlePathFun(corners, kind));
  expect(places()).toEqual(expected);
});
