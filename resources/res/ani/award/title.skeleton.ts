/*
 * Builds a festive banner with ribbon ends, a crown, four stars, glints and a burst of paper and
 * coins, and gives it an opening and an idle movement. In "open" the plate pops up first, then the
 * ends slide out from 0.12, the crown from 0.2, the inner stars from 0.3 and the outer ones from
 * 0.4. The tracks of those parts end at their resting values, from which "idle" sways them gently.
 * Both animations last 2.4 seconds and share the same twinkling of the glints.
 */
import { down, glow, oval, picture, place, shape } from '#art/draw';
import { coins, confetti, crown, plate, spark, tail } from '#art/festive';
import { ink, star } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const red = '#e0302c';
/**
 * The golden star is 0.8 of the size of the ink star under it, so a size of 30 leaves a dark rim 6
 * deep at the points.
 */
const golden = (size: number) => shape(star(size), ink) + shape(star(size * 0.8), down('#fffbd0', '#ffc62e', '#e08a14'));
/**
 * The last pieces start at 0.5 and fly for 1.9, which comes to 2.4, the duration of "open".
 * Lengthen one and the other has to shrink, or the animation has to grow.
 */
const paper = shower('paper', {
  things: [...confetti, ...coins],
  count: 64,
  from: [0, 10],
  wide: 420,
  end: 0.5,
  flight: 1.9,
  up: 210,
  aside: 430,
  down: 420,
  depth: 5,
});

/**
 * The ends, the crown and the stars stand before the plate in this list so that they lie behind it
 * and seem to leap out of it. The left end is the right one flipped, so its origin is mirrored
 * too: 130 instead of 70 in a picture 200 wide.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, -40],
    scale: 4,
    picture: picture(140, 65, oval(0, 0, 70, 32.5, glow('#fff4dcc0', '#ffd2b450 50%', '#ffc8b000'))),
    glow: true,
  },
  left: { on: 'root', at: [-232, 14], picture: picture(200, 110, place(0, 0, tail(88, 34, '#a81420'), { flip: true }), [130, 55]) },
  right: { on: 'root', at: [232, 14], picture: picture(200, 110, tail(88, 34, '#a81420'), [70, 55]) },
  crown: { on: 'root', at: [0, -62], picture: picture(150, 110, crown(128)) },
  star1: { on: 'root', at: [-104, -58], picture: picture(70, 70, golden(30)), angle: 0 },
  star2: { on: 'root', at: [104, -58], like: 'star1' },
  star3: { on: 'root', at: [-166, -48], like: 'star1', scale: 0.66 },
  star4: { on: 'root', at: [166, -48], like: 'star1', scale: 0.66 },
  plate: { on: 'root', at: [0, 0], picture: picture(560, 124, plate(262, 42, red)) },
  glint1: { on: 'root', at: [-236, -34], picture: spark, glow: true, depth: 4 },
  glint2: { on: 'root', at: [212, 30], like: 'glint1', glow: true, depth: 4 },
  glint3: { on: 'root', at: [24, -92], like: 'glint1', glow: true, depth: 4 },
  ...paper.limbs,
});

/** The movement of a thing that jumps out of the plate. `x` and `y` are where it starts. */
const jump = (at: number, x: number, y: number) => ({
  ...both(ease(0, 0, at, 0, at + 0.16, 1.3, at + 0.28, 1)),
  x: ease(at, x, at + 0.2, 0),
  y: ease(at, y, at + 0.14, 14, at + 0.28, 0),
});
/**
 * Two twinkles in 2.4 seconds, with the size going between 0.1 and 1.1. The lags 0, 0.35 and 0.7
 * keep the glints from flashing together.
 */
const twinkle = (lag: number) => both(wave(2.4, 0.5, { beats: 2, lag, middle: 0.6 }));
/**
 * Every wave here has the period 2.4, equal to the duration, so the loop has no jump. Parts on the
 * left and right get opposite angles and move as mirror images.
 */
const idle: SkeletonSource['animations'][string] = {
  duration: 2.4,
  bones: {
    left: { angle: wave(2.4, 3, { lag: 0.1 }) },
    right: { angle: wave(2.4, -3, { lag: 0.1 }) },
    crown: { y: wave(2.4, 3), angle: wave(2.4, 2, { lag: 0.25 }) },
    star1: { angle: wave(2.4, 9) },
    star2: { angle: wave(2.4, -9) },
    star3: { angle: wave(2.4, 12, { lag: 0.2 }) },
    star4: { angle: wave(2.4, -12, { lag: 0.2 }) },
    glint1: twinkle(0),
    glint2: twinkle(0.35),
    glint3: twinkle(0.7),
    light: both(wave(2.4, 0.06, { middle: 1 })),
  },
};

/** The banner over the rewards that the player has received. Its text is on the bone "plate". */
export default {
  ...skeleton,
  animations: {
    open: {
      duration: 2.4,
      bones: {
        plate: { scaleX: ease(0, 0.1, 0.18, 1.1, 0.3, 1), scaleY: ease(0, 0.6, 0.18, 1.06, 0.3, 1) },
        left: { x: ease(0.12, 190, 0.34, -8, 0.44, 0), angle: ease(0.3, 14, 0.5, -6, 0.7, 0) },
        right: { x: ease(0.12, -190, 0.34, 8, 0.44, 0), angle: ease(0.3, -14, 0.5, 6, 0.7, 0) },
        crown: { ...both(ease(0, 0, 0.2, 0, 0.36, 1.35, 0.5, 1)), y: ease(0.2, -50, 0.36, 26, 0.5, 0) },
        star1: jump(0.3, 60, -40),
        star2: jump(0.3, -60, -40),
        star3: jump(0.4, 80, -40),
        star4: jump(0.4, -80, -40),
        light: both(ease(0, 0.2, 0.3, 1.3, 0.6, 1)),
        glint1: twinkle(0),
        glint2: twinkle(0.35),
        glint3: twinkle(0.7),
        ...paper.bones,
      },
      slots: paper.slots,
    },
    idle,
  },
} satisfies SkeletonSource;
