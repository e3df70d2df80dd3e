/*
 * Shows a collision: two bundles of streaks rush to the middle, and at `hit` a two-coloured star
 * bursts there, with rings, a flash and flying debris. Nearly every key is counted from `hit`, so
 * the burst moves as a whole when that moment changes. The debris is made by `flies` as a list of
 * `parts`, whose limbs, bones and slots are merged into the skeleton and the animation; each part
 * needs all three.
 */
import { across, clipped, glow, line, picture, polygon, shape } from '#art/draw';
import { sides } from '#art/effects/duel';
import { crack, flare, halo, spikes, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { bubble } from '#art/effects/smoke';
import { detailed } from '#art/skeletons/detailed';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** The moment of the collision, in seconds. The sound has its blow at the same time. */
const hit = 0.18;
/**
 * Leaves room for the slowest parts: the second ring ends at 0.98, and a flight that starts at
 * `hit` ends at 1.03.
 */
const duration = 1.2;

/** Lines that point to the middle, as if a fast creature parted the water. */
const streaks = (colour: string) =>
  picture(
    330,
    190,
    [-70, -38, -8, 24, 58]
      .map((y, i) => {
        // The remainders make the five streaks unequal without chance. The first starts at -160
        // with half width 7, the second at -126 with half width 12 and a tip that is 40 further
        // back.
        const [from, half] = [-160 + (i % 3) * 34, 7 + (i % 2) * 5];
        // A long wedge, broadest 10 before its tip. Appending `00` makes the tail transparent, so
        // `colour` has to be a hex colour with six digits.
        return shape(
          polygon([
            [from, y],
            [150 - (i % 2) * 40, y - half],
            [160 - (i % 2) * 40, y],
            [150 - (i % 2) * 40, y + half],
          ]),
          across(`${colour}00`, colour, '#ffffff'),
        );
      })
      .join(''),
  );
/** The edge between the two halves of a star, shaped like lightning. */
const seam = 'L16 -260L-22 -96L26 -64L-24 70L20 96L-10 260L';
/**
 * Both halves are cut along the same `seam`, so they fit together exactly. The seam ends with a
 * bare `L` because the outer corner on the given side is appended to it. The dark star of radius
 * 250 under the coloured one of 232 leaves a dark rim; the other matching arguments keep their
 * spikes aligned.
 */
const half = (colour: string, side: number) =>
  picture(
    520,
    520,
    clipped(
      `M${side * 260} -260${seam}${side * 260} 260Z`,
      shape(spikes(15, 250, 100, 4), '#2a0c3a') + shape(spikes(15, 232, 88, 4), glow('#ffffff 26%', `${colour} 80%`)),
    ) + line(`M16 -150${seam.slice(8, -12)}`, '#ffffff', 9),
  );
/**
 * The smaller coloured shape lies inside the dark one, which remains visible as an outline.
 */
const shard = (colour: string) =>
  picture(44, 44, shape(polygon('-18,-6 4,-18 18,2 2,16'), '#2a0c3a') + shape(polygon('-12,-5 3,-13 12,2 1,10'), colour));

/**
 * Gives all debris the same start, flight and sinking. `name` must be different for each call,
 * since the results are merged into one object and equal names would overwrite each other.
 */
const flies = (name: string, things: string[], count: number, reach: number, seed: number, within: [number, number] = [0, 360]) =>
  scatter(name, { things, count, start: hit, flight: 0.85, reach, within, sink: 70, size: 1.1, depth: 4, seed });
/**
 * Blue and red get opposite sectors of 160 degrees with gaps of 20 between them, so the colours
 * fly apart. Bubbles and sparks take the full circle.
 */
const parts = [
  flies('blue', [shard('#6ab8ff')], 9, 380, 3, [190, 350]),
  flies('red', [shard('#ff7a6a')], 9, 380, 5, [10, 170]),
  flies('bubble', [bubble], 14, 330, 7),
  flies('spark', [picture(60, 60, twinkle(28))], 12, 300, 9),
];

/**
 * Both halves stand at the same point and keep x at 0 until `hit + 0.1`, so the star first looks
 * whole. Then `bursts` pushes each 130 to its side. The right streaks are the same drawing turned
 * by 180 degrees, which makes their tips point to the middle as well.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  streakLeft: { on: 'root', at: [-190, 0], picture: streaks('#5ab0ff'), alpha: 0 },
  streakRight: { on: 'root', at: [190, 0], angle: 180, picture: streaks('#ff7a6a'), alpha: 0 },
  ring: { on: 'root', at: [0, 0], scale: 2, picture: picture(240, 240, halo(118, '#ffe0d0', 0.2)), glow: true, alpha: 0, depth: 1 },
  second: { on: 'root', at: [0, 0], scale: 2, like: 'ring', glow: true, alpha: 0, depth: 1 },
  left: { on: 'root', at: [0, 0], picture: half(sides.left, -1), alpha: 0, depth: 2 },
  right: { on: 'root', at: [0, 0], picture: half(sides.right, 1), alpha: 0, depth: 2 },
  star: { on: 'root', at: [0, 0], scale: 1.5, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 3 },
  flash: { on: 'root', at: [0, 0], scale: 3, picture: picture(240, 240, flare(118, '#ffd0b0', 5, 11)), glow: true, alpha: 0, depth: 5 },
  ...Object.assign({}, ...parts.map(({ limbs }) => limbs)),
});
/** The halves are thrown back, each to its side. */
const bursts = (side: number) => ({
  ...both(sharp(hit, 0.3, hit + 0.05, 1.2, hit + 0.12, 1.04, hit + 0.24, 1.1, hit + 0.36, 0.5)),
  x: ease(hit + 0.1, 0, hit + 0.36, side * 130),
  angle: ease(hit + 0.1, 0, hit + 0.36, side * -24),
});
/**
 * The streaks outlast the blow by 0.05 seconds, so the star covers their end. `hit` must be later
 * than 0.06, or the second and third keys would change places.
 */
const rushes = { alpha: sharp(0, 0, 0.04, 1, hit - 0.02, 1, hit + 0.05, 0) };

/** Two bosses run into each other. */
export default {
  ...skeleton,
  pictures: detailed(skeleton.pictures, 1),
  animations: {
    animation: {
      duration,
      bones: {
        streakLeft: { x: sharp(0, -220, hit, 50), scaleX: sharp(0, 0.5, hit, 1.2) },
        streakRight: { x: sharp(0, 220, hit, -50), scaleX: sharp(0, 0.5, hit, 1.2) },
        left: bursts(-1),
        right: bursts(1),
        star: { ...both(sharp(hit, 0.2, hit + 0.05, 1, hit + 0.14, 0.8, hit + 0.22, 0.2)), angle: sharp(hit, -8, hit + 0.22, 16) },
        flash: both(sharp(hit, 0.3, hit + 0.05, 1.1, hit + 0.5, 0.7)),
        ring: both(ease(hit, 0.2, hit + 0.55, 2)),
        second: both(ease(hit + 0.1, 0.2, hit + 0.8, 1.7)),
        ...Object.assign({}, ...parts.map(({ bones }) => bones)),
      },
      slots: {
        streakLeft: rushes,
        streakRight: rushes,
        left: seen(hit, hit + 0.36, { soft: 0.12 }),
        right: seen(hit, hit + 0.36, { soft: 0.12 }),
        star: seen(hit, hit + 0.22, { soft: 0.08 }),
        flash: seen(hit, hit + 0.5, { soft: 0.4 }),
        ring: seen(hit, hit + 0.55, { soft: 0.36 }),
        second: seen(hit + 0.1, hit + 0.8, { soft: 0.5, full: 0.8 }),
        ...Object.assign({}, ...parts.map(({ slots }) => slots)),
      },
    },
  },
} satisfies SkeletonSource;
