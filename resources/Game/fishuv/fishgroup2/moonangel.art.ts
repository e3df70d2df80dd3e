/*
 * Describes a fish with very long fins for `fish`, which gets its outline, paints and fin timings
 * as plain data. The upper and lower veils have mirrored roots and tips, and `folds` draws
 * matching lines for either one by multiplying the y values by `side`. For -1, its first line
 * becomes M8 -42Q-8 -78 -74 -95.
 */
import { across, dots, line, shape, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';
import { stripe } from '#art/fish/marks';

const ink = '#2b1a5e';
const veil = across('#8a6cf0', '#c9b0ff 35%', '#fff3c8 80%', '#fff');
/**
 * Both curves join the same two end points. At half height the outer one reaches x -28 and the
 * inner one about -17, which leaves a crescent about 11 wide. It is used twice in `marks`, for the
 * fill and for the line around it.
 */
const moon = 'M-4 -31C-36 -24 -36 24 -4 31C-21 15 -21 -15 -4 -31Z';
/** The folds of the long fins, which run back to the fins' tips. */
const folds = (side: 1 | -1) =>
  line(
    [
      [8, 42, -8, 78, -74, 95],
      [-2, 43, -18, 70, -86, 92],
      [-14, 40, -28, 62, -62, 78],
    ]
      .map(([x = 0, y = 0, x1 = 0, y1 = 0, x2 = 0, y2 = 0]) => `M${x} ${side * y}Q${x1} ${side * y1} ${x2} ${side * y2}`)
      .join(''),
    '#5b3fc490',
    1.8,
  ) +
  dots(
    [
      [-20, side * 84],
      [-42, side * 92],
      [-4, side * 68],
      [-36, side * 74],
    ],
    '#fff',
    4,
  );

/**
 * The two veils must be edited as a pair to stay mirrored. The lower one has `phase` 0.4, so they
 * do not beat together.
 */
export default strip(
  'moonangel',
  12,
  fish({
    ink,
    swing: 0.1,
    body: '52,4 47,-5 34,-21 14,-38 -8,-43 -26,-33 -37,-12 -37,12 -26,33 -8,43 14,38 34,22 47,12',
    skin: ['#fff', '#e4ecff 45%', '#b3bfff'],
    finPaint: veil,
    fins: [
      {
        root: '-33,-10 -33,10',
        tips: '-52,-24 -78,-36 -94,-34 -76,-18 -70,0 -76,18 -94,34 -78,36 -52,24',
        beat: 8,
        marks: line('M-40 -6L-72 -26M-40 6L-72 26M-42 0L-62 0', '#5b3fc490', 1.8),
      },
      { root: '18,-34 -26,-28', tips: '10,-58 -8,-80 -40,-95 -84,-100 -118,-92 -84,-86 -56,-70 -40,-48', beat: 9, marks: folds(-1) },
      { root: '18,34 -26,28', tips: '10,58 -8,80 -40,95 -84,100 -118,92 -84,86 -56,70 -40,48', beat: 9, phase: 0.4, marks: folds(1) },
      { root: '30,24 22,30', tips: '26,48 8,76 -8,92 4,70 14,48', beat: 12, phase: 0.3, marks: '' },
    ],
    side: [{ root: '14,3 10,14', tips: '-4,-4 -13,4 -12,17 0,20', beat: 24, paint: slant('#fff', '#ffe08a') }],
    marks: stripe(22, 8, { bow: 5, paint: '#6a4fd6' }) + shape(moon, slant('#fff6b0', '#ffc93e', '#f0932a')) + line(moon, `${ink}a0`, 2.4),
    eye: [32, -3, 9.5],
    iris: '#ffc93e',
    face: line('M50 9Q44 12 40 10', ink, 2.2),
  }),
);
