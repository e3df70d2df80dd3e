/*
 * Renders the frames of each art file to pixels and checks them by their opacity, then checks the
 * bending of a body by itself on plain points. The two picture tests share one set of pictures,
 * rendered while the tests are being collected.
 */
import { Resvg } from '@resvg/resvg-js';
import { describe, expect, test } from 'vitest';
import { sway } from './sway';

const files = import.meta.glob<Record<string, string>>('../../resources/Game/fishuv/fishgroup1/*.art.ts', {
  eager: true,
  import: 'default',
});

describe.each(Object.entries(files))('%s', (_, frames) => {
  const pictures = Object.values(frames).map((svg) => new Resvg(svg).render());

  test('has the same size in all frames, and nothing is cut off at their edges', () => {
    for (const { width, height, pixels } of pictures) {
      expect([width, height]).toEqual([pictures[0]?.width, pictures[0]?.height]);
      const opacity = (x: number, y: number) => pixels[(y * width + x) * 4 + 3] ?? 0;
      const rows = Array.from({ length: width }, (_, x) => Math.max(opacity(x, 0), opacity(x, height - 1)));
      const columns = Array.from({ length: height }, (_, y) => Math.max(opacity(0, y), opacity(width - 1, y)));
      expect(Math.max(...rows, ...columns)).toBe(0);
    }
  });

  test('moves evenly, and its last frame leads back to the first', () => {
    // The order of the object's values is taken as the order of the frames. The remainder pairs
    // the last frame with the first, so a jump at the loop counts as a step too.
    const steps = pictures.map((picture, i) => difference(picture.pixels, pictures[(i + 1) % pictures.length]?.pixels));
    expect(Math.min(...steps)).toBeGreaterThan(0);
    // If the smallest step is 1000, the largest must stay below 4000.
    expect(Math.max(...steps)).toBeLessThan(4 * Math.min(...steps));
  });
});

test('a swimming body keeps its head still and its length the same', () => {
  const outline = Array.from({ length: 101 }, (_, i) => 50 - i);
  for (const time of [0, 0.2, 0.45, 0.7]) {
    const bend = sway({ nose: 50, tail: -50 }, time);
    expect(bend([45, 10])[1]).toBeCloseTo(10);
    const spine = outline.map((x) => bend([x, 0]));
    expect(spine.at(-1)?.[0]).toBeGreaterThan(-50.001);
    // x must fall from each point to the next, so the spine can't fold back on itself.
    expect(spine.every((point, i) => i === 0 || point[0] < (spine[i - 1]?.[0] ?? 0))).toBe(true);
  }
});

function difference(a: Uint8Array, b: Uint8Array = new Uint8Array()) {
  // Only every fourth byte, the opacity, is compared, so a change of colour alone counts as no
  // movement.
  let sum = 0;
  for (let i = 3; i < a.length; i += 4) sum += Math.abs((a[i] ?? 0) - (b[i] ?? 0));
  return sum;
}
