/*
 * Moves single bullets frame by frame, without a room or a scene, and checks where they go. The
 * cases cover the bounce at each edge, the limit of the overshoot at several frame rates, and the
 * steering to a target. Coordinates start at the upper left corner, so y runs from 0 down to -750.
 */
import { expect, test } from 'vitest';
import type { Point } from '#engine/Matrix';
import { Flight } from './Flight';

const frame = 1 / 60;

function flight(x: number, y: number, angle: number, isFromTop = false): Flight {
  return Object.assign(new Flight(), { x, y, angle, isFromTop });
}

// At the left edge, x = 3 is set back to 10 and the angle turns from 270 to 90. The same step then
// moves the bullet 20 units, to 30.
test.each([
  ['left', 3, -300, 270, 30, 90],
  ['right', 1331, -300, 90, 1304, 270],
  ['top', 600, -2, 0, 600, 180],
  ['bottom', 600, -748, 180, 600, 0],
])('a bullet turns back at the %s edge', (_, x, y, angle, nextX, nextAngle) => {
  const bullet = flight(x, y, angle);
  bullet.step(frame, null);
  expect(bullet.x).toBeCloseTo(nextX);
  expect((bullet.angle + 360) % 360).toBeCloseTo(nextAngle);
});

test('a bullet never leaves the screen, whatever the frame rate', () => {
  for (const rate of [144, 60, 20, 10]) {
    const bullet = flight(305, -713, 37);
    let farthest = 0;
    for (let i = 0; i < rate * 20; i++) {
      bullet.step(1 / rate, null);
      farthest = Math.max(farthest, -bullet.x, bullet.x - 1334, bullet.y, -750 - bullet.y);
    }
    // A bullet covers 1200 units per second and bounces before it moves, so it may overshoot by
    // less than one frame's way: 20 units at 60 frames, 120 at 10.
    expect(farthest).toBeLessThan(1200 / rate);
  }
});

test.each<[string, Flight, Point]>([
  ['ahead', flight(305, -600, 10), { x: 700, y: -200 }],
  ['across the direction in which angles start at 0 again', flight(900, -600, 20), { x: 300, y: -300 }],
  ['from the upper seats', flight(1000, -100, 170, true), { x: 400, y: -400 }],
  ['beside it', flight(305, -600, 0), { x: 600, y: -600 }],
])('a bullet finds a fish %s', (_, bullet, fish) => {
  let nearest = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 90 && nearest > 20; i++) {
    bullet.step(frame, fish);
    nearest = Math.min(nearest, Math.hypot(fish.x - bullet.x, fish.y - bullet.y));
  }
  // 20 units are one frame's way, so a bullet can't be expected to come closer.
  expect(nearest).toBeLessThanOrEqual(20);
});

test("a bullet doesn't follow a target far outside the screen", () => {
  const bullet = flight(600, -400, 30);
  bullet.step(frame, { x: -1000, y: -1000 });
  expect(bullet.angle).toBe(30);
});
