/*
 * Draws a lady before a full moon as separate layers, hangs them on a skeleton and gives her an
 * idle movement. `piece` and `bare` turn outlines into inked, painted parts, all in coordinates
 * where her feet are at (0,0). `at` and `drawn` then carry these coordinates over to the skeleton,
 * whose origin is higher up. The animation tracks find the limbs by their keys in `lady`, so a
 * limb that is renamed there must be renamed in the tracks too.
 */
import type { AnimationSource, BoneTracks } from '#engine/animation/SkeletonSource';
import { bulge } from '../cannons/parts';
import { ball, clipped, glow, line, lines, onBothSides, oval, type Points, picture, shade, shape, smooth } from '../draw';
import type { Limb } from '../skeletons/figure';
import { both, sharp, wave } from '../skeletons/motion';
import { symmetric } from '../skeletons/points';

// The moon lady in her fight. Her feet stand on (0,0), and she is about 390 high.

const ink = '#2a1a54';
const [skin, hair, robe, sash, gold] = ['#ffdcc4', '#4a3470', '#fff8ff', '#b48af4', '#ffc94a'];

/**
 * The outline is stroked first at twice `width`, and the fill covers its inner half: 4.6 gives a
 * stroke of 9.2, of which 4.6 shows outside. Marks are clipped to the shape, so callers may draw
 * them past its edge. The shade comes last and so darkens the marks as well.
 */
const piece = (points: Points, colour: string, marks = '', width = 4.6) => {
  const d = smooth(points);
  return line(d, ink, width * 2) + shape(d, bulge(colour)) + clipped(d, marks) + shape(d, shade('#5a3a9a'));
};
/** Skin without shade, so that it looks light all over. */
const bare = (points: Points, width = 4.6) => {
  const d = smooth(points);
  return line(d, ink, width * 2) + shape(d, ball('#fff4ea', `${skin} 60%`, '#f5b89a'));
};

/**
 * Each crater is a dark oval with a lighter, smaller one moved right and down, which leaves a
 * thick rim at the upper left. With radius 18 the rim is about 5.2 wide on the left and 1.2 on the
 * right.
 */
const moon =
  oval(0, 0, 139, 139, ink) +
  oval(0, 0, 133, 133, ball('#fffef0', '#fff2b8 55%', '#ffce6a')) +
  [
    [-88, -54, 18],
    [-104, 14, 11],
    [92, -62, 14],
    [104, 10, 19],
    [64, 92, 12],
    [-78, 78, 15],
    [-20, -104, 10],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.92, '#f0b85080') + oval(x + 2, y + 2.4, r * 0.82, r * 0.74, '#ffdf90'))
    .join('');

/**
 * Skirt, front panel and bodice are stacked in this order. `symmetric` gets just the left half of
 * an outline, from the middle at the top to the middle at the bottom, so the first and last x must
 * be 0.
 */
const gown =
  piece(
    symmetric('0,-130 -30,-126 -44,-86 -70,-44 -112,-8 -72,2 -34,-2 0,8'),
    sash,
    line('M-120 -14Q-60 6 0 0Q60 6 120 -14', gold, 8) + line('M-18 -110Q-34 -50 -60 6M18 -110Q34 -50 60 6M0 -100L0 6', '#6a3ac070', 4),
  ) +
  piece(symmetric('0,-124 -28,-122 -38,-66 -24,-26 0,-12'), robe, line('M-34 -40Q0 -6 34 -40', gold, 5)) +
  piece(
    symmetric('0,-186 -22,-184 -44,-166 -40,-134 -32,-112 0,-106'),
    robe,
    line('M-26 -190L12 -128M26 -190L-12 -128', sash, 12) + lines('M-50 -122Q0 -112 50 -122', [ink, 22], ['#ff8ac4', 15]),
  );

/** An arm in a wide sleeve. It points to the right from its shoulder at (0,0). */
const sleeve =
  bare('96,-9 112,-16 126,-10 128,4 118,12 98,9', 4) +
  piece(
    '-8,-16 30,-20 74,-28 106,-34 112,0 98,40 70,62 48,44 20,20 -8,16',
    robe,
    line('M108 -36Q116 0 98 42Q84 60 68 64', sash, 16) + line('M10 2Q40 4 62 30', '#c8a4f4', 4),
  );

