import { across, ball, bentDrawing, blend, edge, glow, line, oval, type Point, type Points, polygon, shape, smooth } from '../draw';
import { symmetric } from '../skeletons/points';

// Parts of cannons. They are drawn from behind and above, pointing upwards, and (0,0) is the point that the cannon turns about.

export const ink = '#2f1016';
export const gold = '#ffbb2c';

/** The colour in the shade (with a power above 1) or in bright light (below 1). It gets richer, but never grey. */
const lit = (colour: string, power: number, level = 1) =>
  `#${[1, 3, 5]
    .map((i) => Math.round(255 * level * (Number.parseInt(colour.slice(i, i + 2), 16) / 255) ** power))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
export const deep = (colour: string) => lit(colour, 1.7, 0.7);
export const bright = (colour: string) => lit(colour, 0.42);

/** Paint for an upright cylinder of this colour, which is lit from the left. */
export const round = (colour: string) =>
  across(deep(colour), `${bright(colour)} 20%`, `${blend(bright(colour), '#ffffff', 0.6)} 33%`, `${colour} 62%`, deep(colour));
/** Paint for a ball or a bulge. */
export const bulge = (colour: string) => ball(blend(bright(colour), '#ffffff', 0.6), `${colour} 48%`, deep(colour));

export const piece = (d: string, paint: string, width = 3.2) =>
  line(d, ink, width * 2) + shape(d, paint) + edge(d, 'below', 3, `${ink}30`) + edge(d, 'above', 2.4, '#ffffff70');

/** The drawing and its mirror image on the left, both lit from the same side. */
export const pair = (drawing: string) => mirrored(drawing) + drawing;
export const mirrored = (drawing: string) => bentDrawing(drawing, ([x, y]) => [-x, y]);

/** A round upright body. The points are the right half of its outline, from the top down. */
export const column = (half: Points, colour: string) => piece(smooth(symmetric(half)), round(colour));

/** A band around the barrel. It is curved, because the barrel is round. */
export const band = (y: number, half: number, height: number, colour = gold) =>
  piece(`M${-half} ${y}Q0 ${y - 10} ${half} ${y}L${half} ${y + height}Q0 ${y + height - 10} ${-half} ${y + height}Z`, round(colour));

/** The open end of a barrel, with something that glows inside. */
export function mouth(y: number, r: number, colour = gold, inside = '#2a0d18') {
  const bell = symmetric(`${r * 0.66},${y + 28} ${r * 0.66},${y + 28} ${r * 0.95},${y + 13} ${r},${y} ${r},${y}`);
  return (
    piece(smooth(bell), round(colour)) +
    oval(0, y, r + 3, r * 0.36 + 3, ink) +
    oval(0, y, r, r * 0.36, round(colour)) +
    oval(0, y + 0.6, r * 0.72, r * 0.24, ink) +
    oval(0, y + 1.6, r * 0.62, r * 0.17, glow(bright(inside), `${inside} 60%`, deep(inside)))
  );
}

/** The round housing above the point that the cannon turns about. */
export const housing = (r: number, rim = gold, face = '#2f7fd6') =>
  oval(0, 8, r + 3.2, r * 0.93 + 3.2, ink) +
  oval(0, 8, r, r * 0.93, bulge(rim)) +
  oval(0, 8, r * 0.7, r * 0.65, ink) +
  oval(0, 8, r * 0.63, r * 0.58, bulge(face)) +
  rivets(8, r * 0.85, 6);

/** Rivets in a circle around (0, y). */
const rivets = (y: number, r: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const turn = ((i + 0.5) / count) * 2 * Math.PI;
    const [x, up] = [Math.sin(turn) * r, y + Math.cos(turn) * r * 0.93];
    return oval(x, up, 3.6, 3.4, '#5a2a08') + oval(x - 0.7, up - 0.8, 2.2, 2, '#fff3c0');
  }).join('');

export const gem = (r: number, colour: string) =>
  oval(0, 8, r + 3, r * 0.93 + 3, ink) +
  oval(0, 8, r, r * 0.93, ball('#ffffff', `${bright(colour)} 30%`, `${colour} 62%`, deep(colour))) +
  oval(-r * 0.34, 8 - r * 0.4, r * 0.34, r * 0.22, '#ffffffe0');

/** A closed outline around (x, y). `reach` returns the distance of each corner. */
const around = (x: number, y: number, corners: number, reach: (corner: number) => number) =>
  polygon(
    Array.from({ length: corners }, (_, i): Point => {
      const turn = (i / corners) * 2 * Math.PI;
      return [x + Math.sin(turn) * reach(i), y - Math.cos(turn) * reach(i)];
    }),
  );
export const star = (x: number, y: number, size: number) => around(x, y, 10, (i) => (i % 2 ? size * 0.48 : size));
/** Rays or spines around (0, y). If there is a second reach, every other ray has that length. */
export const rays = (y: number, count: number, foot: number, reach: number, second = reach) =>
  around(0, y, count * 2, (i) => (i % 2 ? foot : i % 4 ? second : reach));
/** A toothed wheel. */
export const cog = (x: number, y: number, r: number, teeth: number) => around(x, y, teeth * 4, (i) => (i % 4 < 2 ? r : r * 0.78));
