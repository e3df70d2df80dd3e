import { down, glow, lines, oval, picture, polygon, shape } from '#art/draw';
import { ink, thing } from '#art/items';

const mark = 'M-8 -15L-8 15M-8 -12L9 -3L-8 6M1 2L10 15';

/** A rune stone. The game writes beside it what the stone adds. */
export default {
  rune_award: picture(
    76,
    84,
    oval(0, 0, 37, 40, glow('#e8a0ff', '#b05aff90 55%', '#8a3af000')) +
      thing('-4,-34 14,-30 26,-10 22,20 8,34 -14,32 -26,12 -22,-20', '#7a5ac8', 3.6) +
      shape(polygon('-4,-28 9,-25 -14,-12 -17,-16'), '#ffffff50') +
      lines(mark, [ink, 9], [down('#ffffff', '#ffb0ff'), 4.6]),
  ),
};
