/*
 * Builds round-cornered portraits and the simple features that go on them, all as strings of
 * drawing around (0,0). A caller joins skin, eyes, mouth and cheeks in the order in which they
 * cover each other, and hands the result to the portrait. There it comes after the water, light
 * streaks and pale dots, and one clip cuts them all to the same window.
 */
import { deep } from './cannons/parts';
import { ball, blend, clipped, down, line, oval, type Points, picture, shape, smooth, solid } from './draw';
import { ink } from './items';

/**
 * The sides lie 40 from the middle, so half of the 3.4 wide outline reaches 41.7, just inside the
 * picture's edge at 42.
 */
const window = 'M-26 -40L26 -40Q40 -40 40 -26L40 26Q40 40 26 40L-26 40Q-40 40 -40 26L-40 -26Q-40 -40 -26 -40Z';

/** A player's portrait: a character in front of water of this colour. */
export const head = (water: string, someone: string) =>
  picture(
    84,
    84,
    line(window, ink, 3.4) +
      clipped(
        window,
        shape(window, down(blend(water, '#ffffff', 0.55), water, deep(water))) +
          shape('M-30 -42L-12 -42L-34 42L-42 42L-42 10ZM8 -42L24 -42L16 42L-8 42Z', '#ffffff24') +
          [
            [-31, -24, 4],
            [-25, -33, 2.6],
            [32, -30, 3.4],
            [33, -14, 2.2],
          ]
            .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r, '#ffffff70'))
            .join('') +
          someone,
      ),
  );

/** Skin or fur, lit from above left. */
export const skin = (outline: Points, colour: string, width = 2.8) =>
  solid(smooth(outline), ball(blend(colour, '#ffffff', 0.5), `${colour} 50%`, deep(colour)), ink, width);

/** Two eyes that look at the viewer. */
export const look = (apart: number, y: number, r: number, iris = '#4a2a1a') =>
  [-apart, apart]
    .map(
      (x) =>
        oval(x, y, r + 1.8, r * 1.1 + 1.8, ink) +
        oval(x, y, r, r * 1.1, '#fff') +
        oval(x * 0.94, y + r * 0.1, r * 0.72, r * 0.8, iris) +
        oval(x * 0.94, y + r * 0.14, r * 0.46, r * 0.54, '#1a0f14') +
        oval(x * 0.94 - r * 0.26, y - r * 0.24, r * 0.28, r * 0.28, '#fff'),
    )
    .join('');

/**
 * A quadratic curve goes only half-way to its control point, hence the doubled depth: with `y` 10
 * and `depth` 5 the control point is at 20 and the lip at 15.
 */
export const smile = (y: number, half: number, depth: number, tongue = false) =>
  tongue
    ? line(`M${-half} ${y}Q0 ${y + depth * 2} ${half} ${y}Z`, ink, 4) +
      shape(`M${-half} ${y}Q0 ${y + depth * 2} ${half} ${y}Z`, '#7a1420') +
      oval(0, y + depth * 0.72, half * 0.46, depth * 0.3, '#ff7a7a')
    : line(`M${-half} ${y}Q0 ${y + depth * 2} ${half} ${y}`, ink, 2.8);

export const cheeks = (apart: number, y: number, colour = '#ff7a6a90') => [-apart, apart].map((x) => oval(x, y, 5.4, 3.6, colour)).join('');