/**
 * `side` is -1 or 1 and mirrors only x. The scarf starts at (0,0), the middle of its picture, so
 * it turns about the shoulder end. It reaches x 190 plus half the ink stroke, about 203, within
 * the 220 on each side of the 440 wide picture.
 */
const scarf = (side: number) => {
  const d = smooth(`0,0 ${side * 54},-30 ${side * 112},6 ${side * 96},66 ${side * 140},112 ${side * 190},84`, false);
  return lines(d, [ink, 25], ['#ffa8d8', 16], ['#ffe0f2', 4]);
};

const back = piece(symmetric('0,-322 -60,-312 -94,-262 -92,-190 -84,-130 -60,-108 -40,-150 0,-150'), hair);
/**
 * The eyes are left out here because they are a limb of their own, which can blink or change its
 * picture without the face.
 */
const head =
  bare(symmetric('0,-294 -52,-284 -78,-240 -76,-196 -54,-160 -22,-146 0,-144')) +
  onBothSides(oval(46, -186, 11, 6.4, '#ff8ab090')) +
  line('M-11 -172Q0 -160 11 -172', ink, 4.4);
const eyesOpen = onBothSides(
  oval(32, -214, 13.5, 17, ink) +
    oval(32, -211, 10.4, 13.4, ball('#d8b0ff', '#8a4ae0 50%', '#3a1480')) +
    oval(28, -218, 4.4, 5.4, '#ffffff') +
    line('M17 -229Q32 -240 48 -226L54 -230', ink, 5),
);
/** The eyes while she casts a spell, shining like the moon. */
const eyesCast = onBothSides(
  oval(32, -212, 15, 18, ink) +
    oval(32, -210, 12, 15, ball('#ffffff', '#ffe45a 45%', '#ff9a1e')) +
    oval(28, -217, 5, 6, '#ffffff') +
    line('M14 -226Q30 -240 48 -238L55 -243', ink, 6),
);
const buns =
  onBothSides(
    piece('14,-306 12,-350 34,-384 66,-384 82,-356 72,-322 52,-300', hair) +
      piece('30,-318 32,-344 44,-360 58,-358 62,-342 52,-322', '#fff2b8', '', 3.6),
  ) + piece('-20,-318 -26,-352 0,-378 26,-352 20,-318', hair);
/**
 * The outline runs over the top of the head and back along the forehead, so the face stays open
 * below it. The limb lies in front of the eyes.
 */
const fringe =
  piece(
    '-78,-196 -88,-250 -64,-302 0,-322 64,-302 88,-250 78,-196 70,-226 60,-252 34,-276 0,-290 -34,-276 -60,-252 -70,-226',
    hair,
    line('M-70 -262Q-42 -300 0 -306Q42 -300 70 -262', '#a88ae0b0', 6),
  ) +
  piece('-26,-322 0,-306 26,-322 30,-342 22,-330 0,-320 -22,-330 -30,-342', gold, '', 3.8) +
  oval(0, -300, 8.6, 8.6, ink) +
  oval(0, -300, 5.6, 5.6, '#ff8ac4');

/** The skeleton's (0,0) is so much above her feet, so that she is centred on it. */
const low = 190;
/**
 * Turns a height above her feet into the skeleton's: the moon's -236 becomes -46, and her feet
 * come to 190. Limbs that hang on others also use places in the whole figure, which is why `face`
 * repeats the point of `head`.
 */
const at = (x: number, y: number) => [x, y + low] as const;
/**
 * Moves the point (x, y) of a drawing to the middle of its picture. Pass the same point as the
 * limb's `at`, or the part is displaced and turns about the wrong spot.
 */
const drawn = (drawing: string, width: number, height: number, x: number, y: number) =>
  picture(width, height, `<g transform="translate(${-x} ${-y})">${drawing}</g>`, [width / 2, height / 2]);

/**
 * Glow and moon hang on `root`, so they stay behind while `body` floats with everything else. Both
 * arms share one sleeve with its shoulder at (20, 62) in the picture. The left one is mirrored,
 * and its angle is the mirror of -56: 180 + 56 = 236.
 */
