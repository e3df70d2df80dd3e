/*
 * Draws a fish at several moments with a pen that only records the mesh's corners, then compares
 * the nose and the tail.
 */
import { expect, test } from 'vitest';
import type { Mesh, Pen } from '#engine/draw/Pen';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { DrawnFish } from './DrawnFish';

test('only the tail bends, and the fish never gets longer than its picture', () => {
  const fish = new Node().addComponent(DrawnFish);
  fish.frame = SpriteFrame.whole(new Texture(null, 100, 40));
  // With a beat of 1.3 seconds, all four moments lie within one beat, so the tail is at a
  // different place in each.
  const ends = [0, 0.2, 0.5, 0.9].map((time) => {
    loop.time = time;
    const corners: number[] = [];
    const pen: Pen = { alpha: 1, quad() {}, mesh: ({ positions }: Mesh) => corners.push(...positions) };
    fish.draw(pen);
    // Every column has four numbers, x and y of its lower and then its upper corner, and the
    // nose's column comes first.
    return { nose: corners.slice(0, 4), tail: corners.slice(-4) };
  });
  for (const { nose } of ends) expect(nose).toEqual([50, -20, 50, 20]);
  expect(new Set(ends.map(({ tail }) => tail.join()))).toHaveLength(4);
  // A straight tail would end at -50, half of the width of 100. Bending can only bring it nearer.
  for (const { tail } of ends) expect(tail[0]).toBeGreaterThanOrEqual(-50);
});
