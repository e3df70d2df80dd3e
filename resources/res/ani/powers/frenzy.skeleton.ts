/*
 * Surrounds the cannon with eleven flames that flare up, burn in a steady loop and die down. A
 * table gives the place of each flame, and one helper turns a rule for the flame's index into
 * tracks for all of them. Embers belong to the loop, while sparks and a star belong to the start.
 * The ring and the heat pass from clip to clip at alpha 0.6 and 0.45, so a change to one of these
 * values must be made in all three clips.
 */
import { glow, oval, picture } from '#art/draw';
import { flamePictures } from '#art/effects/flame';
import { crack, halo, orb } from '#art/effects/light';
import { flicker, seen } from '#art/effects/moves';
import { rising, scatter } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** The flames around the cannon: their place, how far they lean, their size, and whether they are in front of it. */
const flames = [
  [-92, -6, 16, 0.82, 0],
  [92, -6, -16, 0.86, 0],
  [-66, -24, 9, 1.08, 0],
  [68, -24, -9, 1.04, 0],
  [-34, -34, 4, 1.2, 0],
  [36, -34, -4, 1.26, 0],
  [0, -38, 0, 1.12, 0],
  [-70, 20, 10, 0.44, 1],
  [72, 20, -10, 0.42, 1],
  [-28, 32, 4, 0.38, 1],
  [30, 32, -4, 0.4, 1],
] as const;
/**
 * The pictures between which the flames flicker. No limb carries them: the export adds the result
 * of flamePictures to the pictures of the skeleton, and that must contain these keys. The limbs
 * also refer to fire0 through `like`.
 */
const names = ['fire0', 'fire1', 'fire2'];
/**
 * The length of the loop, shared by the waves, the embers and the flicker so that they come round
 * together. It holds 12 flicker steps of 0.07, which is four full rounds of the three pictures.
 * Another length should again be a multiple of 0.21.
 */
const beat = 0.84;

const embers = rising('ember', {
  things: [picture(26, 26, orb(12, '#ff9a2a'))],
  count: 9,
  duration: beat,
  wide: 210,
  high: 150,
  from: [0, 6],
  glow: true,
  depth: 5,
  size: 0.9,
  seed: 4,
});
/**
 * The last spark leaves at 0.16 and flies for 0.4, so it is done at 0.56, exactly when the clip
 * `start` ends.
 */
const sparks = scatter('spark', {
  things: [picture(26, 26, orb(12, '#ffb04a'))],
  count: 12,
  start: 0.08,
  end: 0.16,
  flight: 0.4,
  reach: 170,
  within: [-100, 100],
  glow: true,
  depth: 5,
  seed: 7,
});

/**
 * Flames marked as front get depth 4 and the others 0, while the heat and the ring lie at the back
 * with negative depths.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  heat: {
    on: 'root',
    at: [0, -10],
    picture: picture(270, 130, `<g transform="scale(1 .46)">${oval(0, 0, 130, 130, glow('#ff9a4a', '#e8481ea0 45%', '#a01a0000'))}</g>`),
    glow: true,
    alpha: 0,
    depth: -3,
  },
  ring: {
    on: 'root',
    at: [0, -4],
    picture: picture(230, 100, `<g transform="scale(1 .4)">${halo(112, '#ff6a1e', 0.16)}</g>`),
    glow: true,
    alpha: 0,
    depth: -2,
  },
  ...Object.fromEntries(
    flames.map(([x, y, angle, scale, front], i) => [
      `flame${i}`,
      { on: 'root', at: [x, y] as const, angle, scale, like: 'fire0', alpha: 0, depth: front ? 4 : 0 },
    ]),
  ),
  star: { on: 'root', at: [0, -30], scale: 1.2, picture: picture(190, 190, crack(90, 8, 10)), alpha: 0, depth: 5 },
  ...embers.limbs,
  ...sparks.limbs,
});

/**
 * The keys must match the flame limbs above. The index sets each flame a little apart from its
 * neighbour. In `start` it delays the peak by 0.008 per flame, up to 0.24 for the last; beyond 18
 * flames that key would pass the next one at 0.3.
 */
const each = <Tracks>(tracks: (i: number) => Tracks) => Object.fromEntries(flames.map((_, i) => [`flame${i}`, tracks(i)]));

/** The item "Frenzy": the cannon is surrounded by fire, which doesn't cover its barrel. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...flamePictures('fire', 88, 25) },
  animations: {
    start: {
      duration: 0.56,
      bones: {
        ...each((i) => ({
          scaleX: ease(0, 0.2, 0.06, 0.5, 0.2, 1.25, 0.4, 1),
          scaleY: ease(0, 0.1, 0.05, 0.1, 0.16 + i * 0.008, 1.7, 0.3, 0.85, 0.44, 1),
        })),
        star: { ...both(sharp(0, 0.15, 0.06, 0.1, 0.11, 1.1, 0.2, 0.6)), angle: sharp(0, -8, 0.2, 10) },
        ring: both(ease(0.06, 0.3, 0.34, 1.35, 0.5, 1)),
        ...sparks.bones,
      },
      slots: {
        ...each((i) => ({ alpha: sharp(0, 0, 0.05, 1), picture: flicker(0.56, names, 0.07, i) })),
        star: seen(0.02, 0.2, { soft: 0.06 }),
        ring: { alpha: sharp(0, 0, 0.07, 1, 0.5, 0.6) },
        heat: { alpha: sharp(0, 0, 0.1, 0.9, 0.5, 0.45) },
        ...sparks.slots,
      },
    },
    animation: {
      duration: beat,
      bones: {
        ...each((i) => ({
          scaleY: wave(beat, 0.13, { beats: 2, lag: i * 0.37, middle: 1 }),
          scaleX: wave(beat, 0.06, { beats: 2, lag: i * 0.37 + 0.5, middle: 1 }),
        })),
        ring: both(wave(beat, 0.04, { middle: 1 })),
        ...embers.bones,
      },
      slots: {
        ...each((i) => ({ alpha: sharp(0, 1), picture: flicker(beat, names, 0.07, i) })),
        ring: { alpha: wave(beat, 0.2, { beats: 2, middle: 0.6 }) },
        heat: { alpha: wave(beat, 0.1, { beats: 2, middle: 0.45 }) },
        ...embers.slots,
      },
    },
    end: {
      duration: 0.4,
      bones: each((i) => ({ scaleY: ease(0, 1, 0.08, 1.2, 0.3 + (i % 3) * 0.04, 0.1), scaleX: ease(0, 1, 0.34, 0.5) })),
      slots: {
        ...each((i) => ({ alpha: sharp(0, 1, 0.22, 1, 0.38, 0), picture: flicker(0.4, names, 0.07, i) })),
        ring: { alpha: sharp(0, 0.6, 0.3, 0) },
        heat: { alpha: sharp(0, 0.45, 0.4, 0) },
      },
    },
  },
} satisfies SkeletonSource;
