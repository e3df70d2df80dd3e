/*
 * Draws the tiger's head, muzzle, jaw, eyes and helmet as strings of markup that are joined with
 * `+`, so whatever comes later in a sum covers what comes before. The pictures stay separate so
 * that the skeleton can move the jaw, squeeze the eyes or throw off the helmet on its own. They
 * share one origin, the middle of the face, and the skeleton has to put them at the same point for
 * them to fit. The four pictures of the eyes stand in for one another during a move.
 */
import { ball, down, eachSide, line, oval, shape, slant, smooth } from '../../draw';
import { at, symmetric } from '../points';
import { fur, gold, ink, lacquer, piece, stripes } from './look';

// The middle of the face is (0,0). The tiger looks at the player and a little to the right.

const ear = (side: number) => {
  // The outline is given around the ear's own place and mirrored by `side`, while the stripes are
  // in face coordinates and so multiply x by `side` themselves.
  const d = smooth(at(side * 70, -70, '-34,22 -34,-8 -22,-38 2,-48 24,-34 34,-4 30,30', side));
  const inside = smooth(at(side * 72, -68, '-18,14 -18,-8 -8,-28 4,-32 16,-20 20,4 14,22', side));
  return (
    piece(d, fur, { marks: stripes([`${side * 50},-122,22 ${side * 84},-122,22 ${side * 120},-96,18`]) }) +
    shape(inside, down('#8a5a9a', '#f0a8c0'))
  );
};

/**
 * Just the right half, from the top at 0,-92 to the chin at 0,122; `symmetric` adds the left. The
 * tips of the fur, such as 134,6, are given twice, so move both points together.
 */
const cheeks = '0,-92 44,-88 80,-64 98,-28 100,0 134,6 134,6 108,26 132,44 132,44 100,52 112,82 112,82 78,76 56,94 20,102 0,122 0,122';

/**
 * Each point is x, y and half the width. The stripes of the forehead are centred on x = 4, as the
 * face is turned a little, but those of the cheeks mirror around 0.
 */
const faceStripes = [
  '-30,-82,2 4,-74,6 38,-82,2',
  '-26,-62,2 4,-55,6 34,-62,2',
  '-18,-43,1 4,-38,5 26,-43,1',
  '4,-92,4 4,-64,4 4,-34,1',
  ...[1, -1].flatMap((side) => [
    `${side * 104},-34,8 ${side * 82},-30,5 ${side * 66},-42,0.5`,
    `${side * 122},8,9 ${side * 96},6,6 ${side * 74},10,0.5`,
    `${side * 122},46,9 ${side * 92},34,6 ${side * 68},38,0.5`,
    `${side * 104},80,8 ${side * 80},62,5 ${side * 60},60,0.5`,
    `${side * 62},-92,9 ${side * 52},-76,5 ${side * 46},-60,0.5`,
  ]),
];

/**
 * The ears come first so that the face covers their roots. The stripes keep the default `ink`, the
 * fill that `aflame` searches for.
 */
export const head = ear(-1) + ear(1) + piece(smooth(symmetric(cheeks)), fur, { marks: stripes(faceStripes) });

/**
 * Built symmetrically, then moved 6 to the right, so it reaches from -56 to 68. The fangs at -22
 * and 34 lie evenly around that same 6.
 */
const puff = smooth(symmetric('0,8 24,10 52,18 62,38 50,58 26,62 8,54 0,48').map(([x, y]) => [x + 6, y] as const));
const fang = (x: number) => {
  // The fang reaches from y = 48 down to 80. The muzzle draws it before the puff, which covers its
  // root.
  const d = smooth(at(x, 48, '-9,0 -9,0 9,0 9,0 5,18 0,32 0,32 -6,18'));
  return line(d, ink, 6) + shape(d, slant('#ffffff', '#ffeec0'));
};
const nose = smooth('-18,4 6,0 30,4 28,16 14,26 6,28 -2,26 -16,16');
const whiskers = 'M50 34Q92 24 128 30M52 44Q92 42 122 56M-38 34Q-80 24 -116 30M-40 44Q-80 42 -110 56';

export const muzzle =
  fang(-22) +
  fang(34) +
  piece(puff, slant('#ffffff', '#f6f8ff 60%', '#bccbee')) +
  line('M6 26L6 48', ink, 4) +
  line(nose, ink, 7) +
  shape(nose, down('#ffb0c0', '#e0507a')) +
  oval(-2, 8, 7, 3, '#ffffffc0') +
  line(whiskers, '#ffffff', 3) +
  line('M-26 34L-26 34M-32 44L-32 44M-18 44L-18 44M38 34L38 34M44 44L44 44M30 44L30 44', '#8a96c8', 5);

/** The lower jaw with the dark inside of the mouth above it. The farther it moves down, the wider the mouth is open. */
const gape = smooth('-40,10 6,4 52,10 50,56 34,74 6,80 -22,74 -38,56');
/**
 * The lower fang points up: its root is at y = 62 and its tip at 40.
 */
