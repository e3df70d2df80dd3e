/*
 * Spreads six copies of one branching twig around a boss.
 */
import { ink } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, dots, line, shape, smooth, tube } from '#art/draw';

/**
 * A stem and three side twigs that start on its middle line, joined into one path. The ink is
 * drawn first and the fill covers its inner half, so no outline crosses the joints.
 */
const branch =
  smooth(tube('0,0,9 40,-3,9 84,2,8 124,-4,6')) +
  smooth(tube('36,0,7 58,-22,7 88,-30,6')) +
  smooth(tube('62,0,7 84,20,7 110,26,6')) +
  smooth(tube('92,0,6 110,-16,6 126,-26,5'));

/** Fans of red coral. */
export default spread(
  6,
  line(branch, ink, 6.4) +
    shape(branch, across('#ff4a5a', '#ff8a7a 60%', '#ffd0b0')) +
    dots('30,-2 56,-1 82,2 108,-1 66,-26 90,22', '#fff0e0', 5),
  boss('#6ae0ff', '#ff6a6a'),
  { last: 0.66 },
);
