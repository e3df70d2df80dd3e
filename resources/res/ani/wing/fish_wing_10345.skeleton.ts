import { piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, line } from '#art/draw';

/** The keys of a grand piano. */
export default spread(
  9,
  piece('M0 -5L144 -17Q150 -16 150 -12L150 12Q150 16 144 17L0 5Z', across('#c8d0f0', '#ffffff 40%')) +
    piece('M10 -14L92 -22L92 -6L10 -4Z', across('#5a5a7a', '#1a1a2e'), 2.4) +
    line('M20 -11L84 -18', '#ffffff80', 2.4),
  boss('#ff5a9a', '#34344e'),
  { from: 80, to: -44, last: 0.78 },
);
