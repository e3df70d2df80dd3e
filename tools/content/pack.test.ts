/*
 * Packs boxes of varied but repeatable sizes and marks each one in a byte array for its page, so
 * an overlap shows up as a cell that is already 1.
 */
import { expect, test } from 'vitest';
import { pack } from './pack';

test.each([
  ['few boxes', 9, 200, 1],
  ['more boxes than a page holds', 400, 200, 2],
  ['no boxes', 0, 200, 0],
])('%s: none overlap, and no page is larger than the limit', (_, count, largest, fewestPages) => {
  const limit = 1000;
  // The factors share no divisor with 200, so sizes from 1 to 200 mix: box 3 is 50 wide and 142
  // high.
  const boxes = Array.from({ length: count }, (_, i) => ({ width: 1 + ((i * 83) % largest), height: 1 + ((i * 47) % largest) }));
  const { places, pages } = pack(boxes, limit);

  expect(pages.length).toBeGreaterThanOrEqual(fewestPages);
  const taken = pages.map(({ width, height }) => {
    expect(Math.max(width, height)).toBeLessThanOrEqual(limit);
    return new Uint8Array(width * height);
  });
  boxes.forEach(({ width, height }, i) => {
    const { page, x, y } = places[i] as (typeof places)[number];
    const { width: pageWidth, height: pageHeight } = pages[page] as (typeof pages)[number];
    expect(x + width <= pageWidth && y + height <= pageHeight).toBe(true);
    for (let row = y; row < y + height; row++) {
      // `subarray` is a view, so filling it marks the page itself.
      const line = (taken[page] as Uint8Array).subarray(row * pageWidth + x, row * pageWidth + x + width);
      expect(line.every((cell) => cell === 0)).toBe(true);
      line.fill(1);
    }
  });
  const area = boxes.reduce((sum, { width, height }) => sum + width * height, 0);
  // At most a fifth of the page area may stay empty. Without boxes, both sides are 0.
  expect(area).toBeGreaterThanOrEqual(0.8 * taken.reduce((sum, cells) => sum + cells.length, 0));
});
