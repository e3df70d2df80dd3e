/*
 * Plays one scene of 2.5 seconds in which six guards come out of a circle of light. The circle
 * opens first, then the ring, the beam and the flash light up, and from 0.42 on a guard leaps out
 * every 0.14 seconds. From 1.86 on they run off, one shortly after the other, while the light goes
 * out. The table of guards drives the limbs, the leaps and the times when they are visible, and
 * its index links these three.
 */
import { glow, oval, picture } from '#art/draw';
import { flare, halo, orb, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { magic } from '#art/effects/summons';
import { detailed } from '#art/skeletons/detailed';
import { figure, type Limb } from '#art/skeletons/figure';
import { moment } from '#art/skeletons/moment';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import crabaxe from '../../SpineFish/crabaxe.skeleton';
import crabdrum from '../../SpineFish/crabdrum.skeleton';
import crabhammer from '../../SpineFish/crabhammer.skeleton';
import shrimpbanner from '../../SpineFish/shrimpbanner.skeleton';
import shrimpglaive from '../../SpineFish/shrimpglaive.skeleton';
import shrimpspear from '../../SpineFish/shrimpspear.skeleton';

// The room shows this animation behind the empress, almost three times as large.

const duration = 2.5;
/**
 * Both have to be hex colours with six digits, because the beam adds two digits of alpha to them,
 * as in #ffd0eac0.
 */
const [colour, light] = ['#e03a8a', '#ffd0ea'];

/** The guards: the picture, the place where the guard stops, and when it jumps out of the circle, in seconds. */
const guards = [
  { who: shrimpspear, to: [-112, -70], at: 0.42 },
  { who: crabhammer, to: [120, -62], at: 0.56 },
  { who: shrimpbanner, to: [-178, -4], at: 0.7 },
  { who: crabaxe, to: [184, 4], at: 0.84 },
  { who: shrimpglaive, to: [-112, 64], at: 0.98 },
  { who: crabdrum, to: [122, 68], at: 1.12 },
] as const;
/**
 * The time when the first guard runs off, and the height of the circle on the ground. The guards
 * start 20 above it.
 */
const [rush, foot] = [1.86, 84];

const motes = scatter('mote', {
  things: [picture(40, 40, twinkle(18, light))],
  count: 18,
  start: 0.3,
  end: 1.6,
  flight: 0.8,
  reach: 190,
  within: [-70, 70],
  from: [0, foot],
  glow: true,
  size: 0.8,
  depth: 5,
  seed: 3,
});

/**
 * The limb flat is pressed to 0.36 of its height, so the circle on it can turn by 260 degrees and
 * still lie on the ground as a level ellipse. The ring serves for two pulses: it shrinks from 1.5
 * back to 0.3 at 1.8, while its alpha is zero. The depth of a spark lies between its own guard and
 * the next one, as in 3, 3.05 and 3.1. The guards' pictures come from their run animation, so a
 * new guard needs one with that name.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  flat: { on: 'root', at: [0, foot] },
  circle: { on: 'flat', at: [0, foot], scale: 1.35, picture: picture(240, 240, magic(colour, light)), alpha: 0 },
  ring: { on: 'flat', at: [0, foot], scale: 1.3, picture: picture(190, 190, halo(92, light)), glow: true, alpha: 0, depth: 1 },
  beam: {
    on: 'root',
    at: [0, foot - 110],
    picture: picture(260, 340, oval(0, 0, 128, 168, glow(`${light}c0`, `${colour}58 55%`, `${colour}00`))),
    glow: true,
    alpha: 0,
    depth: 1,
  },
  ...Object.fromEntries(
    guards.flatMap(({ who }, i): [string, Limb][] => [
      [`guard${i}`, { on: 'root', at: [0, foot - 20], picture: moment(who, 'run', 0.4, 0.4), alpha: 0, depth: 3 + i * 0.1 }],
      [
        `spark${i}`,
        {
          on: `guard${i}`,
          at: [0, foot - 20],
          ...(i ? { like: 'spark0' } : { picture: picture(150, 150, orb(73, light)) }),
          glow: true,
          alpha: 0,
          depth: 3.05 + i * 0.1,
        },
      ],
    ]),
  ),
  flash: {
    on: 'root',
    at: [0, foot - 20],
    scale: 1.2,
    picture: picture(240, 240, flare(118, light, 5, 11)),
    glow: true,
    alpha: 0,
    depth: 5,
  },
  ...motes.limbs,
});

/** The guard jumps out of the light, stops, and runs past the viewer. */
const leaps = ({ to: [x, y], at }: (typeof guards)[number], i: number) => {
  // Places count downwards but the bones move upwards, so the height is turned round and measured
  // from the start at 64. A guard who stops at -70 rises by 134, and one who stops at 68 sinks by
  // 4.
  const [side, high] = [x, foot - 20 - y];
  // The last guard leaves at 2.06 and is done at 2.46, just inside the 2.5 seconds. He has landed
  // by 1.72; a guard must land before he leaves, or his keys get out of order.
  const away = rush + i * 0.04;
  // Each guard shoots a little past his place, settles, draws back and then rushes outwards while
  // he grows to 2.2. For the first one, x goes from 0 to -118.7, -112, -100.8 and -291.2. In
  // height, the end depends on the side of the middle: from 134 he goes up to 246, while the last
  // guard goes from -4 down to about -113.
  return {
    [`guard${i}`]: {
      x: ease(at, 0, at + 0.36, side * 1.06, at + 0.5, side, away, side, away + 0.1, side * 0.9, away + 0.4, side * 2.6),
      y: ease(
        at,
        0,
        at + 0.24,
        high + 52,
        at + 0.46,
        high - 6,
        at + 0.58,
        high,
        away,
        high,
        away + 0.1,
        high - 8,
        away + 0.4,
        high + (high - 64) * 1.6,
      ),
      angle: [...ease(at, x > 0 ? 40 : -40, at + 0.4, x > 0 ? -10 : 10, at + 0.6, 0, away, 0, away + 0.4, x > 0 ? -16 : 16)],
      ...both(ease(at, 0.2, at + 0.34, 1.14, at + 0.5, 1, away, 1, away + 0.1, 0.9, away + 0.4, 2.2)),
    },
    [`spark${i}`]: both(ease(at, 0.5, at + 0.12, 1.1, at + 0.5, 0.6)),
  };
};

/** The empress calls her guards. A circle of light opens at her feet, and they jump out of it to fight for her. */
export default {
  ...skeleton,
  pictures: detailed(skeleton.pictures, 2),
  animations: {
    animation: {
      duration,
      bones: {
        flat: { scaleY: sharp(0, 0.36) },
        circle: { ...both(ease(0, 0.3, 0.36, 1.1, 0.5, 1, 2, 1, duration, 1.5)), angle: sharp(0, 0, duration, 260) },
        ring: both(ease(0.3, 0.3, 0.8, 1.5, 1.79, 1.5, 1.8, 0.3, 2.3, 1.8)),
        beam: { scaleX: ease(0.2, 0.1, 0.5, 1.06, 0.7, 0.94, 1.9, 0.9, 2.3, 0.1) },
        flash: both(sharp(0.3, 0.2, 0.4, 1, 0.8, 0.7)),
        ...Object.assign({}, ...guards.map(leaps)),
        ...motes.bones,
      },
      slots: {
        circle: { alpha: ease(0, 0, 0.3, 1, 2.1, 1, duration, 0) },
        ring: { alpha: sharp(0, 0, 0.3, 0, 0.31, 1, 0.8, 0, 1.8, 0, 1.81, 1, 2.3, 0) },
        beam: { alpha: sharp(0, 0, 0.2, 0, 0.45, 1, 1.8, 0.8, 2.3, 0) },
        flash: seen(0.3, 0.8, { soft: 0.3 }),
        ...Object.fromEntries(
          guards.flatMap(({ at }, i) => [
            [`guard${i}`, seen(at, rush + i * 0.04 + 0.38, { soft: 0.16 })],
            [`spark${i}`, seen(at, at + 0.5, { soft: 0.3 })],
          ]),
        ),
        ...motes.slots,
      },
    },
  },
} satisfies SkeletonSource;
