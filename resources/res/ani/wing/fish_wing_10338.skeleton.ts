/*
 * Makes a wing from two parts, a moon with hanging stars and a cloud, which have their own place,
 * angle and scale. In the first part the stars are drawn after their threads and hide the lower
 * ends.
 */
import { bulge, gold, ink, piece, star } from '#art/cannons/parts';
import { boss } from '#art/cannons/spread';
import { wing } from '#art/cannons/wing';
import { across, down, line, lines, oval, smooth } from '#art/draw';

/**
 * The outer edge reaches x 152 and the inner edge comes back through x 106, so the horns at x 52
 * point towards the boss.
 */
const moon = smooth('52,-88 52,-88 114,-74 152,-28 152,28 114,74 52,88 52,88 92,50 106,0 92,-50');
const cloud = smooth('0,14 4,-4 22,-12 34,-28 58,-28 70,-14 90,-18 106,-6 104,12 88,22 20,24');

/** A crescent moon on a cloud. */
export default wing(
  [
    {
      drawing:
        lines('M70 -36L70 -6M50 -50L50 -26', [ink, 6], [gold, 2.6]) +
        piece(star(70, 4, 17), bulge('#fffbe0'), 2.6) +
        piece(star(48, -20, 12), bulge('#fffbe0'), 2.6) +
        piece(moon, across('#fff6b0', '#ffe27a 55%', '#ff9a2a')) +
        oval(126, -22, 9, 12, '#f0a03c90') +
        oval(118, 28, 7, 9, '#f0a03c90') +
        oval(134, 12, 4, 5, '#f0a03c90'),
      at: [14, -14],
      angle: 24,
      scale: 1,
    },
    {
      drawing:
        piece(cloud, down('#ffffff 35%', '#d8d0ff 75%', '#8a8af0')) +
        line('M30 10Q26 -6 42 -8Q54 -8 52 4M74 10Q74 -2 86 -2', '#9a9af0', 3.4),
      at: [38, 22],
      angle: -8,
      scale: 1.1,
    },
  ],
  boss('#fff0a0', '#4a4ab8'),
);