const lowerFang = (x: number) => {
  const d = smooth(at(x, 56, '-6,6 -6,6 0,-16 0,-16 6,6 6,6'));
  return line(d, ink, 5) + shape(d, '#fff8e0');
};
/**
 * The muzzle has a greater depth than the jaw and hides much of the gape until the jaw moves down.
 */
export const jaw =
  piece(smooth('-46,30 -44,64 -26,86 -8,96 6,112 6,112 20,96 38,86 56,64 58,30 6,20'), fur) +
  shape(gape, down('#3a0a2a', '#7a1438')) +
  shape(smooth('-16,70 -12,46 6,40 24,46 28,70 6,78'), down('#ff8a9a', '#e0406a')) +
  lowerFang(-22) +
  lowerFang(34);

const lid = (side: number) => smooth(at(6 + side * 42, -14, '-28,10 -18,-8 4,-16 26,-18 32,-6 18,10 -6,15', side));
const brow = (side: number) => stripes([`${6 + side * 12},-10,4 ${6 + side * 34},-34,8 ${6 + side * 76},-50,2`]);
/**
 * The two spots of light keep the same offsets in both eyes instead of being mirrored, as if the
 * light came from one side.
 */
const pupil = (x: number, iris: string) =>
  oval(x, -14, 15, 16, iris) + oval(x, -13, 6, 13, '#120c30') + oval(x - 5, -20, 5, 4, '#ffffff') + oval(x + 6, -6, 2.5, 2.5, '#ffffffc0');
/**
 * The right pupil and its lid are both placed at 48, but the left pupil is at -32 and its lid at
 * -36. These 4 units turn the look to the right.
 */
const glare = (iris: string, white: string) =>
  eachSide((side) => line(lid(side), ink, 10) + shape(lid(side), white) + pupil(8 + side * 40, iris) + brow(side));

export const eyes = glare(ball('#c8fff8', '#3fd8e8 45%', '#0a6fb0'), down('#d8e4ff', '#ffffff'));
export const eyesFire = glare(ball('#ffffff', '#ffe24a 40%', '#ff5a1a'), down('#ffd27a', '#fff3c0'));
/**
 * The shut lids are open curves, drawn as a line without white or pupil. The brows stay where they
 * are in the open eyes.
 */
export const eyesShut = [-1, 1]
  .map((side) => line(smooth(at(6 + side * 42, -14, '24,-16 -18,0 -18,0 22,14', side), false), ink, 9) + brow(side))
  .join('');

/**
 * The gem is a quarter taller than wide, and its outline adds 4 all round: a radius of 13 gives an
 * outline of 17 by 20.25.
 */
const gem = (x: number, y: number, r: number) =>
  oval(x, y, r + 4, r * 1.25 + 4, ink) +
  oval(x, y, r, r * 1.25, ball('#fff', '#ff6a7a 40%', '#8f0f3a')) +
  oval(x - r * 0.3, y - r * 0.5, r * 0.28, r * 0.25, '#fff');
const wing = (side: number) =>
  piece(smooth(at(0, 0, '34,-62 62,-84 84,-120 92,-166 92,-166 118,-122 120,-84 146,-112 146,-112 138,-62 112,-34 78,-34', side)), gold, {
    marks: line(
      smooth(at(0, 0, '62,-58 96,-84 100,-130', side), false) + smooth(at(0, 0, '84,-48 114,-62 134,-88', side), false),
      '#a5500c',
      4,
    ),
  });

/**
 * The wings come first so that the front of the helmet covers their roots, and the gem comes last,
 * on top of the lacquer.
 */
export const helmet =
  wing(-1) +
  wing(1) +
  piece(smooth(symmetric('0,-168 0,-168 16,-122 34,-104 78,-88 98,-46 98,-46 76,-54 52,-60 30,-50 18,-22 6,-2 0,4 0,4')), gold, {
    marks: line(smooth(symmetric('0,-140 10,-112 30,-94 70,-78 86,-58 60,-68 30,-62 14,-34 0,-10')), '#a5500c', 4),
  }) +
  shape(smooth(symmetric('0,-134 8,-108 24,-94 24,-84 10,-70 0,-40')), lacquer) +
  gem(0, -84, 13);

/**
 * The radius grows by 1.15 per point, up to 17.25 at the last, which keeps the line inside the
 * white of the eye, 22 by 21. The curve makes nearly two turns.
 */
const spiral = (x: number) =>
  smooth(
    Array.from({ length: 16 }, (_, i) => [x + Math.cos(i * 0.8) * i * 1.15, -14 + Math.sin(i * 0.8) * i * 1.15] as const),
    false,
  );
export const eyesCaught = [-34, 46]
  .map((x) => oval(x, -14, 27, 26, ink) + oval(x, -14, 22, 21, '#ffffff') + line(spiral(x), ink, 4.5))
  .join('');
