/*
 * Stages a scene on a cloud: two birds fly in, lean together, and a heart, a flash and a rain of
 * gifts follow before everything leaves. The birds are taken from the lovebird skeleton, flattened
 * into one body picture each, with the wings as separate limbs. Most tracks are timed from two
 * moments, the kiss and the departure, and limb names must agree between figure, bones and slots.
 */
import { portrait } from '#art/cannons/portrait';
import { picture, place } from '#art/draw';
import { column } from '#art/effects/beam';
import { hearts, wingedHeart } from '#art/effects/emblems/things';
import { flare, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { rain } from '#art/effects/rain';
import { coins, spark, sunburst } from '#art/festive';
import { fallen } from '#art/rose';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { cloud } from '#art/windows/ornaments';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import lovebird from '../heroes/lovebird.skeleton';

const duration = 3.4;
/**
 * The moment at which the heads meet and heart, ring, flash, rays and gifts begin. Keys relative
 * to it stand between fixed ones, so it can't move freely. The lean starts 0.14 earlier and must
 * come after her landing at 0.9, so it has to stay above 1.04. The heart settles 0.46 later,
 * before its first throb at 1.9, so it has to stay below 1.44.
 */
const kiss = 1.16;
const ground = 150;
/**
 * The departure takes the last 0.34 seconds, from 3.06 to 3.4. In that time the birds and the
 * heart rise, the side clouds part, the front cloud sinks, and the light and rays fade to 0.
 */
const [leave, gone] = [duration - 0.34, duration];

/** One of the lovebirds in its colour, with wings that can beat. */
function bird(name: string, skin: string, x: number): Record<string, Limb> {
  // A skin maps slot names to picture names. If the lovebird has no such skin, the empty map
  // leaves every slot with its usual picture.
  const dress = lovebird.skins?.[skin] ?? {};
  const slots = lovebird.slots.map((slot) => ({ ...slot, picture: dress[slot.name] ?? slot.picture }));
  const pictureOf = (slot: string) => lovebird.pictures[dress[slot] ?? slot];
  // The wings are left out of the flattened body, because they would otherwise stay visible,
  // motionless, behind the beating ones.
  const body = slots.filter((slot) => !slot.name.startsWith('wing'));
  // Both wings hang on the body's bone, 88 to either side, and so share its flight and lean. Their
  // names are the bird's name with Left or Right, which the tracks of the animation rely on.
  return {
    [name]: {
      on: 'root',
      at: [x, ground],
      picture: picture(300, 330, portrait({ ...lovebird, slots: body }), [150, 312]),
      scale: 0.74,
      alpha: 0,
      depth: 3,
    },
    [`${name}Left`]: { on: name, at: [x - 88, ground - 156], picture: pictureOf('wingLeft'), alpha: 0, depth: 3 },
    [`${name}Right`]: { on: name, at: [x + 88, ground - 156], picture: pictureOf('wingRight'), alpha: 0, depth: 3 },
  };
}
/** The wings beat on the way down, on the way up, and once more for joy. */
const beats = (side: number, start: number) => {
  // Gives times and angles in turn, as ease takes them: a stroke every 0.08 seconds, alternately
  // wide and nearly folded at 6. The side of -1 or 1 mirrors the angle for the left or right wing.
  const strokes = (from: number, count: number, wide: number) =>
    Array.from({ length: count }, (_, i) => [from + i * 0.08, i % 2 ? 6 * side : wide * side]).flat();
  // The three bursts must not overlap. A bird that starts at 0.3 folds its wings at 1.04, and the
  // beats of joy begin at 1.26. The last burst has its fifth stroke at 3.38, just inside the 3.4
  // seconds.
  return {
    angle: ease(
      ...strokes(start, 9, 80),
      start + 0.74,
      0,
      ...strokes(kiss + 0.1, 8, 40),
      kiss + 0.8,
      0,
      leave - 0.08,
      0,
      ...strokes(leave, 5, 80),
    ),
  };
};

/**
 * The depths reach from 1 to 7 while the birds are at 3 and the clouds at 4 and 5, so gifts fall
 * both behind and in front of them. The flash at 8 stays on top.
 */
const gifts = rain('gift', {
  things: [
    picture(60, 60, fallen()),
    coins[0],
    picture(100, 90, place(0, 0, hearts, { scale: 0.9 })),
    spark,
    picture(60, 60, fallen('#ff8ab0')),
    coins[1],
  ] as string[],
  count: 52,
  start: kiss,
  end: kiss + 0.98,
  wide: 880,
  top: -400,
  fall: 790,
  depths: [1, 7],
  seed: 11,
});

/** Two lovebirds meet on a golden cloud, and their blessing rains on the whole page. */
export default {
  ...figure({
    root: { at: [0, 0] },
    light: { on: 'root', at: [0, 400], scale: 5.2, picture: column(165, 85, '#ff8ac8', '#ffe8c8'), glow: true, alpha: 0 },
    rays: { on: 'root', at: [0, -70], scale: 4.6, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0 },
    ...gifts.limbs,
    ...bird('him', 'sky', -92),
    ...bird('her', 'rose', 92),
    cloudLeft: {
      on: 'root',
      at: [-110, ground + 18],
      picture: picture(130, 70, place(0, 0, cloud, { scale: 1.2 })),
      scale: 2.1,
      alpha: 0,
      depth: 4,
    },
    cloudRight: { on: 'root', at: [112, ground + 22], like: 'cloudLeft', scale: 2.1, alpha: 0, depth: 4 },
    cloudFront: { on: 'root', at: [0, ground + 34], like: 'cloudLeft', scale: 2.5, alpha: 0, depth: 5 },
    ring: { on: 'root', at: [0, -70], scale: 3, picture: picture(190, 190, halo(92, '#ff9ad0')), glow: true, alpha: 0, depth: 5 },
    heart: { on: 'root', at: [0, -96], scale: 1.7, picture: picture(150, 110, wingedHeart), alpha: 0, depth: 6 },
    flash: {
      on: 'root',
      at: [0, -90],
      scale: 2.6,
      picture: picture(240, 240, flare(118, '#ff9ad0', 5, 13)),
      glow: true,
      alpha: 0,
      depth: 8,
    },
  }),
  animations: {
    animation: {
      duration,
      bones: {
        light: { scaleX: ease(0, 0.3, 0.5, 1), scaleY: ease(0, 0.5, 0.5, 1) },
        rays: { ...both(ease(kiss, 0.2, kiss + 0.3, 1.08, kiss + 0.5, 1)), angle: sharp(0, 0, duration, 60) },
        cloudLeft: { x: ease(0, -420, 0.42, 14, 0.56, 0, leave, 0, gone, -460) },
        cloudRight: { x: ease(0.06, 420, 0.48, -14, 0.62, 0, leave, 0, gone, 460) },
        cloudFront: { y: ease(0.1, -260, 0.5, 12, 0.64, 0, leave, 0, gone, -260), scaleY: ease(0.9, 1, 0.98, 0.92, 1.08, 1) },
        // The birds come down from the corners, bounce, and put their heads together.
        him: {
          x: ease(0.24, -380, 0.86, 0),
          y: ease(0.24, 300, 0.5, 200, 0.86, 0, 0.96, 16, 1.04, 0, leave, 0, gone, 420),
          angle: ease(0.24, -24, 0.4, 12, 0.56, -12, 0.72, 10, 0.86, 0, kiss - 0.14, 5, kiss, -13, 2.4, -13, 2.6, 0),
          scaleY: ease(0.82, 1, 0.9, 0.86, 1, 1.05, 1.08, 1),
        },
        her: {
          x: ease(0.3, 380, 0.9, 0),
          y: ease(0.3, 300, 0.56, 200, 0.9, 0, 1, 16, 1.08, 0, leave, 0, gone, 420),
          angle: ease(0.3, 24, 0.46, -12, 0.62, 12, 0.78, -10, 0.9, 0, kiss - 0.14, -5, kiss, 13, 2.4, 13, 2.6, 0),
          scaleY: ease(0.86, 1, 0.94, 0.86, 1.04, 1.05, 1.12, 1),
        },
        himLeft: beats(-1, 0.24),
        himRight: beats(1, 0.24),
        herLeft: beats(-1, 0.3),
        herRight: beats(1, 0.3),
        heart: {
          y: ease(kiss, -60, kiss + 0.24, 22, kiss + 0.4, 0, 2.2, 12, leave, 0, gone, 300),
          ...both(ease(kiss, 0.1, kiss + 0.2, 1.3, kiss + 0.34, 0.92, kiss + 0.46, 1, 1.9, 1, 2, 1.14, 2.1, 1, 2.2, 1.14, 2.34, 1)),
        },
        ring: both(ease(kiss, 0.15, kiss + 0.6, 1.7)),
        flash: { ...both(sharp(kiss - 0.02, 0.3, kiss + 0.08, 1.1, kiss + 0.6, 0.8)), angle: sharp(kiss, 0, kiss + 0.6, 14) },
        ...gifts.bones,
      },
      slots: {
        light: { alpha: sharp(0, 0, 0.4, 0.9, leave, 0.7, gone, 0) },
        rays: { alpha: sharp(0, 0, kiss, 0, kiss + 0.16, 0.85, leave, 0.6, gone, 0) },
        ...Object.fromEntries(['cloudLeft', 'cloudRight', 'cloudFront'].map((name) => [name, seen(0.01, gone, { soft: 0.2 })])),
        ...Object.fromEntries(
          ['him', 'himLeft', 'himRight', 'her', 'herLeft', 'herRight'].map((name) => [name, seen(0.26, gone, { soft: 0.2 })]),
        ),
        heart: seen(kiss, gone, { soft: 0.16 }),
        ring: seen(kiss, kiss + 0.6, { soft: 0.4 }),
        flash: seen(kiss - 0.02, kiss + 0.6, { soft: 0.5 }),
        ...gifts.slots,
      },
    },
  },
} satisfies SkeletonSource;
