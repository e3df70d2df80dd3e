/*
 * Draws the parts from which the ships are put together, as SVG strings with one shared ink. Each
 * part is placed by a point that suits it, such as the middle of a sail's upper edge or of a
 * barrel's foot. `sail` and `furled` put the same spar at the same place, so one can replace the
 * other without the spar moving.
 */
import { deep } from '../cannons/parts';
import { blend, down, line, lines, oval, type Points, place, shape, slant, smooth, tube } from '../draw';
import { moulded } from '../skeletons/moulded';

// Parts of ships.

export const ink = '#3a1408';
export const piece = moulded({ ink, width: 3 });
/**
 * Three strokes on one path, from wide to narrow. With the width 5 they are 11, 5 and 1.5 wide,
 * which leaves 3 of ink on both sides of the wood and a thin light in its middle.
 */
export const spar = (d: string, wood: string, width = 5) => lines(d, [ink, width + 6], [wood, width], ['#ffffff50', width * 0.3]);

/** A square sail full of wind. The middle of its upper edge is at (`x`, `top`). */
export const sail = (x: number, top: number, half: number, high: number, colour: string, emblem = '') => {
  // The right edge bulges to 1.42 of `half` and the left edge bends inwards to 0.62, so the wind
  // seems to blow to the right. With `x` -6 and `half` 36 the edges reach about 45 and -28.
  const points: Points = [
    [x - half, top],
    [x - half, top],
    [x + half, top - 3],
    [x + half, top - 3],
    [x + half * 1.42, top + high * 0.45],
    [x + half * 1.1, top + high],
    [x + half * 1.1, top + high],
    [x - half * 1.05, top + high + 4],
    [x - half * 1.05, top + high + 4],
    [x - half * 0.62, top + high * 0.5],
  ];
  // Both seams bow to the right by about a quarter of `half`, to follow the bulge.
  const seams = `M${x - half * 0.3} ${top}Q${x + half * 0.2} ${top + high / 2} ${x - half * 0.34} ${top + high + 4}M${x + half * 0.36} ${top}Q${x + half * 0.84} ${top + high / 2} ${x + half * 0.4} ${top + high + 4}`;
  // The spar comes first, so the sail hangs in front of it and only its ends stick out. The emblem
  // isn't moved with the sail: its drawing must already be in the ship's coordinates.
  return (
    spar(`M${x - half - 5} ${top}L${x + half + 5} ${top - 3}`, '#a8602e', 4) +
    piece(points, slant('#ffffff', `${colour} 45%`, blend(colour, deep(colour), 0.55)), line(seams, `${deep(colour)}50`, 2.4) + emblem)
  );
};

/** The same sail, rolled up. */
export const furled = (x: number, top: number, half: number, colour: string) =>
  spar(`M${x - half - 5} ${top}L${x + half + 5} ${top - 3}`, '#a8602e', 4) +
  piece(
    tube([
      [x - half, top + 5, 5],
      [x - half * 0.5, top + 7, 7],
      [x, top + 5, 6],
      [x + half * 0.5, top + 6, 7],
      [x + half, top + 2, 5],
    ]),
    down('#ffffff', `${colour} 50%`, blend(colour, deep(colour), 0.6)),
  ) +
  line([-0.72, 0, 0.72].map((part) => `M${x + half * part} ${top - 3}L${x + half * part} ${top + 11}`).join(''), ink, 3);

/**
 * The point (`x`, `y`) is the upper corner at the mast. The flag reaches 40 to the left and has a
 * notch 8 deep.
 */
export const pennant = (x: number, y: number, colour: string) =>
  piece(
    [
      [x, y],
      [x, y],
      [x - 20, y + 2],
      [x - 40, y - 2],
      [x - 40, y - 2],
      [x - 32, y + 7],
      [x - 40, y + 15],
      [x - 40, y + 15],
      [x - 20, y + 17],
      [x, y + 14],
      [x, y + 14],
    ],
    down(blend(colour, '#ffffff', 0.35), colour),
  );

export const portholes = (places: readonly (readonly [number, number])[], light: string) =>
  places.map(([x, y]) => oval(x, y, 6, 6, ink) + oval(x, y, 4, 4, '#ffd24a') + oval(x, y, 2.6, 2.6, light)).join('');

/**
 * With `size` 1 the fish is 36 long and looks to the right.
 */
export const fish = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    shape(smooth('16,0 8,-7 -4,-7 -12,-1 -12,-1 -20,-7 -20,-7 -17,0 -20,7 -20,7 -12,1 -12,1 -4,7 8,7'), '#e8603a') +
      oval(9, -2, 1.8, 1.8, '#fff'),
    { scale: size },
  );

export const barrel = (x: number, y: number) =>
  piece(
    [
      [x - 10, y - 26],
      [x - 10, y - 26],
      [x + 10, y - 26],
      [x + 10, y - 26],
      [x + 14, y - 13],
      [x + 10, y],
      [x + 10, y],
      [x - 10, y],
      [x - 10, y],
      [x - 14, y - 13],
    ],
    slant('#f0b06a', '#b8682e 50%', '#7a3816'),
    line(`M${x - 14} ${y - 19}L${x + 14} ${y - 19}M${x - 14} ${y - 7}L${x + 14} ${y - 7}`, '#7f95c0', 3.4),
  );
