/*
 * Spreads four copies of one cloud around a yellow and white boss.
 */
import { piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { down, line, smooth } from '#art/draw';

/**
 * The curls drawn over the cloud have fixed coordinates that follow these bumps, so move both
 * together.
 */
const puff = smooth(
  '0,12 2,-8 18,-16 28,-32 52,-34 64,-24 84,-36 106,-28 112,-14 132,-14 142,0 134,16 112,20 96,28 76,22 54,30 30,24 12,24',
);

/** White clouds. */
export default spread(
  4,
  piece(puff, down('#ffffff 35%', '#d0ecff 70%', '#7ac0f8')) +
    line('M30 10Q26 -6 42 -10Q54 -10 52 2M84 8Q82 -8 98 -10Q110 -8 106 4', '#8ac8f8', 3.6),
  boss('#ffe23c', '#e8f6ff'),
  { from: 64, to: -32, last: 0.66 },
);
