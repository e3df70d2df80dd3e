import { deep } from './cannons/parts';
import { ball, blend, clipped, down, faded, glow, line, oval, type Point, picture, place, polygon, shape, smooth, solid } from './draw';
import { gold, ink, star, thing } from './items';

// Parts of celebrations.

/** A spinning coin, from its face to its edge. */
export const coins = [1, 0.62, 0.24].map((wide) => {
  const r = 19;
  const disc = (size: number, paint: string) => oval(0, 0, r * wide * size, r * size, paint);
  const motif = `<g transform="scale(${wide} 1)">${shape(star(8.4), '#b8640a') + place(-0.6, -1, shape(star(7.2), '#fff6b8'))}</g>`;
  return picture(
    50,
    50,
    oval(0, 0, r * wide + 3, r + 3, ink) +
      disc(1, down('#fffbd0', '#ffd23e 40%', '#e08a14')) +
      disc(0.76, '#c87a10') +
      disc(0.7, down('#f5a526', '#ffd860')) +
      motif,
  );
});

/** Scraps of coloured paper. */
export const confetti = ['#ff5a4a', '#4fd06a', '#3fb8ff', '#ffd83c', '#d070ff'].map((colour, i) =>
  picture(
    20,
    20,
    shape(i % 2 ? 'M-7 -4L6 -6L7 4L-6 6Z' : smooth('-7,0 -2,-5 6,-3 7,2 1,2 -5,5'), down(blend(colour, '#ffffff', 0.4), deep(colour))),
  ),
);

/** A star that flies through the air. */
export const spark = picture(
  40,
  40,
  shape('M0 -19Q1.6 -1.6 19 0Q1.6 1.6 0 19Q-1.6 1.6 -19 0Q-1.6 -1.6 0 -19Z', '#fffbe0') + oval(0, 0, 5, 5, '#ffffff'),
);

export const crown = (width: number) =>
  place(
    0,
    0,
    thing('-40,22 -40,22 -48,-18 -48,-18 -22,2 0,-34 0,-34 22,2 48,-18 48,-18 40,22 40,22 0,27', gold, 4) +
      [
        [-48, -20, 6],
        [0, -37, 7],
        [48, -20, 6],
      ]
        .map(([x = 0, y = 0, r = 0]) => oval(x, y, r + 3, r + 3, ink) + oval(x, y, r, r, ball('#fff', '#ff8a6a 40%', '#c01a2a')))
        .join('') +
      solid(smooth('-39,12 0,17 39,12 39,12 38,23 38,23 0,28 -38,23 -38,23'), down('#ff8a5c', '#c0202a'), ink, 3) +
      [-22, 0, 22].map((x) => oval(x, 19 - Math.abs(x) * 0.08, 4.6, 4.6, ink) + oval(x, 19 - Math.abs(x) * 0.08, 3, 3, '#8af0ff')).join(''),
    { scale: width / 100 },
  );

/**
 * Rays of light behind something precious, centred on (0,0). Their sides are soft, and they fade towards `reach`. They are added to the
 * colours below them, and white, because yellow light on blue water would look green.
 */
export function sunburst(reach: number, count: number): string {
  const wedges = (wide: number) =>
    Array.from({ length: count }, (_, i) => {
      const [middle, half] = [(i * 2 * Math.PI) / count, ((i % 2 ? 0.42 : 0.66) * wide * Math.PI) / count];
      const edge = (turn: number): Point => [Math.cos(turn) * reach * 1.1, Math.sin(turn) * reach * 1.1];
      return polygon([[0, 0], edge(middle - half), edge(middle + half)]);
    }).join('');
  const light = oval(0, 0, reach, reach, glow('#fffdf2', '#fff2ead8 22%', '#bfe6ff80 58%', '#8fd4ff00'));
  return (
    [1, 0.86, 0.72, 0.58].map((wide) => faded(0.24, clipped(wedges(wide), light))).join('') +
    oval(0, 0, reach * 0.62, reach * 0.62, glow('#fff8ea', '#ffdcc070 45%', '#ffcfc000'))
  );
}

/** The plate of a banner, centred on (0,0). */
export const plate = (half: number, high: number, colour: string) => {
  const edge = (inset: number) => {
    const [x, y] = [half - inset, high - inset];
    return `M${-x} ${-y}Q0 ${-y - 14} ${x} ${-y}L${x} ${y}Q0 ${y - 14} ${-x} ${y}Z`;
  };
  return (
    line(edge(0), ink, 9) +
    shape(edge(0), down('#fff6b0', '#ffc83a 45%', '#b8640a')) +
    shape(edge(6), ink) +
    shape(edge(8.5), down(blend(colour, '#ffffff', 0.42), `${colour} 45%`, deep(colour))) +
    shape(
      `M${-half + 14} ${-high + 14}Q0 ${-high} ${half - 14} ${-high + 14}L${half - 18} ${-high + 30}Q0 ${-high + 18} ${-half + 18} ${-high + 30}Z`,
      '#ffffff40',
    )
  );
};

/** The end of a banner's ribbon. It is joined at (0,0) and hangs to the right. */
export const tail = (long: number, high: number, colour: string) =>
  solid(
    polygon([
      [-30, -high],
      [long, -high + 4],
      [long - 26, 2],
      [long, high + 6],
      [-30, high],
    ]),
    down(colour, deep(colour)),
    ink,
    4,
  ) + line(`M-24 ${-high + 9}L${long - 14} ${-high + 12}M-24 ${high - 9}L${long - 14} ${high - 4}`, '#ffc83a', 3.4);
