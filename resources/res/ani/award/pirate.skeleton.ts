/*
 * Draws a captured captain hanging in a net from a rope, with stars circling over his head, and
 * animates him. The drawings are plain strings built first, and the skeleton turns them into
 * pictures on limbs. Rope, man, net and stars hang on the bone "hang", so moving or turning that
 * one bone carries them together. The animation "catch" drops and shakes the load once and ends
 * with its tracks at rest, and "hang" then sways it in a loop.
 */
import { clipped, dots, down, glow, line, lines, onBothSides, oval, picture, place, shape } from '#art/draw';
import { look, skin } from '#art/heads';
import { gold, ink, star, thing } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { ease, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The ink oval is 2.4 larger than the pale one over it, and that rim is the outline.
 */
const skull =
  oval(0, -4, 13, 12, ink) +
  oval(0, -4, 10.6, 9.6, '#fffbe8') +
  shape('M-6 2L6 2L5 9L-5 9Z', '#fffbe8') +
  dots('-4.4,-4 4.4,-4', ink, 6) +
  line('M-2 5L-2 9M2 5L2 9', ink, 1.6);

/** The head and shoulders of the angry captain, without his sword. */
const captain =
  skin('0,40 50,46 84,86 88,112 -88,112 -84,86 -50,46', '#8a2a3a', 4) +
  thing('-26,46 0,56 26,46 26,46 20,112 20,112 -20,112 -20,112', '#f4ecd8', 3.4) +
  onBothSides(line('M24 60L22 106', '#ffc83a', 5)) +
  skin('0,-58 40,-48 56,-12 52,24 28,56 0,64 -28,56 -52,24 -56,-12 -40,-48', '#f0a878', 4) +
  onBothSides(skin('52,-8 64,-12 66,4 54,12', '#f0a878', 3.4)) +
  oval(64, 16, 4.4, 6, '#ffc83a') +
  skin('-58,6 -48,18 -26,28 0,22 26,28 48,18 58,6 58,6 60,40 38,78 12,92 0,84 -12,92 -38,78 -60,40', '#5a2c1a', 4) +
  `<g transform="translate(0 0)">${look(22, -8, 13, '#3a7a3a')}</g>` +
  line('M-52 -34L50 10', ink, 6) +
  skin('10,-20 36,-18 40,2 24,12 10,0', '#2a1a24', 3.4) +
  skin('0,-4 13,6 9,18 0,21 -9,18 -13,6', '#e88a60', 3.4) +
  line('M-20 44Q0 30 20 44', ink, 5) +
  line('M-40 -30L-12 -22', ink, 8) +
  skin('-84,-36 -60,-52 0,-46 60,-52 84,-36 94,-60 70,-92 30,-108 0,-98 -30,-108 -70,-92 -94,-60', '#2a2f5a', 4.4) +
  line('M-82 -46Q0 -66 82 -46', gold, 6) +
  place(0, -78, skull, { scale: 1.25 });

/**
 * This path both clips the mesh and is drawn as the rim. It reaches 130 to each side and from -176
 * to 140, so with its stroke of 10 it still fits the picture of 290 by 340 whose origin is at 145,
 * 186.
 */
const bag = 'M0 -176C60 -150 128 -90 130 10C130 90 76 140 0 140C-76 140 -130 90 -130 10C-128 -90 -60 -150 0 -176Z';
const cords = [-3, -2, -1, 0, 1, 2, 3];
/**
 * Two slanting cords for every step, 52 apart. For i = 0 they run from -140 to 140 and from 140 to
 * -140, which makes a cross. They overshoot the bag on purpose, because the clipping trims them.
 */
const mesh = cords.map((i) => `M${i * 52 - 140} -190L${i * 52 + 140} 160M${i * 52 + 140} -190L${i * 52 - 140} 160`).join('');
/** The net in which he is caught. */
const net = clipped(bag, lines(mesh, ['#5a3414', 8], ['#f0cf8a', 4])) + lines(bag, ['#5a3414', 10], ['#f0cf8a', 5]);

/**
 * The short slanted strokes look like twisted strands, one for every full 14 of length. A rope of
 * 262 gets 18, the last one between 240 and 247, so none sticks out at the end.
 */
const rope = (long: number) =>
  lines(`M0 0L0 ${long}`, ['#5a3414', 16], ['#e0b468', 9]) +
  line(Array.from({ length: Math.floor(long / 14) }, (_, i) => `M-4 ${i * 14 + 9}L4 ${i * 14 + 2}`).join(''), '#a8783a', 3);
const dizzy = shape(star(17), ink) + shape(star(13), down('#fffbd0', '#ffc62e'));

/**
 * The rope starts at the place of "hang", -420, and is 262 long. It therefore ends at -158, just
 * inside the net, whose outline begins at -176. Change one of these numbers and a gap may open.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, 0],
    scale: 4,
    picture: picture(190, 140, oval(0, 0, 95, 70, glow('#8af0ffb0', '#2f9af050 55%', '#2f9af000'))),
    glow: true,
  },
  hang: { on: 'root', at: [0, -420] },
  rope: { on: 'hang', at: [0, -420], picture: picture(40, 270, rope(262), [20, 4]) },
  man: { on: 'hang', at: [0, 6], picture: picture(210, 240, captain, [105, 122]) },
  net: { on: 'hang', at: [0, 0], picture: picture(290, 340, net, [145, 186]) },
  star1: { on: 'hang', at: [-70, -112], picture: picture(44, 44, dizzy), depth: 1 },
  star2: { on: 'hang', at: [0, -132], like: 'star1', depth: 1 },
  star3: { on: 'hang', at: [70, -112], like: 'star1', depth: 1 },
});

/**
 * Both the length of the animation "hang" and the period of its waves, so that the loop closes.
 * The counts given as `beats` must stay whole for the same reason.
 */
const beat = 2;
/**
 * The height runs a quarter turn apart from the sideways movement, which bends the path into a
 * flat ellipse, 60 to each side and 12 up and down. The size swings with the height, from 0.6 to
 * 1.2, and gives depth. Lags of 0, 1/3 and 2/3 keep the three stars evenly spread.
 */
const circling = (lag: number) => ({
  x: wave(beat, 60, { lag }),
  y: wave(beat, 12, { lag: lag + 0.25 }),
  scaleX: wave(beat, 0.3, { lag: lag + 0.25, middle: 0.9 }),
  scaleY: wave(beat, 0.3, { lag: lag + 0.25, middle: 0.9 }),
});

/** The pirate captain in the net. */
export default {
  ...skeleton,
  animations: {
    catch: {
      duration: 0.8,
      bones: {
        hang: { y: ease(0, 640, 0.35, -26, 0.55, 10, 0.8, 0), angle: ease(0, 9, 0.35, -6, 0.6, 3, 0.8, 0) },
        net: { scaleX: ease(0.25, 1, 0.38, 0.9, 0.55, 1.05, 0.8, 1), scaleY: ease(0.25, 1, 0.38, 1.12, 0.55, 0.96, 0.8, 1) },
        man: { scaleX: ease(0.25, 1, 0.38, 0.9, 0.55, 1.04, 0.8, 1), scaleY: ease(0.25, 1, 0.38, 1.1, 0.55, 0.97, 0.8, 1) },
      },
    },
    hang: {
      duration: beat,
      bones: {
        hang: { angle: wave(beat, 3) },
        man: { x: wave(beat, 4, { beats: 4 }), angle: wave(beat, 2.4, { beats: 4, lag: 0.2 }) },
        light: { scaleX: wave(beat, 0.05, { middle: 1 }), scaleY: wave(beat, 0.05, { middle: 1 }) },
        star1: circling(0),
        star2: circling(1 / 3),
        star3: circling(2 / 3),
      },
    },
  },
} satisfies SkeletonSource;
