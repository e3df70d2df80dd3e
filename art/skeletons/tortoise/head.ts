/*
 * Draws the tortoise's face, beard, brows and eyes, and the snake's head, as strings that are
 * joined with +. Later strings are painted over earlier ones, so the order of a sum decides what
 * covers what. Paired features come from a function of `side`, called with -1 and 1, and sit on
 * both sides of x = 10 rather than 0, which turns the face to the right. In these drawings y grows
 * downwards. The different eyes share the same centres, x = -32 and x = 52, so one can replace
 * another during a move.
 */
import { ball, dots, down, line, lines, oval, shape, slant, smooth } from '../../draw';
import { at } from '../points';
import { beardPaint, gold, ink, piece, skin } from './look';

// The middle of the face is (0,0). The tortoise is an old, grumpy master, who looks at the player and a little to the right.

const horn = (side: number) =>
  piece(smooth(at(10 + side * 62, -66, '-16,14 -14,-14 4,-44 30,-66 30,-66 28,-36 30,-12 18,18', side)), gold, {
    marks: line(`M${10 + side * 40} -84L${10 + side * 92} -74M${10 + side * 50} -106L${10 + side * 100} -98`, '#a5500c', 4),
  });

const skull = '-92,6 -96,-32 -76,-68 -34,-92 16,-96 64,-88 98,-60 112,-22 108,14 92,46 52,70 8,76 -38,68 -74,44';
/**
 * The horns come first so that the skull covers their roots. They start from x = 10 - 62 = -52 and
 * x = 10 + 62 = 72.
 */
export const head =
  horn(-1) +
  horn(1) +
  piece(smooth(skull), skin, {
    marks:
      dots('-14,-78 10,-66 34,-78 10,-86 -34,-70 54,-70', '#8a4a2a70', 13) +
      line('M-84 8Q-66 20 -60 44M102 8Q86 20 80 44M-92 -14Q-74 -8 -66 6M110 -14Q94 -8 86 6', '#8a4a2a90', 5),
  });

/** The beak with its long whiskers. */
const beak = smooth('-62,14 -40,-4 -6,-12 12,-14 30,-12 64,-4 84,14 82,42 58,54 34,52 12,74 12,74 -10,52 -36,54 -60,42');
const whisker = (side: number) => {
  const d = smooth(at(10, 34, '16,-10 44,-14 82,-6 104,18 108,50 132,66 132,66 100,76 82,58 72,32 50,16 22,12', side));
  return piece(d, beardPaint);
};
/**
 * The two strokes of no length become round nostrils, 11 wide, at x = -8 and x = 30. The whiskers
 * come last and lie over the beak.
 */
export const muzzle =
  piece(beak, slant('#fff4cc', '#f0c080 50%', '#b06a3a')) + line('M-8 8L-8 8M30 8L30 8', ink, 11) + whisker(-1) + whisker(1);

const tusk = (side: number) => {
  const d = smooth(at(10 + side * 48, 50, '-11,10 -11,10 -8,-14 4,-34 4,-34 10,-10 11,10 11,10', side));
  // The fill covers the inner half of the line, so 3.5 of its 7 remain as an outline.
  return line(d, ink, 7) + shape(d, slant('#ffffff', '#ffe9b0'));
};
/**
 * From back to front: chin, dark mouth, tongue, tusks. The muzzle has a greater depth in
 * `tortoiseParts` and covers the top of this, so the mouth shows only as far as the jaw is moved
 * down.
 */
export const jaw =
  piece(smooth('-56,22 -56,60 -34,88 10,98 54,88 76,60 76,22 10,10'), skin) +
  shape(smooth('-44,6 10,-4 64,6 62,48 42,68 10,74 -22,68 -42,48'), down('#2a0a2e', '#6a1438')) +
  shape(smooth('-18,62 -10,40 10,34 30,40 38,62 10,72'), down('#ff9aa0', '#d8406a')) +
  tusk(-1) +
  tusk(1);

/** The beard, which hangs from (10,80). */
export const beard = piece(
  smooth(
    '-44,-14 10,-4 64,-14 74,20 62,62 68,96 68,96 44,86 36,128 36,128 18,108 2,160 2,160 -8,112 -30,130 -30,130 -30,90 -56,98 -56,98 -46,62 -56,20',
  ),
  beardPaint,
  { marks: line('M-26 0Q-30 50 -20 90M8 6Q6 60 2 130M44 0Q48 50 36 100', '#9aa8d880', 5) },
);

const tuft = (side: number) =>
  piece(smooth(at(10 + side * 16, -34, '0,12 -2,-4 26,-18 58,-22 92,-48 92,-48 90,-22 112,-22 112,-22 88,2 62,6 30,4', side)), beardPaint);
export const brows = tuft(-1) + tuft(1);

