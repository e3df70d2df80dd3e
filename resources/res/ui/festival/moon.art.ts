/*
 * Draws a moon in its glow and, as a separate picture, a bank of clouds with two blossoms.
 */
import { ball, glow, line, onBothSides, oval, picture, place } from '#art/draw';
import { ink } from '#art/items';
import { blossom, cloud } from '#art/windows/ornaments';

/**
 * Centre and radius of each crater. They stay within 75 of the middle, clear of the edge at 84.
 */
const craters = [
  [-46, -38, 15],
  [30, -56, 10],
  [54, 8, 17],
  [-14, 16, 11],
  [-58, 26, 9],
  [10, -20, 7],
  [16, 56, 13],
] as const;

/**
 * A crater is a dark oval under a lighter, smaller one that is moved down and to the right, so a
 * dark rim remains at the upper left.
 */
const disc =
  oval(0, 0, 88, 88, ink) +
  oval(0, 0, 84, 84, ball('#fffff4', '#fff4c0 52%', '#ffcf6e')) +
  craters
    .map(([x, y, r]) => oval(x, y, r, r * 0.92, '#f0b85088') + oval(x + r * 0.1, y + r * 0.12, r * 0.82, r * 0.74, '#ffe29a'))
    .join('') +
  line('M-70 -34Q-50 -72 -8 -76', '#ffffffd0', 6);

/** The full moon with clouds below it. */
export default {
  moon: picture(250, 250, oval(0, 0, 124, 124, glow('#fff2b0c0 60%', '#ffd25a60 80%', '#ffd25a00')) + disc),
  clouds: picture(
    252,
    86,
    onBothSides(place(84, 10, cloud, { scale: 0.94 })) +
      place(-28, 14, cloud, { scale: 1.05 }) +
      place(34, 18, cloud, { scale: 0.95, flip: true }) +
      place(-6, 16, blossom, { scale: 0.86 }) +
      place(14, 26, blossom, { scale: 0.62, angle: 24 }),
  ),
};
