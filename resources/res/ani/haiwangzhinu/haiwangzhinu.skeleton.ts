/*
 * Builds the bones, pictures and two animations of a sea king who rises behind a number plate,
 * strikes with his trident and sends coins up. One table of limbs becomes the skeleton, and the
 * arm, splash and coin helpers supply limbs for it as well as the tracks that later move those
 * limbs. `breathe` is the shared layer under both animations, and `leadInto` joins the entrance
 * '1' to the idle movement. The blow is timed from `stamp`, so trident, crown, plate and coins
 * shift together when that moment changes.
 */
import { picture, place } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { shell } from '#art/effects/emblems/things';
import { numberField } from '#art/effects/grandPrize';
import { twinkle } from '#art/effects/light';
import { after } from '#art/effects/moves';
import { splash } from '#art/effects/splash';
import { toss } from '#art/effects/toss';
import { sunburst } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { detailed } from '#art/skeletons/detailed';
import { figure, type Limb } from '#art/skeletons/figure';
import { leadInto } from '#art/skeletons/leadInto';
import { both, ease, sharp, together, wave } from '#art/skeletons/motion';
import { seaArms } from '#art/skeletons/seaKing/arm';
import * as king from '#art/skeletons/seaKing/king';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The length of the entrance in seconds. The rays turn 52 degrees in this time, about 18.6 per
 * second, close to the 45 degrees in 2.4 s of idle, so their pace hardly changes at the handover.
 */
const duration = 2.8;
/** The moment when he hits the ground with his trident and coins jump up, in seconds. */
const stamp = 0.62;

/**
 * Merges the limbs of both sides into one record. Each key must contain `name`, or the right limb
 * would overwrite the left one: `shoulder` gives shoulderLeft at x -60 and shoulderRight at x 60.
 * Left comes first, ahead of the right limbs that refer to it with `like`.
 */
const sides = (draw: (side: -1 | 1, name: 'Left' | 'Right') => Record<string, Limb>) => ({ ...draw(-1, 'Left'), ...draw(1, 'Right') });
/**
 * The two arms mirror each other: -24 degrees reflected across the vertical is -156. The entrance
 * also moves armLeft0 and armRight0, names that build on these keys, so a renamed arm needs its
 * tracks renamed too.
 */
const { limbs, swing } = seaArms({
  armLeft: { on: 'root', at: [-150, 104], angle: -24, mirrored: true, scale: 0.69, depth: 0, curl: [3, 5, 20] },
  armRight: { on: 'root', at: [150, 104], angle: -156, scale: 0.69, depth: 0, curl: [3, 5, 20] },
});
/**
 * Coins leave between 0.62 and 0.92 s and fly for 1.1 s, so the last is done at about 2.02 s, well
 * within the entrance. Depth 3.5 puts them between the crown at 2.9 and the plate at 4.
 */
const coins = toss('coin', {
  count: 18,
  start: stamp,
  end: stamp + 0.3,
  flight: 1.1,
  up: 330,
  aside: 340,
  down: 120,
  from: [0, 70],
  size: 0.9,
  depth: 3.5,
  seed: 6,
});
/**
 * Only the entrance plays the tracks of this splash. Its depth lies between the rays at -3 and the
 * arms at 0.
 */
const water = splash('wave', { at: [0, 60], time: 0.04, size: 1.15, depth: -1 });
/**
 * Shorthand for a part of the face that turns with the head around the point [0, 0]. The
 * moustache, brows and crown replace that point, and their `at` has to follow the spread, or [0,
 * 0] would win.
 */
const on = (drawing: string, depth: number): Limb => ({ on: 'head', at: [0, 0], drawing, depth });

