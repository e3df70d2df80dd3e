/*
 * Builds a single animation, `a2`, of a lightning strike: the scene darkens, and at `hit` rays,
 * bolts, two rings, a crack, a flash and sparks burst from one point. Nearly all keys are written
 * relative to `hit`, so the burst can be moved as a whole. The bolts change between three drawings
 * while they fade.
 */
import { picture, shape } from '#art/draw';
import { crack, flare, halo } from '#art/effects/light';
import { bolt, lit } from '#art/effects/lightning';
import { flicker, seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Must stay later than 0.14, the time of a fixed key in the track of the darkness.
 */
const hit = 0.4;
/**
 * The second ring, the last of the short effects, is gone at 1.06. The rays and the darkness use
 * the rest of the time to fade out.
 */
const duration = 1.3;
/** Bolts that run in all directions, drawn at half their size. */
const burst = [2, 6, 13].map((seed) =>
  lit(
    [8, 52, 98, 141, 188, 233, 279, 322]
      .map((angle, i) => {
        // The angle counts from straight up, clockwise. Adding the seed turns the three drawings
        // by 2, 6 and 13 degrees, so the bolts jump a little when the picture changes.
        const turn = ((angle + seed) * Math.PI) / 180;
        // Long and short bolts take turns, so the burst has no even edge.
        const far = i % 2 ? 250 : 320;
        // Only the far end is flattened to 0.6, which makes the burst wider than it is high. For
        // angle 52 with seed 2, the turn is 54 degrees and the bolt ends near (202,-88). The
        // factor 9 keeps the bolt seeds of the three drawings apart: 18 to 25, 54 to 61 and 117 to
        // 124.
        return bolt([Math.sin(turn) * 40, -Math.cos(turn) * 40], [Math.sin(turn) * far, -Math.cos(turn) * far * 0.6], 5, seed * 9 + i, 3);
      })
      .join(''),
    22,
  ),
);
/**
 * The sparks are made without a starting place; their limbs are moved to the point of the blow
 * when the figure is built.
 */
const sparks = scatter('spark', {
  things: [picture(60, 60, flare(28, '#8ac8ff', 3, 6))],
  count: 16,
  start: hit,
  flight: 0.6,
  reach: 460,
  glow: true,
  depth: 4,
  size: 1.2,
  seed: 5,
});
/**
 * The point of the blow. Everything except the darkness sits here, left of the middle and below
 * it.
 */
const at = [-140, 60] as const;

/**
 * The dark sheet is only 200 by 120 and is stretched by 9 and 7 in the animation, to 1800 by 840.
 * It has the lowest depth, so all the light is drawn over it. `ring2` borrows the picture of
 * `ring` and follows it by 0.12 seconds.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  dark: { on: 'root', at: [0, 0], picture: picture(200, 120, shape('M-100 -60H100V60H-100Z', '#0a0638')), alpha: 0, depth: -2 },
  rays: { on: 'root', at, scale: 5, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0, depth: -1 },
  bolts: { on: 'root', at, scale: 1.8, picture: burst[0], glow: true, alpha: 0 },
  ring: { on: 'root', at, scale: 3.6, picture: picture(190, 190, halo(92, '#8ac8ff', 0.14)), glow: true, alpha: 0 },
  ring2: { on: 'root', at, scale: 3.6, like: 'ring', glow: true, alpha: 0 },
  flash: { on: 'root', at, scale: 2.6, picture: picture(240, 240, flare(118, '#a8d0ff', 5, 12)), glow: true, alpha: 0, depth: 2 },
  star: { on: 'root', at, scale: 1.3, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 3 },
  ...Object.fromEntries(Object.entries(sparks.limbs).map(([name, limb]) => [name, { ...limb, at }])),
});

/** The light behind the hammer's blow, which comes after 0.4 seconds. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, bolts1: burst[1] ?? '', bolts2: burst[2] ?? '' },
  animations: {
    a2: {
      duration,
      bones: {
        dark: { scaleX: sharp(0, 9), scaleY: sharp(0, 7) },
        rays: { ...both(ease(hit, 0.2, hit + 0.18, 1.1, duration, 0.9)), angle: sharp(0, 0, duration, 40) },
        bolts: both(ease(hit, 0.3, hit + 0.1, 1.06, hit + 0.2, 1)),
        ring: both(ease(hit, 0.1, hit + 0.5, 1.4)),
        ring2: both(ease(hit + 0.12, 0.1, hit + 0.66, 1.2)),
        star: { ...both(sharp(hit, 0.2, hit + 0.05, 1.15, hit + 0.14, 0.9, hit + 0.2, 0.3)), angle: sharp(hit, -8, hit + 0.2, 12) },
        flash: both(sharp(hit, 0.3, hit + 0.06, 1.1, hit + 0.5, 0.8)),
        ...sparks.bones,
      },
      slots: {
        dark: { alpha: sharp(0, 0, 0.14, 0.4, hit, 0.5, hit + 0.06, 0.2, duration, 0) },
        rays: { alpha: sharp(0, 0, hit, 0, hit + 0.04, 0.9, hit + 0.45, 0.5, duration, 0) },
        bolts: {
          alpha: sharp(0, 0, hit, 0, hit + 0.01, 1, hit + 0.1, 0.3, hit + 0.14, 1, hit + 0.3, 0.8, hit + 0.5, 0),
          picture: flicker(duration, ['bolts', 'bolts1', 'bolts2'], 0.07),
        },
        ring: seen(hit, hit + 0.5, { soft: 0.36 }),
        ring2: seen(hit + 0.12, hit + 0.66, { soft: 0.4 }),
        star: seen(hit, hit + 0.2, { soft: 0.06 }),
        flash: seen(hit, hit + 0.5, { soft: 0.36 }),
        ...sparks.slots,
      },
    },
  },
} satisfies SkeletonSource;
