/*
 * Builds a floating hammer with a two-second idle loop and a 1.2-second blow named `a`. The glow
 * and the sparks hang on the hammer and the hammer hangs on `swing`, so a turn of `swing` carries
 * everything except the rising lights. The sparks flicker by changing between three drawings.
 */
import { glow, oval, picture } from '#art/draw';
import { orb } from '#art/effects/light';
import { bolt, lit } from '#art/effects/lightning';
import { flicker } from '#art/effects/moves';
import { rising } from '#art/effects/scatter';
import { hammer } from '#art/effects/weapons';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Three drawings of the same three bolts. The seeds are far enough apart that no bolt shares one:
 * 3 to 5, 8 to 10 and 17 to 19.
 */
const sparks = [3, 8, 17].map((seed) =>
  lit(
    bolt([-112, -30], [-60, 66], 4, seed, 2) + bolt([112, -40], [64, 60], 4, seed + 1, 2) + bolt([-70, -74], [76, -70], 3.4, seed + 2, 3),
    14,
  ),
);
/**
 * The sways, the pulse, the flicker and the rising lights all take this length, so they end
 * together where the loop starts again.
 */
const beat = 2;
const lights = rising('light', {
  things: [picture(26, 26, orb(12, '#8ac8ff'))],
  count: 8,
  duration: beat,
  wide: 220,
  high: 120,
  from: [0, 30],
  glow: true,
  depth: 4,
  seed: 2,
});

/**
 * `swing` and `hammer` share the pivot at (0,130), far below the glow at (0,-82), so the head
 * makes the wide movement. The small sway of the hammer lags behind that of `swing`, which looks
 * like weight. Only the first spark drawing is a limb; the other two are added as pictures at the
 * export.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  swing: { on: 'root', at: [0, 130] },
  hammer: { on: 'swing', at: [0, 130], picture: hammer, depth: 2 },
  aura: {
    on: 'hammer',
    at: [0, -82],
    picture: picture(320, 320, oval(0, 0, 158, 158, glow('#a8d8ffa0', '#4a9aff60 45%', '#2a5af000'))),
    glow: true,
    depth: 1,
  },
  sparks: { on: 'hammer', at: [0, -82], picture: sparks[0], glow: true, depth: 3 },
  ...lights.limbs,
});

/** The thunder god's floating hammer. When it is caught, it strikes the whole sea. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, sparks1: sparks[1] ?? '', sparks2: sparks[2] ?? '' },
  animations: {
    animation: {
      duration: beat,
      bones: {
        swing: { angle: wave(beat, 11), y: wave(beat, 12, { beats: 2, lag: 0.2 }) },
        hammer: { angle: wave(beat, 4, { lag: 0.18 }) },
        aura: both(wave(beat, 0.07, { beats: 2, middle: 1 })),
        ...lights.bones,
      },
      slots: {
        sparks: {
          alpha: sharp(0, 1, 0.36, 1, 0.44, 0, 0.9, 0, 0.94, 1, 1.2, 1, 1.3, 0, 1.7, 0, 1.74, 1, 2, 1),
          picture: flicker(beat, ['sparks', 'sparks1', 'sparks2'], 0.08),
        },
        ...lights.slots,
      },
    },
    a: {
      duration: 1.2,
      bones: {
        // The hammer is raised, comes down with all its weight, and slowly rises again.
        swing: {
          angle: ease(0, 0, 0.24, -46, 0.3, -50, 0.4, 62, 0.48, 52, 0.56, 56, 0.8, 54, 1.2, 0),
          y: ease(0, 0, 0.26, 70, 0.4, -10, 0.8, -10, 1.2, 0),
        },
        hammer: both(ease(0, 1, 0.26, 1.16, 0.4, 1.3, 0.5, 1.14, 1.2, 1)),
      },
      slots: { sparks: { alpha: sharp(0, 1), picture: flicker(1.2, ['sparks', 'sparks1', 'sparks2'], 0.06) } },
    },
  },
} satisfies SkeletonSource;
