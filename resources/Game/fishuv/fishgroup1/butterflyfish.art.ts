/*
 * Describes a butterflyfish. The order of its marks matters, because later ones cover earlier
 * ones: the thin lines lie over the broad stripe, and the dark spot lies on a larger white one,
 * which leaves a white ring 2.5 wide.
 */
import { line, oval, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';
import { stripe } from '#art/fish/marks';

const ink = '#3a2206';
/**
 * Five curves in one path, so that a single `line` call draws them. They lean towards the tail on
 * their way down: for x = 6, the curve runs from 22,-46 to -8,44.
 */
const thin = [-34, -24, -14, -4, 6].map((x) => `M${x + 16} -46Q${x + 8} -10 ${x - 14} 44`).join('');

export default strip(
  'butterflyfish',
  12,
  fish({
    ink,
    body: '64,8 64,4 48,-2 36,-18 14,-36 -12,-38 -34,-22 -43,-7 -43,8 -34,24 -12,38 14,34 36,19 50,10',
    skin: ['#fff06a', '#ffe04a 45%', '#ffb81f'],
    finPaint: slant('#fff7a0', '#ffd02a', '#f08a10'),
    fins: [
      { root: '-39,-8 -39,9', tips: '-58,-16 -62,-6 -62,7 -58,17', beat: 5, border: '#fff' },
      { root: '24,-28 -38,-14', tips: '14,-48 2,-53 -12,-54 -28,-52 -46,-38 -49,-20', notch: 0.16 },
      { root: '10,32 -38,14', tips: '-6,50 -24,54 -42,42 -48,22' },
    ],
    side: [{ root: '12,6 9,16', tips: '-4,2 -11,10 -9,20 0,23', beat: 22 }],
    marks:
      stripe(14, 60, { bow: 14 }) +
      line(thin, '#f08a10', 2.4) +
      stripe(27, 11, { bow: 6, paint: '#2c1c12' }) +
      oval(-24, -18, 10, 10, '#fff') +
      oval(-24, -18, 7.5, 7.5, '#2c1c12'),
    eye: [33, -3, 7.5],
    face: line('M63 7L54 7', ink, 1.8),
  }),
);
