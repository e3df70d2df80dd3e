/*
 * Draws the parts of a lobster guard as separate markup strings that share one carver, one ink and
 * a few paints. The parts that move apart from each other, such as the claw and the halberd, are
 * drawn around an origin of their own. Within a part the terms run from back to front, so their
 * order decides what covers what.
 */
import { ball, down, eachSide, line, lines, oval, type Points, shape, slant, smooth, tube } from '../draw';
import { carver } from './carve';
import { at, symmetric } from './points';

const ink = '#3c0818';
const width = 4;
const piece = carver(ink, width, '#ffb08ab0');
const shell = slant('#ffb0a0', '#ee3a3a 42%', '#8a0f2a');
const gold = slant('#fffbd0', '#ffcf4a 48%', '#c0701a');
const navy = slant('#6a7ad8', '#26307e 45%', '#0e1240');
/**
 * Sends one set of points through `at` for either side, so a frill or a shoulder piece is listed
 * as one half and the two halves can't drift apart.
 */
const both = (points: Points, paint: string) => eachSide((side) => piece(smooth(at(0, 0, points, side)), paint));

// The lobster guard stands upright and looks at the player.

const frill = '14,62 40,66 64,92 74,122 74,122 56,116 50,134 50,134 32,120 20,136 20,136 0,118';
/**
 * Three rows of two. The gold disc sits 0.5 higher than its ink disc, so the ring is 1.7 wide at
 * the top and 2.7 at the bottom, which reads as a shadow.
 */
const buttons = [-2, 18, 38].flatMap((y) => [-13, 13].map((x) => oval(x, y, 6, 6, ink) + oval(x, y - 0.5, 3.8, 3.8, '#ffd23e'))).join('');
export const coat =
  both(frill, shell) +
  piece(smooth(symmetric('0,-32 34,-30 50,-12 50,20 40,56 24,76 0,80')), shell, {
    marks: line('M-56 30Q0 46 56 30M-52 52Q0 68 52 52', '#8a0f2aa0', 5) + line('M-46 -34L34 60M46 -34L-34 60', '#ffffff', 13),
  }) +
  buttons +
  piece(smooth('-44,44 0,54 44,44 42,60 0,70 -42,60'), navy) +
  piece(smooth('-12,48 12,48 12,48 12,66 12,66 -12,66 -12,66 -12,48'), gold) +
  both('30,-34 58,-34 70,-20 64,-10 32,-16', gold);

export const leg = piece(smooth('-8,-8 8,-8 10,14 8,34 18,44 18,44 -12,44 -12,44 -10,14'), navy);

/**
 * The pupils lie at 14 and the eyeballs at 17, so both look slightly inwards. The highlight is
 * shifted by -2 without `side`, at 12 and -16, so the light falls from the left on both eyes.
 */
export const head =
  piece(smooth(symmetric('0,-46 36,-42 46,-20 40,6 22,18 0,20')), shell) +
  [-1, 1]
    .map(
      (side) =>
        oval(side * 17, -18, 15, 16, ink) +
        oval(side * 17, -18, 11.4, 12.4, ball('#ffffff', '#fff 60%', '#d0d8f0')) +
        oval(side * 14, -15, 6.4, 7.4, ink) +
        oval(side * 14 - 2, -18, 2.4, 2.4, '#fff'),
    )
    .join('') +
  both('2,-32 14,-40 34,-34 36,-24 18,-28 4,-22', shell) +
  line('M-9 12Q0 8 9 12', ink, 4);

/** One half of his moustache, which is a pair of feelers. It grows from (0,0). */
const feeler = smooth(tube('0,0,6 26,8,6 50,2,5 68,-20,4.4 92,-30,3.6 106,-14,3 96,0,1.6'));
/**
 * The stroke is centred on the outline, and the fill then covers its inner half. So `width * 2`,
 * which is 8, leaves 4 visible, the same as `width`.
 */
export const moustache = line(feeler, ink, width * 2) + shape(feeler, slant('#ffd08a', '#ff7a2e'));

const fur = 'M-30 -120q6 12 2 24M-6 -134q6 14 2 28M18 -124q6 12 2 26M-20 -80q6 10 2 20M6 -92q6 12 2 22M30 -84q4 10 0 20';
/** The tall hat, with its lower rim at (0,0). */
export const hat =
  piece(smooth('30,-118 40,-150 58,-166 74,-160 74,-160 66,-146 70,-126 56,-108 40,-92'), slant('#ffffff', '#ff8a8a 50%', '#dc2430')) +
  piece(smooth(symmetric('0,-158 32,-148 50,-112 52,-60 48,-14 42,2 0,6')), navy, { marks: line(fur, '#8a9af0a0', 4) }) +
  oval(0, -66, 21, 21, ink) +
  oval(0, -66, 17, 17, ball('#fffbd0', '#ffd23e 45%', '#d9820f')) +
  line('M0 -76L0 -56M-9 -63Q0 -50 9 -63M-6 -72L6 -72', '#8a430a', 3.6) +
  line('M-44 -4Q0 8 44 -4', '#ffcf4a', 6);

/** A claw with its arm. It points to the right from the shoulder at (0,0). */
export const claw =
  piece(smooth('-10,-10 20,-14 44,-8 46,8 20,12 -10,10'), shell) +
  piece(smooth('40,-14 58,-36 92,-44 122,-26 122,-26 100,-18 88,-6 88,-6 104,-2 118,-10 118,-10 112,14 84,28 54,22 40,10'), shell, {
    marks: shape(smooth('60,-24 90,-34 106,-28 80,-20'), '#ffffff90'),
  });

/** A halberd that stands on (0,0). */
export const halberd =
  lines('M0 0L0 -250', [ink, 16], ['#c8823a', 8]) +
  line('M-2 -4L-2 -246', '#ffd89ab0', 2.4) +
  piece(smooth('-8,-236 -30,-262 -40,-224 -40,-224 -26,-204 -8,-206'), gold) +
  piece(smooth('8,-236 40,-246 40,-246 34,-212 34,-212 8,-206'), gold) +
  piece(smooth('-8,-234 0,-296 0,-296 8,-234 8,-204 -8,-204'), slant('#ffffff', '#d8e8ff 50%', '#8aa4d8')) +
  piece(smooth('-10,-196 10,-196 16,-168 16,-168 4,-176 0,-160 0,-160 -4,-176 -16,-168 -16,-168'), down('#ff7a8a', '#c01a3a'));
