/*
 * Renders pictures of text and measures where their ink lies, to check fitting, centring, margins
 * and the error for an unknown letter.
 */
import { expect, test } from 'vitest';
import { renderPicture } from '../tools/content/renderPicture';
import { picture } from './draw';
import { styledFont, text, textPicture } from './text';

const lettering = { fill: '#ffffff', ink: '#000000' };

test.each(['Claim', 'Peti Harta Karun Naga Agung', '恭喜獎勵 VIP8'])('"%s" fits into the given width and is centred', (words) => {
  const { left, width, scale } = renderPicture(picture(300, 60, text(words, { size: 34, room: 160 }, lettering)));
  // Measurements are in pixels, so dividing by `scale` gives picture units. One unit above the
  // room of 160 is tolerated.
  expect(width / scale).toBeLessThanOrEqual(161);
  // The middle of 300 is 150. Text is centred by its advances, not its ink, hence the tolerance.
  expect(Math.abs((left + width / 2) / scale - 150)).toBeLessThan(3);
});

test("the pictures of a font's letters have the same height, and no letter is cut off", () => {
  const { glyphs, lineHeight } = styledFont('08g,万億', 40, lettering);
  for (const [letter, svg] of Object.entries(glyphs)) {
    const { fullHeight, fullWidth, left, top, width, height, scale } = renderPicture(svg);
    expect(fullHeight).toBe(lineHeight);
    const margins = [left, top, fullWidth * scale - left - width, fullHeight * scale - top - height];
    expect(Math.min(...margins), letter).toBeGreaterThan(0);
  }
});

test('a letter that no font has throws an error', () => {
  expect(() => textPicture('\u{10ffff}', 20, lettering)).toThrow('no font has the letter');
});
