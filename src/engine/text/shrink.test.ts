/*
 * Runs `shrinkToFit` from a size of 20 on layouts with estimated widths, then lays the text out
 * again with the result, which must fit the area. The empty text gets a fixed layout instead.
 */
import { expect, test } from 'vitest';
import { estimate } from './estimate';
import { layoutText, type TextLayout } from './layoutText';
import { shrinkToFit } from './shrink';

// The numbers are the area's width and height and the expected size. With a line height of 1.25, a
// height of 15 leaves a size of 12.
test.each<[string, string, boolean, number, number, number]>([
  ['a text that fits keeps its size', '恭喜', false, 40, 25, 20],
  ['a single line shrinks to the area’s width', '恭喜发财', false, 48, 100, 12],
  ['a single line shrinks to the area’s height', '恭喜', false, 200, 15, 12],
  ['a text that would become tiny is cut at its end', '恭喜发财恭喜发财', false, 40, 100, 10],
  ['wrapped lines use the area’s whole height', '恭喜发财恭喜发财', true, 60, 45, 15],
  ['words aren’t cut as long as they can be read', 'mmmmm mmmmm', true, 65, 200, 14.8],
  ['a very long word is cut', 'm'.repeat(60), true, 88, 125, 12.5],
  ['a text that doesn’t fit even then loses its end', 'm'.repeat(300), true, 88, 30, 10],
])('%s', (_, text, wraps, width, height, expected) => {
  // A count below the text's length cuts it and adds "…", which must fit too.
  const lay = (size: number, letters = text.length) => {
    const style = { size, bold: false, italic: false, underline: false, spacing: 0, color: null, outline: 0, outlineColor: 0, shadow: 0 };
    const rules = { maxWidth: wraps ? width : Number.POSITIVE_INFINITY, lineHeight: 1.25, align: 'left' as const };
    return layoutText([{ text: letters < text.length ? `${text.slice(0, letters)}…` : text, style }], rules, estimate);
  };
  const { size, letters } = shrinkToFit(lay, 20, width, height, text);
  const layout = lay(size, letters);
  expect(Math.abs(size - expected)).toBeLessThan(0.5);
  expect(layout.width).toBeLessThanOrEqual(width + 0.5);
  expect(layout.height).toBeLessThanOrEqual(height + 0.5);
});

// This layout is too high at every size, so without the early return the result would be size 10
// with `letters: 0`.
test('an empty text never loses letters, however low its area is', () => {
  expect(shrinkToFit(() => ({ width: 0, height: 25, broken: false }) as TextLayout, 20, 40, 4, '')).toEqual({ size: 20 });
});