const look = (side: number, iris: string, open: number) => {
  const x = 10 + side * 42;
  // `open` scales the upper lid and the heights of iris and pupil, but no widths and not the lower
  // lid. At 1 the lid rises 16 to 18 above the centre, at 0.5 it would rise 8 to 9. The shifts of
  // 3 and 4 for iris and pupil below aren't multiplied by `side`, so both eyes look to the right
  // instead of squinting.
  const d = smooth(at(x, -20, `-26,6 -12,${-16 * open} 12,${-18 * open} 28,-2 14,15 -12,16`, side));
  return (
    line(d, ink, 9) +
    shape(d, '#fffbe6') +
    oval(x + 3, -15, 14, 14 * open, iris) +
    oval(x + 4, -15, 6.5, 9 * open, ink) +
    oval(x - 2, -21, 4.5, 3.5, '#ffffff')
  );
};
const both = (iris: string, open = 1) => look(-1, iris, open) + look(1, iris, open);
export const eyes = both(ball('#fff6b0', '#ffb02e 45%', '#c8500c'));
export const eyesGlow = both(ball('#ffffff', '#5fffd0 45%', '#0c9a8a'));
export const eyesTired = [-1, 1]
  .map((side) => {
    const x = 10 + side * 42;
    const d = smooth(at(x, -16, '-26,2 -12,-12 12,-13 28,-2 14,13 -12,14', side));
    // The lid is painted over the iris. Its lower edge is at -16 + 1 = -15, just where the iris
    // begins (-8 - 7), so the eye looks half closed and the glance is low.
    return (
      line(d, ink, 9) +
      shape(d, '#fffbe6') +
      oval(x + 2, -8, 9, 7, '#c8702e') +
      oval(x + 2, -8, 5, 5, ink) +
      shape(smooth(at(x, -16, '-26,2 -12,-13 12,-14 28,-2 14,1 -12,1', side)), '#c98a4e') +
      line(smooth(at(x, -16, '-26,2 -12,1 14,1 28,-2', side), false), ink, 5)
    );
  })
  .join('');
export const eyesShut = [-1, 1]
  .map((side) => line(smooth(at(10 + side * 42, -18, '26,-14 -16,0 -16,0 24,12', side), false), ink, 9))
  .join('');

// The snake's head is drawn lying flat. It looks to the right, and its joint is at the neck.

export const snakeHead =
  piece(smooth('-22,-20 8,-34 40,-42 78,-32 108,-12 118,4 104,16 60,20 8,22 -22,20'), slant('#e6ff8a', '#4fc74a 42%', '#0f6a48'), {
    marks: dots('16,-22 30,-32 0,-20 8,-8 -8,-6', '#0f6a4890', 9) + shape(smooth('118,6 100,10 60,12 0,16 0,30 120,30'), '#ffe48a'),
  }) +
  line('M114 6Q92 12 66 6', ink, 4) +
  dots('106,-6', ink, 6);
/**
 * Uses the same coordinates as `snakeHead`, so the two fit together when their origins meet.
 */
export const snakeJaw =
  piece(smooth('4,4 50,10 96,8 104,14 92,26 50,32 8,26'), slant('#fff3a8', '#ffcf5a 50%', '#c8862a')) +
  shape(smooth('12,6 50,12 94,10 60,20 20,18'), '#a8203a');
export const tongue = lines('M0 0Q20 6 34 0M34 0Q44 -6 52 -10M34 0Q46 2 54 8', [ink, 9], ['#ff5a6a', 5]);
const snakeGlare = (iris: string) =>
  oval(56, -20, 17, 16, ink) +
  oval(56, -20, 13, 12, iris) +
  oval(59, -20, 4, 10, ink) +
  oval(52, -25, 4, 3, '#fff') +
  line('M38 -40L74 -28', ink, 8);
export const snakeEye = snakeGlare(ball('#fff0b0', '#ff6a3a 50%', '#b01a2a'));
/**
 * Point i is turned by 0.8 radians more than the one before and is i/15 of `r` away from the
 * middle. The last, i = 14, ends after 11.2 radians, about 1.8 turns.
 */
const spiral = (x: number, y: number, r: number) =>
  line(
    smooth(
      Array.from({ length: 15 }, (_, i) => [x + (Math.cos(i * 0.8) * i * r) / 15, y + (Math.sin(i * 0.8) * i * r) / 15] as const),
      false,
    ),
    ink,
    4,
  );
export const snakeEyeCaught = oval(56, -20, 18, 17, ink) + oval(56, -20, 14, 13, '#fff') + spiral(56, -20, 13);
/**
 * The centres are 10 - 42 and 10 + 42 written out, so they have to change along with those in
 * `look`.
 */
export const eyesCaught = [-32, 52].map((x) => oval(x, -16, 27, 25, ink) + oval(x, -16, 22, 20, '#fff') + spiral(x, -16, 21)).join('');