/**
 * Parents decide what moves together. The fist hangs on the trident and follows the weapon, while
 * the arm hangs on the king; the plate hangs on the root, so his breathing doesn't shift the
 * number. Both gleams start with alpha 0 and appear only where an animation raises it, which idle
 * does.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -60], scale: 2.9, picture: picture(240, 240, sunburst(118, 16)), glow: true, depth: -3 },
  ...limbs,
  ...water.limbs,
  ...coins.limbs,
  king: { on: 'root', at: [0, 10] },
  mane: { on: 'king', at: [0, -50], drawing: king.mane, depth: 1 },
  trident: { on: 'king', at: [206, -70], picture: cut(king.trident), angle: -9, depth: 1.2 },
  arm: { on: 'king', at: [150, 30], picture: cut(king.raised), depth: 1.3 },
  fist: { on: 'trident', at: [206, -70], picture: cut(king.fist), depth: 1.5 },
  ...sides((side, name) => ({ [`shoulder${name}`]: { on: 'king', at: [side * 60, 20], drawing: king.shoulder(side), depth: 1.4 } })),
  head: { on: 'king', at: [0, -10], drawing: king.face, depth: 2 },
  mouth: on(king.mouth, 2.1),
  ...sides((side, name) => ({ [`lock${name}`]: { on: 'head', at: [side * 84, -40], drawing: king.lock(side), depth: 2.2 } })),
  beard: on(king.beard, 2.3),
  moustache: { ...on(king.moustache, 2.4), at: [0, -40] },
  nose: on(king.nose, 2.5),
  eyes: on(king.eye(-1) + king.eye(1), 2.6),
  ...sides((side, name) => ({
    [`blaze${name}`]: {
      on: 'eyes',
      at: [side * 37, -100],
      ...(side < 0 ? { picture: cut(king.blaze) } : { like: 'blazeLeft' }),
      glow: true,
      depth: 2.7,
    },
  })),
  brows: { ...on(king.brows, 2.8), at: [0, -110] },
  crown: { ...on(king.crown, 2.9), at: [0, -160] },
  // The background of the number that counts up his gold.
  number: { on: 'root', at: [0, 105], picture: picture(450, 110, numberField('#7a2ad0')), depth: 4 },
  ...sides((side, name) => ({
    [`shell${name}`]: {
      on: 'number',
      at: [side * 212, 112],
      ...(side < 0 ? { picture: picture(120, 110, place(0, 0, shell, { scale: 1.1 })) } : { like: 'shellLeft' }),
      depth: 4.1,
    },
  })),
  gleam: { on: 'number', at: [-150, 70], picture: picture(80, 80, twinkle(38)), glow: true, alpha: 0, depth: 6 },
  gleamHigh: { on: 'crown', at: [0, -200], like: 'gleam', glow: true, alpha: 0, depth: 6 },
});

/**
 * Each wave gets the same `seconds`, and faster ones use whole beats, so that all parts meet again
 * at the end of the loop. Scales swing around 1 and therefore need `middle: 1`: the blazes run
 * from 0.84 to 1.16. The entrance has its own tracks for the king's height and the angles of
 * trident and head, ending in `settled` waves of the same sizes, 4, 2 and 2.
 */
const breathe = (seconds: number): AnimationSource => ({
  duration: seconds,
  bones: {
    ...swing(seconds, 3, { lag: 0.09 }),
    king: { y: wave(seconds, 4) },
    mane: { ...both(wave(seconds, 0.02, { middle: 1, lag: 0.2 })), angle: wave(seconds, 1.5, { lag: 0.1 }) },
    head: { angle: wave(seconds, 2) },
    beard: { scaleY: wave(seconds, 0.03, { middle: 1, lag: 0.3 }) },
    lockLeft: { angle: wave(seconds, 4, { lag: 0.35 }) },
    lockRight: { angle: wave(seconds, -4, { lag: 0.35 }) },
    moustache: { scaleY: wave(seconds, 0.06, { beats: 2, middle: 1 }) },
    trident: { angle: wave(seconds, 2) },
    blazeLeft: both(wave(seconds, 0.16, { beats: 3, middle: 1 })),
    blazeRight: both(wave(seconds, 0.16, { beats: 3, middle: 1 })),
  },
});
/**
 * The gleam crosses the plate from x -150 to 150 between 0.3 and 1.1 s and is largest at 0.7 s.
 * The one on the crown follows from 1.2 to 1.8 s. Their alpha stays at 1, and the scale of 0 at
 * both ends hides them for the rest of the loop.
 */
