/*
 * Builds four explosions of growing strength on one shared skeleton. The table of strengths feeds
 * the pictures, the sparks and the function `explosion`, which writes the tracks of the puffs, the
 * heart, the star, the flash and the ring. Gold then adds flying coins, and nuclear adds darkness,
 * a white light, a second ring, a stalk and bubbles. The limbs written out in the skeleton start
 * invisible, so an animation shows just those for which it has alpha tracks. A puff changes its
 * look by switching pictures, from its own fire to embers and then to foam.
 */
import { down, glow, oval, picture, place, shape } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { crack, flare, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { bubble, cloud, foam } from '#art/effects/smoke';
import { toss } from '#art/effects/toss';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { AnimationSource, BoneTracks, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';

/**
 * What sets one explosion apart from another; sizes and times are derived from these few values.
 */
interface Strength {
  /** Half the width of the fire at its largest. */
  reach: number;
  /**
   * How many puffs surround the heart. It must not exceed `most`, since there are no limbs for
   * more.
   */
  clouds: number;
  /**
   * In seconds. The puffs and the heart have faded 0.04 before this.
   */
  duration: number;
  /** The light, the colour, the shade and the outline of the fire. */
  fire: readonly [string, string, string, string];
}
/**
 * The order counts: the sparks take their number, size and seed from the position in this table.
 * The keys name both the animations and the pictures of the fire.
 */
const strengths = {
  bronze: { reach: 74, clouds: 6, duration: 0.75, fire: ['#ffe8b0', '#f08a2a', '#a83a14', '#5a1a08'] },
  silver: { reach: 108, clouds: 8, duration: 0.85, fire: ['#ffffff', '#8ad8ff', '#2a6ae0', '#0e2a7a'] },
  gold: { reach: 146, clouds: 9, duration: 1.15, fire: ['#fffbd0', '#ffc21e', '#f0600c', '#7a2404'] },
  nuclear: { reach: 236, clouds: 11, duration: 1.7, fire: ['#fffff0', '#ffe04a', '#ff6a1a', '#7a1a04'] },
} satisfies Record<string, Strength>;
type Name = keyof typeof strengths;
/**
 * Equal to the largest number of clouds above, that of nuclear. The skeleton gets this many puffs,
 * and weaker explosions leave the rest invisible: bronze uses cloud0 to cloud5 of the eleven.
 */
const most = 11;

const splinter = picture(
  36,
  80,
  shape('M0 -37Q14 5 0 34Q-14 5 0 -37Z', '#c8400c') +
    place(0, 2, shape('M0 -37Q14 5 0 34Q-14 5 0 -37Z', down('#ffffff', '#ffe04a')), { scale: 0.72 }),
);
/**
 * Each strength has its own set, with its name in the prefix, because all the sets are merged into
 * one skeleton. From bronze to nuclear the counts are 6, 9, 12 and 15, and the sizes 0.5, 0.66,
 * 0.82 and 0.98.
 */
const shots = Object.fromEntries(
  Object.entries(strengths).map(([name, { reach }], i) => [
    name,
    scatter(`${name}Spark`, {
      like: 'splinter',
      count: 6 + i * 3,
      start: 0.09,
      flight: 0.42,
      reach: reach * 2,
      size: 0.5 + i * 0.16,
      aimed: true,
      depth: 2,
      seed: 3 + i,
    }),
  ]),
) as Record<Name, ReturnType<typeof scatter>>;
/**
 * The last bubble starts at 0.9 and lives for 0.8, which ends at 1.7 with the nuclear explosion.
 */
const bubbles = scatter('bubble', {
  things: [bubble],
  count: 14,
  start: 0.6,
  end: 0.9,
  flight: 0.8,
  reach: 250,
  sink: -120,
  size: 1.1,
  depth: 5,
  seed: 9,
});
/**
 * The last coin is done at 0.16 + 0.95 = 1.11, within the 1.15 of gold.
 */
const coins = toss('coin', { count: 14, start: 0.1, end: 0.16, flight: 0.95, up: 210, aside: 230, down: 50, size: 0.9, depth: 5, seed: 4 });

/** The stalk of the nuclear cloud, from its bottom up: the places and sizes of its puffs. */
const stalk = [
  [-62, -190, 0.72],
  [66, -186, 0.76],
  [0, -196, 0.9],
  [8, -130, 0.66],
  [-8, -70, 0.6],
  [4, -10, 0.66],
] as const;

/**
 * "bronze" and "nuclear" after `like` are no limbs but pictures that the export adds below, so
 * renaming a strength means renaming it here too. The depths put the dimming and the white light
 * behind, the stalk behind the puffs, and the flash and the star in front of them.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  white: { on: 'root', at: [0, 0], picture: picture(200, 120, shape('M-100 -60H100V60H-100Z', '#fff6e0')), alpha: 0, depth: -2 },
  dim: {
    on: 'root',
    at: [0, 0],
    picture: picture(300, 300, oval(0, 0, 148, 148, glow('#02082800 10%', '#020828b0 55%', '#02082800'))),
    alpha: 0,
    depth: -1,
  },
  splinter: { on: 'root', at: [0, 0], picture: splinter, alpha: 0 },
  ring: { on: 'root', at: [0, 0], scale: 2, picture: picture(300, 300, halo(148, '#ffb88a', 0.14)), glow: true, alpha: 0, depth: 3 },
  ring2: { on: 'root', at: [0, 0], scale: 2, like: 'ring', glow: true, alpha: 0, depth: 3 },
  ...Object.fromEntries(stalk.map((_, i) => [`stalk${i}`, { on: 'root', at: [0, 0] as const, like: 'nuclear', alpha: 0, depth: 0.5 }])),
  ...Object.fromEntries(
    Array.from({ length: most }, (_, i) => [`cloud${i}`, { on: 'root', at: [0, 0] as const, like: 'bronze', alpha: 0, depth: 1 }]),
  ),
  heart: { on: 'root', at: [0, 0], like: 'bronze', alpha: 0, depth: 1 },
  flash: { on: 'root', at: [0, 0], picture: picture(400, 400, flare(198, '#ff8a5a', 6, 13)), glow: true, alpha: 0, depth: 4 },
  star: { on: 'root', at: [0, 0], picture: picture(420, 420, crack(200, 12, 12)), alpha: 0, depth: 4 },
  ...Object.assign({}, ...Object.values(shots).map(({ limbs }) => limbs)),
  ...bubbles.limbs,
  ...coins.limbs,
});

/** An explosion: it contracts, bursts, burns, and turns into bubbles. `from` is the moment when it bursts. */
function explosion(name: Name, from = 0.07): AnimationSource {
  const { reach, clouds, duration } = strengths[name];
  // The drawings are scaled as if 150 were the normal reach, so bronze gets about 0.49 and nuclear
  // about 1.57.
  const size = reach / 150;
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  const late = duration - 0.04;
  // The fire is hidden until the burst, turns to embers at `at` and to foam a little later. For
  // the first puff of bronze, `at` is 0.19: foam comes at 0.355, fading starts at 0.476 and ends
  // at 0.71. Silver cools to blue instead of glowing red.
  const burning = (at: number): SlotTracks => ({
    alpha: sharp(0, 0, from, 0, from + 0.01, 1, at + (late - at) * 0.55, 1, late, 0),
    picture: [
      [0, name],
      [at, name === 'silver' ? 'cold' : 'ember'],
      [at + 0.12 + duration * 0.06, 'foam'],
    ],
  });
  for (let i = 0; i < clouds; i++) {
    // The added 0.2 turns the ring a little, so that no puff stands exactly upright. With six
    // puffs the first is at 12 degrees.
    const turn = ((i + 0.2) / clouds) * 2 * Math.PI;
    // Odd puffs fly farther and are smaller at first, which breaks up the round outline. For
    // bronze the distances are about 46 and 37.
    const far = reach * (i % 2 ? 0.62 : 0.5);
    // In the nuclear explosion the ring of puffs is flattened and lifted, by 110 at 0.75 and by
    // 170 at the end, to form the cap over the stalk. The heart rises by the same amounts and has
    // to stay in step.
    const cap = name === 'nuclear';
    bones[`cloud${i}`] = {
      x: ease(from, 0, from + 0.2, Math.sin(turn) * far, late, Math.sin(turn) * far * 1.5),
      y: cap
        ? ease(from, 0, from + 0.2, Math.cos(turn) * far, 0.75, Math.cos(turn) * far * 0.6 + 110, late, Math.cos(turn) * far * 0.55 + 170)
        : ease(from, 0, from + 0.2, Math.cos(turn) * far, late, Math.cos(turn) * far * 1.25 + 30 * size),
      ...both(ease(from, 0.2 * size, from + 0.15, (i % 2 ? 0.78 : 0.92) * size, duration * 0.5, 0.74 * size, late, 0.34 * size)),
      angle: sharp(0, i * 50, duration, i * 50 + (i % 2 ? 60 : -60)),
    };
    // Three groups of puffs turn to embers at 0.16, 0.21 and 0.26 of the duration after the burst,
    // so the fire does not die all at once.
    slots[`cloud${i}`] = burning(from + duration * (0.16 + (i % 3) * 0.05));
  }
  bones.heart = {
    ...both(ease(from, 0.3 * size, from + 0.14, 1.6 * size, duration * 0.5, 1.2 * size, late, 0.7 * size)),
    y: name === 'nuclear' ? ease(from + 0.2, 0, 0.75, 110, late, 170) : ease(duration * 0.4, 0, late, 40 * size),
  };
  // At 0.27 the heart turns last, just after the slowest puffs.
  slots.heart = burning(from + duration * 0.27);
  // The star shrinks until 0.02 before the burst and then shoots out, which gives the contraction.
  // For this `from` must be larger than 0.02.
  bones.star = {
    ...both(sharp(0, 0.3 * size, from - 0.02, 0.12 * size, from + 0.04, 1.15 * size, from + 0.1, 0.95 * size, from + 0.17, 0.2 * size)),
    angle: sharp(from, -10, from + 0.17, 10),
  };
  slots.star = { alpha: sharp(0, 0.9, from + 0.13, 1, from + 0.17, 0) };
  bones.flash = {
    ...both(sharp(0, 0.5 * size, from, 0.2 * size, from + 0.05, 1.2 * size, from + 0.34, 0.8 * size)),
    angle: sharp(0, 0, from + 0.34, 20),
  };
  slots.flash = { alpha: sharp(0, 0.8, from + 0.05, 1, from + 0.34, 0) };
  bones.ring = both(ease(from, 0.15 * size, from + 0.45, 1.05 * size));
  slots.ring = seen(from, from + 0.45, { soft: 0.3 });
  return { duration, bones: { ...bones, ...shots[name].bones }, slots: { ...slots, ...shots[name].slots } };
}

/**
 * The burst waits until 0.1, when the dimming is darkest and closest. The white light peaks right
 * after, at 0.12.
 */
const nuclear = explosion('nuclear', 0.1);
/**
 * The fading of one puff of the stalk, which is gone at 1.6, before the animation ends at 1.7.
 * `at` is 0.62, 0.67 or 0.72, so neighbouring puffs do not change their pictures together.
 */
const column = (at: number): SlotTracks => ({
  alpha: sharp(0, 0, 0.3, 0, 0.32, 1, 1.2, 1, 1.6, 0),
  picture: [
    [0, 'nuclear'],
    [at, 'ember'],
    [at + 0.3, 'foam'],
  ],
});

/** The explosions of the bombs. The more valuable a bomb's metal is, the greater its explosion. The nuclear bomb covers the whole sea. */
export default {
  ...skeleton,
  pictures: {
    ...skeleton.pictures,
    ...coinPictures,
    ...Object.fromEntries(Object.entries(strengths).map(([name, { fire }]) => [name, cloud(fire[0], fire[1], fire[2], fire[3])])),
    ember: cloud('#ffe8a0', '#f0702a', '#9a2a1a', '#5a1210'),
    cold: cloud('#e0f4ff', '#4a9af0', '#2a3ab0', '#0e1a6a'),
    foam,
  },
  animations: {
    bronze: explosion('bronze'),
    silver: explosion('silver'),
    gold: {
      ...explosion('gold'),
      bones: { ...explosion('gold').bones, ...coins.bones },
      slots: { ...explosion('gold').slots, ...coins.slots },
    },
    nuclear: {
      ...nuclear,
      bones: {
        ...nuclear.bones,
        white: { scaleX: sharp(0, 9), scaleY: sharp(0, 7) },
        dim: both(ease(0, 5, 0.1, 1.2)),
        ring2: { scaleX: ease(0.2, 0.3, 0.85, 2.6), scaleY: ease(0.2, 0.1, 0.85, 0.8), y: sharp(0, -90) },
        ...Object.fromEntries(
          stalk.map(([x, y, scale], i) => [
            `stalk${i}`,
            {
              x: ease(0.3, 0, 0.6, x),
              y: ease(0.3, 0, 0.62, y),
              ...both(ease(0.3, 0.3, 0.6, scale * 1.1, 1.1, scale, 1.6, scale * 0.6)),
              angle: sharp(0, i * 60, 1.6, i * 60 + 40),
            },
          ]),
        ),
        ...bubbles.bones,
      },
      slots: {
        ...nuclear.slots,
        white: { alpha: sharp(0, 0, 0.1, 0, 0.12, 0.8, 0.2, 0.5, 0.42, 0) },
        dim: { alpha: sharp(0, 0, 0.03, 0.8, 0.1, 1, 0.14, 0) },
        ring2: seen(0.2, 0.85, { soft: 0.4, full: 0.9 }),
        ...Object.fromEntries(stalk.map((_, i) => [`stalk${i}`, column(0.62 + (i % 3) * 0.05)])),
        ...bubbles.slots,
      },
      // Under the white light, fish that are still alive flee from the cloud.
      events: [[0.25, 'strikes']],
    },
  },
} satisfies SkeletonSource;
