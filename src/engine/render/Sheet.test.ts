import type { WebGLRenderer } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { seeded } from '../../../tools/seeded';
import type { Place } from './Sheet';

// The renderer asks for the browser's name while it loads.
vi.stubGlobal('navigator', { userAgent: '' });
const { Sheet } = await import('./Sheet');

const overlap = (a: Place, b: Place) => a.x < b.x + b.across && b.x < a.x + a.across && a.y < b.y + b.down && b.y < a.y + a.down;

test('places never overlap, and are taken again once they are free', () => {
  const sheet = new Sheet({} as WebGLRenderer, { size: 10, levels: 1, margin: 1 });
  const random = seeded(3);
  const taken: Place[] = [];
  for (let i = 0; i < 500; i++) {
    const place = sheet.take(1 + 80 * random(), 1 + 80 * random());
    if (place) {
      expect(taken.some((other) => overlap(place, other))).toBe(false);
      expect(Math.max(place.x + place.across, place.y + place.down)).toBeLessThanOrEqual(32);
      taken.push(place);
    } else sheet.free(taken.splice(Math.floor(taken.length * random()), 1)[0] as Place);
  }
  expect(taken.length).toBeGreaterThan(10);
  expect(sheet.isEmpty).toBe(false);
  for (const place of taken) sheet.free(place);
  expect(sheet.isEmpty).toBe(true);
  expect(sheet.take(318, 318)).toMatchObject({ across: 32, down: 32 });
  expect(sheet.take(1, 1)).toBeNull();
});
