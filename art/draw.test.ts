/*
 * Tests that finished pictures define the paints they use, also when nested, that bending moves
 * each kind of outline, and that malformed points are refused.
 */
import { expect, test } from 'vitest';
import { bentDrawing, clipped, down, inset, oval, picture, pointsOf, shape, smooth } from './draw';

const square = 'M-10 -10L10 -10L10 10L-10 10Z';

test('a picture defines each paint once, and every paint that it uses', () => {
  // Both paints have the same text, which `picture` uses as the key, so they share one gradient.
  const svg = picture(40, 40, shape(square, down('#fff', '#000')) + clipped(square, oval(0, 0, 9, 9, down('#fff', '#000'))));
  expect(svg.match(/<linearGradient/g)).toHaveLength(1);
  expect(openReferences(svg)).toEqual([]);
  expect(() => picture(40, 40, shape(square, 'url(#plaid|#fff)'))).toThrow('plaid');
});

test('pictures inside another picture keep their own paints', () => {
  // Each picture numbers its paints from `d0`, so the guests need the prefixes `g0` and `g1` to
  // stay apart from the outer one.
  const guests = ['#f00', '#00f'].map((colour, i) => inset(picture(40, 40, shape(square, down(colour, '#000'))), `g${i}`));
  const svg = picture(80, 40, guests.join('') + shape(square, down('#0f0', '#000')));
  expect(openReferences(svg)).toEqual([]);
  const names = [...svg.matchAll(/<linearGradient id="(\w+)"/g)].map((match) => match[1]);
  expect(new Set(names).size).toBe(3);
});

test('bending a drawing moves its outlines, its clipping paths and its ovals', () => {
  const drawing = clipped(square, shape(square, '#fff') + oval(1, 2, 3, 3, '#000'));
  const moved = bentDrawing(drawing, ([x, y]) => [x + 100, y]);
  expect(moved).toBe(clipped('M90 -10L110 -10L110 10L90 10Z', shape('M90 -10L110 -10L110 10L90 10Z', '#fff') + oval(101, 2, 3, 3, '#000')));
});

test('a mistake in a list of points throws an error', () => {
  expect(pointsOf('1,2 -3,.5')).toEqual([
    [1, 2],
    [-3, 0.5],
  ]);
  // A double space or an empty text gives an empty part, which counts as one number instead of
  // two.
  for (const mistake of ['1,2 3', '1,2  3,4', '1,x', '']) expect(() => smooth(mistake), mistake).toThrow('numbers');
});

function openReferences(svg: string) {
  // Lists the names that are referred to but have no matching `id`.
  return [...svg.matchAll(/(?:url\(|href=")#([^")]*)/g)].map((match) => match[1]).filter((name) => !svg.includes(`id="${name}"`));
}
