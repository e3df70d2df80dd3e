/*
 * Places the same glassy wing twice, a smaller one turned down and a larger one turned up.
 */
import { bulge, piece } from '#art/cannons/parts';
import { wing } from '#art/cannons/wing';
import { across, line, outlined, smooth } from '#art/draw';

/**
 * Both wings use this drawing, so a change shows in each. The veins are see-through and let the
 * colours below shine through, while the dark cell near the tip is painted last to stay solid.
 */
const glass =
  piece(smooth('0,-4 40,-15 100,-22 150,-16 166,0 150,13 100,16 40,11 0,5'), across('#c8fff0', '#7af0d8 35%', '#5ac8ff 80%', '#a8a0ff')) +
  line(
    'M4 0Q80 -8 158 -2M30 -2L44 10M50 -4L66 13M74 -5L90 14M98 -6L112 14M122 -5L134 12M44 -4L56 -16M70 -6L84 -19M96 -6L108 -20M120 -5L132 -18',
    '#0a7a9a90',
    2.2,
  ) +
  outlined(smooth('138,-12 152,-9 150,-2 138,-4'), '#2a5ae0', '#14307a', 1.6);

/** The two thin wings of a dragonfly. */
export default wing(
  [
    { drawing: glass, at: [20, 10], angle: -12, scale: 0.86 },
    { drawing: glass, at: [20, -4], angle: 26, scale: 1.04 },
  ],
  piece(smooth('8,-18 24,-22 34,-8 34,10 22,24 8,18'), bulge('#1fb890')),
);
