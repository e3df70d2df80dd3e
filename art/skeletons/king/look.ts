import { edge, type Finish, line, type Points, shape, slant, smooth, solid } from '../../draw';

export const ink = '#24103a';
export const width = 5;
export const bonePaint = slant('#fffdf0', '#f2dfb2 50%', '#c29a62');
export const goldPaint = slant('#fff6b8', '#ffc53a 45%', '#b5600f');
export const coatPaint = slant('#a04df0', '#5a1fb0 45%', '#2c0f6b');

/** A part of the king: with an outline, shaded, lit from above left. */
export const piece = (d: string, paint: string, finish: Finish = {}) =>
  solid(d, paint, ink, width, { light: '#ffffff90', lightWidth: 1.1, rim: '#ff9ad060', rimWidth: 1.2, ...finish });

/** Several shapes with a common outline, as if they had grown together. */
export const grown = (shapes: readonly string[], paint: string) =>
  shapes.map((d) => line(d, ink, width * 2)).join('') +
  shapes.map((d) => shape(d, paint) + edge(d, 'below', width, '#ff9ad050') + edge(d, 'above', width, '#ffffff80')).join('');

/** Fingers and other thin round things along lines. */
export const sticks = (lines: readonly Points[], size: number, colour: string) => {
  const all = lines.map((points) => smooth(points, false)).join('');
  return (
    line(all, ink, size + width * 1.6) +
    line(all, colour, size) +
    `<g transform="translate(-1.5 -2)">${line(all, '#ffffffb0', size * 0.3)}</g>`
  );
};
