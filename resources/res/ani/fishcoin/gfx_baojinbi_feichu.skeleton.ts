/*
 * Throws coins out of a flash of light, at three strengths. Each toss supplies limbs, bone tracks
 * and slot tracks; the limbs are merged into one figure with the shared lights, and `burst` joins
 * one toss's tracks to light tracks scaled by `reach`. The export pairs each toss with its own
 * reach and duration. The jade skeleton spreads this export and lays other pictures over it, so a
 * change here reaches that one too.
 */
import { picture } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { crack, flare, halo, twinkle } from '#art/effects/light';
import { toss } from '#art/effects/toss';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The last coin must be down before the burst ends: 0.1 + 0.78 = 0.88 here, within the 0.9 given
 * in the export. The prefixes 'a', 'b' and 'c' must differ, because the three sets of limbs share
 * one object.
 */
const small = toss('a', { count: 5, start: 0.1, flight: 0.78, up: 100, aside: 90, down: 50, size: 0.66, seed: 4 });
const middling = toss('b', { count: 10, start: 0.1, end: 0.14, flight: 0.85, up: 155, aside: 150, down: 70, size: 0.8, seed: 9 });
const great = toss('c', { count: 20, start: 0.1, end: 0.2, flight: 0.95, up: 230, aside: 240, down: 90, size: 0.94, seed: 2 });

/**
 * Directions in hundreds of units, with y pointing down as in the figure. Bone tracks count y
 * upwards, hence the minus sign in `burst`.
 */
const sparkles = [
  [-0.62, -0.5],
  [0.7, -0.34],
  [0.2, -0.86],
  [-0.28, 0.36],
  [0.5, 0.4],
] as const;

// Soft lights are drawn at half their size.
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, 0], picture: picture(240, 240, sunburst(118, 14)), glow: true, alpha: 0 },
  light: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#ff9a6a', 6, 11)), glow: true, alpha: 0, depth: 1 },
  ring: { on: 'root', at: [0, 0], picture: picture(180, 180, halo(88, '#ffc8a8')), glow: true, alpha: 0, depth: 1 },
  ring2: { on: 'root', at: [0, 0], like: 'ring', glow: true, alpha: 0, depth: 1 },
  star: { on: 'root', at: [0, 0], picture: picture(210, 210, crack(100, 8, 10)), alpha: 0, depth: 2 },
  ...small.limbs,
  ...middling.limbs,
  ...great.limbs,
  ...Object.fromEntries(
    sparkles.map(([x, y], i) => [
      `sparkle${i}`,
      {
        on: 'root',
        at: [x * 100, y * 100] as const,
        ...(i ? {} : { picture: picture(80, 80, twinkle(38)) }),
        like: 'sparkle0',
        glow: true,
        depth: 6,
      },
    ]),
  ),
});

/** A burst of light: it contracts, flashes, and a ring spreads. `reach` is its size. A great one also has rays and a second ring. */
function burst({ bones, slots }: typeof small, reach: number, duration: number, isGreat = false): SkeletonSource['animations'][string] {
  const ring = (at: number, far: number) => both(ease(at, 0.4 * reach, at + 0.1, 1.3 * reach, at + 0.42, far * reach));
  // The light dies at `at` + 0.42, together with the last scale key of `ring`. With strength 0.55
  // it peaks at 0.55, then passes 0.385.
  const ringLight = (at: number, strength = 1) => ({
    alpha: sharp(0, 0, at, 0, at + 0.02, strength, at + 0.14, 0.7 * strength, at + 0.42, 0),
  });
  // `ring2` and `rays` get bone tracks at any size, but they stay dark unless `isGreat` adds their
  // slot tracks, since their resting alpha is 0.
  return {
    duration,
    bones: {
      light: {
        ...both(sharp(0, 0.7 * reach, 0.05, 0.25 * reach, 0.1, 2 * reach, 0.2, 1.7 * reach, 0.42, 1.1 * reach)),
        angle: sharp(0, 0, 0.42, 26),
      },
      star: {
        ...both(sharp(0.05, 0.15 * reach, 0.1, 1.12 * reach, 0.16, 0.95 * reach, 0.24, 0.1 * reach)),
        angle: sharp(0.05, -14, 0.24, 14),
      },
      ring: ring(0.08, 2.1),
      ring2: ring(0.22, 2.6),
      rays: { ...both(ease(0.08, 0.5, 0.22, 1.9, 0.7, 2.2)), angle: sharp(0, 0, 0.7, 40) },
      ...Object.fromEntries(
        sparkles.map(([x, y], i) => {
          // Sparkles have no alpha track, so scale 0 hides them until their turn. The last starts
          // at 0.54 and is gone at 0.84, before even the shortest burst ends. The x track is an
          // offset from the resting place: with reach 0.5, a sparkle at 70 moves by -28 to 42.
          const at = 0.14 + i * 0.1;
          return [
            `sparkle${i}`,
            {
              x: sharp(0, x * 100 * (reach * 1.2 - 1)),
              y: sharp(0, -y * 100 * (reach * 1.2 - 1)),
              ...both(ease(0, 0, at, 0, at + 0.08, 0.5 + reach * 0.6, at + 0.3, 0)),
              angle: ease(at, 0, at + 0.3, 60),
            },
          ];
        }),
      ),
      ...bones,
    },
    slots: {
      light: { alpha: sharp(0, 0.7, 0.1, 1, 0.2, 0.7, 0.42, 0) },
      star: { alpha: sharp(0, 0, 0.05, 0, 0.06, 1, 0.24, 1, 0.25, 0) },
      ring: ringLight(0.08),
      ...(isGreat ? { ring2: ringLight(0.22, 0.55), rays: { alpha: sharp(0, 0, 0.08, 0, 0.18, 0.7, 0.4, 0.45, 0.7, 0) } } : {}),
      ...slots,
    },
  };
}

/** Gold that bursts out of a caught fish, in three sizes: for a small, a medium and a great catch. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  skins: { default: {} },
  animations: { animation1: burst(small, 0.5, 0.9), animation2: burst(middling, 0.8, 1.1), animation3: burst(great, 1.15, 1.28, true) },
} satisfies SkeletonSource;