export const lady = {
  root: { at: [0, 0] },
  glow: {
    on: 'root',
    at: at(0, -236),
    scale: 2,
    picture: picture(360, 360, oval(0, 0, 178, 178, glow('#fff0d068', '#ffb8e034 55%', '#b48af400'))),
    glow: true,
    depth: -10,
  },
  moon: { on: 'root', at: at(0, -236), picture: picture(290, 290, moon), depth: -9 },
  body: { on: 'root', at: at(0, -60) },
  scarfLeft: { on: 'body', at: at(-20, -150), picture: picture(440, 300, scarf(-1)), depth: -5 },
  scarfRight: { on: 'body', at: at(20, -150), picture: picture(440, 300, scarf(1)), depth: -5 },
  back: { on: 'body', at: at(0, -160), picture: drawn(back, 220, 360, 0, -160), depth: -3 },
  gown: { on: 'body', at: at(0, -60), picture: drawn(gown, 270, 290, 0, -60), depth: 0 },
  head: { on: 'body', at: at(0, -160) },
  face: { on: 'head', at: at(0, -160), picture: drawn(head, 190, 320, 0, -160), depth: 2 },
  eyes: { on: 'head', at: at(0, -214), picture: drawn(eyesOpen, 130, 60, 0, -214), depth: 2.1 },
  buns: { on: 'head', at: at(0, -310), picture: drawn(buns, 190, 180, 0, -310), depth: 1 },
  fringe: { on: 'head', at: at(0, -250), picture: drawn(fringe, 200, 200, 0, -250), depth: 3 },
  armLeft: { on: 'body', at: at(-38, -158), angle: 236, picture: picture(280, 160, sleeve, [20, 62]), mirrored: true, depth: 4 },
  armRight: { on: 'body', at: at(38, -158), angle: -56, picture: picture(280, 160, sleeve, [20, 62]), depth: 4 },
} satisfies Record<string, Limb>;
/**
 * Has the size and centre of the `eyes` picture, so that it can take its place without a jump.
 */
export const casting = drawn(eyesCast, 130, 60, 0, -214);

/**
 * All waves of the idle movement share this period, so they return to their start together and the
 * loop has no seam. The blink is short: the eyes close from 2.1 to 2.16 and are open again at
 * 2.24. `blown` rounds its beats to whole numbers for the same reason: a duration of 3.2 gives 5
 * swings and 6 stretches.
 */
const beat = 3.2;
/** She floats in front of her moon. */
export const floating: AnimationSource = {
  duration: beat,
  bones: {
    body: { y: wave(beat, 7), angle: wave(beat, 1.6, { lag: 0.2 }) },
    head: { angle: wave(beat, 2.4, { lag: 0.4 }) },
    moon: { angle: wave(beat, 3) },
    glow: both(wave(beat, 0.05, { beats: 2, middle: 1 })),
    scarfLeft: { angle: wave(beat, 7, { lag: 0.3 }), scaleY: wave(beat, 0.12, { beats: 2, middle: 1 }) },
    scarfRight: { angle: wave(beat, -7, { lag: 0.1 }), scaleY: wave(beat, 0.12, { beats: 2, lag: 0.4, middle: 1 }) },
    armLeft: { angle: wave(beat, 7, { lag: 0.15 }) },
    armRight: { angle: wave(beat, -7, { lag: 0.35 }) },
    eyes: { scaleY: sharp(0, 1, 2.1, 1, 2.16, 0.1, 2.24, 1) },
  },
};
/** Her scarf in a strong wind. */
export const blown = (duration: number): Record<string, BoneTracks> => ({
  scarfLeft: {
    angle: wave(duration, 14, { beats: Math.round(duration * 1.5) }),
    scaleY: wave(duration, 0.25, { beats: Math.round(duration * 2), middle: 1.05 }),
  },
  scarfRight: {
    angle: wave(duration, -14, { beats: Math.round(duration * 1.5), lag: 0.2 }),
    scaleY: wave(duration, 0.25, { beats: Math.round(duration * 2), lag: 0.4, middle: 1.05 }),
  },
});
