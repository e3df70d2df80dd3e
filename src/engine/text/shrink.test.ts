import { expect, test } from 'vitest';
import { estimate } from './estimate';
import { layoutText, type TextLayout } from './layoutText';
import { shrinkToFit } from './shrink';

test.each<[string, string, boolean, number, number, number]>([
  ['what fits keeps its size', '恭喜', false, 40, 25, 20],
  ['one line is as wide as the area', '恭喜发财', false, 48, 100, 12],
  ['or as high', '恭喜', false, 200, 15, 12],
  ['what would become tiny loses its end', '恭喜发财恭喜发财', false, 40, 100, 10],
  ['wrapped lines fill the height', '恭喜发财恭喜发财', true, 60, 45, 15],
  ['words stay whole as long as they stay readable', 'mmmmm mmmmm', true, 65, 200, 14.8],
  ['an endless word is cut', 'm'.repeat(60), true, 88, 125, 12.5],
  ['a name without end too', 'm'.repeat(300), true, 88, 30, 10],
])('%s', (_, text, wraps, width, height, expected) => {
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

test('no text has no end to lose, however low its area', () => {
  expect(shrinkToFit(() => ({ width: 0, height: 25, broken: false }) as TextLayout, 20, 40, 4, '')).toEqual({ size: 20 });
});
