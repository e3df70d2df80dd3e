import { blend, glow, oval, type Point, picture, shape } from '#art/draw';

/** A point on the edge of a cell. `part` runs from 0 to 1 clockwise around the cell, beginning at the top. */
function edge(part: number, half: number): Point {
  const turn = part * 2 * Math.PI;
  // The shape is between a circle and a square.
  const reach = half / (Math.abs(Math.cos(turn)) ** 5 + Math.abs(Math.sin(turn)) ** 5) ** (1 / 5);
  return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
}

const twinkle = ([x, y]: Point, size: number) =>
  size < 1.5
    ? ''
    : oval(x, y, size, size, glow('#fffbd0b0', '#ffe27a00')) +
      shape(
        `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`,
        '#ffffff',
      );

/** Stars around the cell, which appear and disappear at different times. */
const stars = (time: number) =>
  [0.06, 0.2, 0.34, 0.46, 0.6, 0.73, 0.88]
    .map((part, i) => {
      const beat = Math.sin(Math.PI * ((time + i * 0.37) % 1));
      return twinkle(edge(part, 46 - (i % 3) * 5), beat * beat * (i % 2 ? 11 : 16));
    })
    .join('');

/** A light that runs around the cell with a tail behind it. */
const comet = (head: number, half: number, colour: string, long = 0.3) =>
  Array.from({ length: 30 }, (_, i) => {
    const rest = 1 - i / 30;
    const [x, y] = edge(head - i * (long / 30), half);
    const r = 3 + 9 * rest;
    return oval(
      x,
      y,
      r,
      r,
      glow(i < 4 ? '#ffffff' : blend(colour, '#ffffff', 0.3 * rest), `${colour}${alpha(rest * 0.6)} 45%`, `${colour}00`),
    );
  })
    .reverse()
    .join('');
const alpha = (part: number) =>
  Math.round(part * 255)
    .toString(16)
    .padStart(2, '0');

const frames = (name: string, count: number, size: number, draw: (time: number) => string) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}_${i + 1}`, picture(size, size, draw(i / count))]));

/** Effects for valuable cells: stars for all of them, a purple light for rare ones, and two golden lights for the rarest. */
export default {
  ...frames('star', 9, 124, stars),
  ...frames('z', 10, 184, (time) => comet(time, 76, '#d05aff')),
  ...frames('zb', 13, 184, (time) => comet(time, 76, '#ffb02e', 0.36) + comet(time + 0.5, 76, '#ffe04a', 0.36)),
};
