/*
 * Draws the parts of the head as separate SVG strings, so that the skeleton can move each of them
 * on its own. The skull, jaw, throat and fangs share one set of coordinates and fit together as
 * drawn, while an antler, a whisker and the breath start at their own (0,0). Within a string,
 * later shapes cover earlier ones, so the order of the terms matters.
 */
import { across, dots, down, line, shape, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { eyes, teeth } from '../faces';
import { fire, horn, ink, jade, piece, width } from './look';

// The head looks to the right. Its neck ends at (0,0).

const skull = smooth(
  '-22,-30 -6,-62 30,-86 66,-92 92,-80 106,-58 130,-54 150,-70 178,-74 200,-58 206,-36 198,-18 176,-14 152,-24 128,-16 104,-8 78,6 58,24 30,42 -4,40 -24,14',
);
const bridge = 'M104 -54Q120 -40 146 -44M112 -68Q124 -62 136 -60';

export const head =
  piece(skull, jade, {
    marks:
      scales([-30, -96], [44, 50], 22, '#0a5a5870') +
      shape(smooth('60,22 84,-2 112,-14 146,-22 176,-12 204,-18 204,10 60,50'), '#fff0b0') +
      line(bridge, '#0a5a58b0', 4) +
      line('M196 -50Q184 -56 176 -46Q170 -36 180 -34', ink, 4.4),
  }) +
  shape(smooth('10,-66 36,-80 64,-84 84,-74 60,-74 34,-66'), '#ffffffa0') +
  shape(smooth('150,-62 172,-68 190,-58 172,-60'), '#ffffffb0') +
  dots('30,-2 18,14 40,12', '#d8ffd8', 7);

/**
 * The row follows the lower edge of the skull's snout. It is kept apart from `head` so that the
 * skeleton can lay it between the jaw and the skull.
 */
export const fangs = teeth('96,-6 198,-20', [12, 11, 10, 12, 22, 12], ink);

const jawLine = smooth('26,18 60,18 96,22 134,16 164,2 178,-2 184,10 174,30 146,46 104,56 58,56 20,44');
/**
 * The teeth come before the jaw itself, which then covers their roots.
 */
export const jaw = teeth('170,2 78,20', [17, 10, 9, 9, 9], ink) + piece(jawLine, down('#e6ffd2', '#7fdc9a 40%', '#1c8f78'));
/**
 * The dark hollow has no ink outline, because the skull and the jaw are laid over its edges. The
 * paler shape lies wholly inside it.
 */
export const throat =
  shape(smooth('40,-10 120,-30 190,-24 172,12 130,30 60,36'), down('#4a0b1c', '#c8283a')) +
  shape(smooth('66,22 104,4 146,2 164,8 130,26 90,32'), '#ff7a7a');

export const beard = piece(smooth('62,46 70,70 54,96 54,96 86,82 92,104 84,126 84,126 114,100 118,76 134,92 134,92 140,66 126,44'), fire, {
  light: '#fff6c0b0',
});

/**
 * A point that is given twice in a row is the tip of a lock. There are six of them, and the six
 * strokes in `mane` each run towards one.
 */
const locks =
  '34,-78 6,-104 -36,-112 -76,-100 -76,-100 -46,-86 -40,-78 -78,-82 -116,-66 -116,-66 -80,-54 -70,-44 -106,-36 -134,-8 -134,-8 -94,-12 -78,-4 -98,18 -104,52 -104,52 -72,28 -54,28 -58,56 -46,82 -46,82 -30,50 -14,46 0,66 22,78 22,78 22,48 40,30 60,-30';
export const mane = piece(smooth(locks), fire, {
  marks: line(
    'M20 -50Q-20 -90 -62 -98M10 -40Q-40 -70 -98 -64M0 -20Q-60 -30 -112 -14M4 0Q-50 0 -88 36M14 10Q-20 20 -44 66M26 16Q10 40 14 66',
    '#b01a3490',
    5,
  ),
  light: '#fff6c0c0',
});

/**
 * Each point is x, y and half the thickness there, so the stem narrows from 10 to 3. The two side
 * branches start on the stem. `antler` draws the outlines of all three before it fills them, so no
 * ink line crosses the places where they join.
 */
const branches = [
  tube('0,6,10 -22,-34,10 -58,-62,8 -104,-70,3'),
  tube('-34,-46,7 -30,-78,6 -48,-106,2'),
  tube('-66,-64,5 -78,-86,4 -98,-98,2'),
].map((points) => smooth(points));
/** An antler that grows from (0,0). */
export const antler =
  branches.map((d) => line(d, ink, width * 2)).join('') +
  branches.map((d) => shape(d, horn)).join('') +
  line('M-4 -6Q-22 -44 -56 -62', '#fffbe0b0', 4);

export const ear = piece(smooth('10,6 -14,-12 -48,-22 -48,-22 -40,-4 -58,8 -58,8 -34,14 -38,30 -38,30 -8,22'), jade, {
  marks: line('M0 4Q-24 -4 -42 -14M0 8L-48 8M0 12Q-20 18 -32 26', '#0a5a58a0', 3.4),
});

/**
 * `eyes` returns the drawing together with its joint, and the skeleton takes both from here. A
 * move of the eye therefore needs a change only in this line.
 */
export const look = eyes(86, -52, 20, { ink, iris: '#ffd23c', skin: '#1f9a7c' });
export const brow = piece(smooth('52,-84 74,-82 100,-70 118,-52 118,-52 92,-54 70,-62 44,-64 30,-92 30,-92'), fire, { light: '#fff6c0c0' });

/**
 * The half thickness falls from 4.6 at the root to 1.2 at the end. The outline in `whisker` is 1.7
 * * 4.6 = 7.82 wide, and about 3.9 of that shows on each side.
 */
const hair = smooth(tube('0,0,4.6 26,-16,4.6 58,-12,4.2 78,14,3.8 76,48,3.4 56,76,3 64,104,2.4 94,104,1.2'));
/** A whisker that hangs from (0,0). */
export const whisker = line(hair, ink, width * 1.7) + shape(hair, '#ffd75a');

/** Fire from the mouth, which is at (0,0). */
export const breath =
  piece(
    smooth(
      '-10,0 40,-10 92,-26 144,-32 190,-62 270,-70 270,-70 240,-42 318,-30 318,-30 268,-8 330,24 330,24 262,24 288,62 288,62 216,44 176,54 176,34 92,28 30,12',
    ),
    across('#fff6b0', '#ffc23a 30%', '#ff6a2a 75%', '#e0283a'),
    { light: '#fff6c0c0' },
  ) + shape(smooth('20,2 90,-14 160,-18 226,-10 240,6 170,14 90,14'), '#fffbe0d0');
