import { bright, deep } from '../../cannons/parts';
import {
  ball,
  blend,
  clipped,
  edge,
  line,
  lines,
  oval,
  type Point,
  type Points,
  palette,
  shade,
  shape,
  slant,
  smooth,
  tube,
} from '../../draw';

// Helpers that all characters of the old legend share.

export const gold = slant('#fff6b8', '#ffc53a 42%', '#b85a0c');
export const steel = slant('#ffffff', '#c9d6f2 42%', '#66779f');
export const bone = slant('#ffffff', '#fbeccb 45%', '#c79a78');

/** Paint for a thing in this colour, lit from above left. */
export const dyed = (colour: string) => slant(blend(bright(colour), '#ffffff', 0.3), `${colour} 45%`, deep(colour));

/** Returns a function that draws solid parts with this ink, in a colour or a paint. Marks are cut off at the part's edge. */
export const pieces =
  (ink: string, { width = 5, rim = `${palette.rim}70`, dusk = ink } = {}) =>
  (outline: Points, paint: string, marks = '') => {
    const d = smooth(outline);
    return (
      line(d, ink, width * 2) +
      shape(d, paint.startsWith('#') ? dyed(paint) : paint) +
      (marks && clipped(d, marks)) +
      shape(d, shade(dusk)) +
      edge(d, 'below', width, rim) +
      edge(d, 'above', width, '#ffffff80')
    );
  };

/** A ribbon, a scarf or a loop of hair. `along` has the points in its middle, each as 'x,y,half the width'. */
export const ribbon = (along: string, ink: string, [dark, light, gloss]: readonly [string, string, string], width = 5) => {
  const d = smooth(tube(along));
  const middle = along.split(' ').map((point) => point.split(',').map(Number) as [number, number, number]);
  const inner = smooth(tube(middle.map(([x, y, r]) => [x, y, r * 0.72])));
  const shine = smooth(tube(middle.map(([x, y, r]) => [x - r * 0.2, y - r * 0.32, r * 0.16])));
  return line(d, ink, width * 2) + shape(d, dark) + shape(inner, light) + shape(shine, gloss);
};

/** A hem or a strap: a coloured line with a dark and a light edge. */
export const trim = (d: string, ink: string, size: number, colour = '#ffc53a') =>
  lines(d, [ink, size + 7], [colour, size], ['#fff3b8', size * 0.3]);

export const gem = (x: number, y: number, r: number, ink: string, colour = '#ff4a5a') =>
  oval(x, y, r + 4, r + 4, ink) +
  oval(x, y, r, r, ball('#ffffff', `${bright(colour)} 25%`, `${colour} 60%`, deep(colour))) +
  oval(x - r * 0.35, y - r * 0.4, r * 0.32, r * 0.24, '#ffffffe0');

/** The spiral eye of a character that has been hit. */
export const spiral = (x: number, y: number, r: number, ink: string) => {
  const d = smooth(
    Array.from({ length: 15 }, (_, i): Point => [x + (Math.cos(i * 0.8) * i * r) / 15, y + (Math.sin(i * 0.8) * i * r) / 15]),
    false,
  );
  return oval(x, y, r * 1.2, r * 1.2, ink) + oval(x, y, r, r, '#ffffff') + line(d, ink, r * 0.2);
};
