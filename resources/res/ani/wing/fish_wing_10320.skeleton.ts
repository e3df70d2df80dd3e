import { knob } from '#art/cannons/inked';
import { bulge, piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, line } from '#art/draw';

/** Half a shell with pearls. */
export default spread(
  7,
  piece('M0 -4L100 -21Q126 -22 130 0Q126 22 100 21L0 4Z', across('#c05ad0', '#ff9ad0 50%', '#fff0e0')) +
    line('M20 0L112 0', '#c04a9a80', 3) +
    knob(136, 0, 8.4, 8.4, bulge('#ffffff')),
  boss('#ffffff', '#ffb0d8'),
  { from: 70, to: -38, last: 0.72 },
);