const idle = together(breathe(2.4), {
  bones: {
    rays: { angle: sharp(0, 0, 2.4, 45) },
    gleam: { x: ease(0.3, 0, 1.1, 300), ...both(ease(0.3, 0, 0.7, 1, 1.1, 0)) },
    gleamHigh: { ...both(ease(1.2, 0, 1.5, 1.1, 1.8, 0)), angle: ease(1.2, 0, 1.8, 90) },
  },
  slots: { gleam: { alpha: sharp(0, 1) }, gleamHigh: { alpha: sharp(0, 1) } },
});
/** The movement of breathing, which begins after the blow with the trident. */
const settled = (size: number) => after(1.3, wave(duration - 1.3, size));

/** The sea king rises behind his plate and pays. The number is on the bone "number". */
export default {
  ...skeleton,
  pictures: detailed({ ...skeleton.pictures, ...coinPictures }, 1),
  animations: {
    '1': leadInto(
      idle,
      together(breathe(duration), {
        bones: {
          king: {
            ...both(ease(0, 0.2, 0.1, 0.3, 0.32, 1.12, 0.44, 0.97, 0.54, 1)),
            y: [...ease(0, -90, 0.32, 26, 0.5, 0, stamp, 12, stamp + 0.07, -16, stamp + 0.2, 4, stamp + 0.3, 0), ...settled(4)],
          },
          number: {
            scaleX: ease(0, 0, 0.06, 0.1, 0.22, 1.14, 0.32, 0.97, 0.42, 1),
            scaleY: ease(0, 0, 0.06, 0.4, 0.22, 1.06, 0.42, 1, stamp, 1, stamp + 0.06, 0.86, stamp + 0.2, 1.04, stamp + 0.3, 1),
          },
          trident: {
            y: ease(0.3, 0, 0.5, 46, stamp - 0.02, 60, stamp + 0.05, -26, stamp + 0.2, 5, stamp + 0.32, 0),
            angle: [...ease(0.3, 0, 0.5, 7, stamp + 0.05, -4, stamp + 0.3, 0), ...settled(2)],
          },
          head: { angle: [...ease(0.3, 0, 0.5, -6, stamp + 0.05, 7, 1, -3, 1.3, 0), ...settled(2)] },
          beard: { y: ease(0.3, 0, 0.44, -16, 1, -14, 1.2, 0) },
          brows: { y: ease(0.3, 0, 0.5, 10, stamp + 0.04, -6, 1.2, 0) },
          mane: both(ease(0.1, 0.4, 0.42, 1.18, 0.6, 0.96, 0.74, 1)),
          crown: { y: ease(stamp, 0, stamp + 0.14, 30, stamp + 0.28, -2, stamp + 0.36, 0) },
          rays: { ...both(ease(0.05, 0.2, 0.4, 1.1, 0.7, 1)), angle: sharp(0, 0, duration, 52) },
          armLeft0: { ...both(ease(0.1, 0.1, 0.5, 1.16, 0.7, 1)), angle: ease(0.1, 50, 0.5, -10, 0.75, 0) },
          armRight0: { ...both(ease(0.1, 0.1, 0.5, 1.16, 0.7, 1)), angle: ease(0.1, -50, 0.5, 10, 0.75, 0) },
          ...water.bones,
          ...coins.bones,
        },
        slots: { ...water.slots, ...coins.slots, rays: { alpha: sharp(0, 0, 0.1, 0, 0.3, 1) } },
      }),
    ),
    idle,
  },
} satisfies SkeletonSource;
