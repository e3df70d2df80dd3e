/*
 * Fills a small sheet with areas of random size, and frees a random one whenever there is no room,
 * to check the sheet's record of taken cells and its count of them.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../../tools/seeded';
import type { Graphics } from './Graphics';
import { Sheet } from './Sheet';
import type { Area } from './Surface';

/**
 * Areas that only touch at an edge don't overlap.
 */
const overlap = (a: Area, b: Area) => a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

test('areas of a sheet never overlap, and are reused after they were freed', () => {
  const sheet = new Sheet({} as Graphics, 10, 1);
  const random = seeded(3);
  const taken: Area[] = [];
  for (let i = 0; i < 500; i++) {
    const area = sheet.take(1 + 80 * random(), 1 + 80 * random());
    if (area) {
      expect(taken.some((other) => overlap(area, other))).toBe(false);
      expect(Math.max(area.x + area.width, area.y + area.height)).toBeLessThanOrEqual(320);
      taken.push(area);
    } else sheet.free(taken.splice(Math.floor(taken.length * random()), 1)[0] as Area);
  }
  expect(taken.length).toBeGreaterThan(10);
  expect(sheet.used).toBeGreaterThan(0);
  for (const area of taken) sheet.free(area);
  expect(sheet.used).toBe(0);
  // With 32 cells of 10 pixels, this needs every bit of every row, so a single cell left taken
  // would fail it.
  expect(sheet.take(320, 320)).toEqual({ x: 0, y: 0, width: 320, height: 320 });
  expect(sheet.take(1, 1)).toBeNull();
});
