/*
 * Puts light behind an object in two ways on one set of limbs. The single flash throws light
 * outwards and ends dark, while the repeating one lets rays and an orb breathe and stars twinkle
 * in turn. An animation lights just the slots it needs, and the others keep their resting alpha of
 * 0.
 */
import { picture } from '#art/draw';
import { flare, halo, orb, twinkle } from '#art/effects/light';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Resting places with y downwards. In the flash the stars fly on by 1.6 times this distance, with
 * y negated for the track: the first goes from (-40, -26) to (-104, -67.6).
 */
const stars = [
  [-40, -26],
  [38, -34],
  [30, 32],
  [-30, 36],
] as const;
/**
 * The stars have no alpha of 0, so their scale has to hide them. In the flash the fourth closes at
 * 0.75, before the end at 0.8.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, 0], picture: picture(200, 200, sunburst(98, 12)), glow: true, alpha: 0 },
  orb: { on: 'root', at: [0, 0], picture: picture(140, 140, orb(68, '#ffb88a')), glow: true, alpha: 0 },
  ring: { on: 'root', at: [0, 0], picture: picture(180, 180, halo(88, '#ffc8a8')), glow: true, alpha: 0 },
  flash: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#ff9a6a', 6, 11)), glow: true, alpha: 0 },
  ...Object.fromEntries(
    stars.map((at, i) => [
      `star${i}`,
      { on: 'root', at, ...(i ? {} : { picture: picture(60, 60, twinkle(28)) }), like: 'star0', glow: true, depth: 1 },
    ]),
  ),
});

/**
 * Length of the repeating animation and of the waves in it. They share it so that two whole pulses
 * of 0.8 s fit and the scale ends where it began; a different length for one of them would make it
 * jump at the repeat.
 */
const beat = 1.6;

/** Light behind a prize. "animation" is a single flash, and "item" repeats while a dropped thing waits. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 0.8,
      bones: {
        flash: { ...both(sharp(0, 0.5, 0.06, 0.2, 0.12, 1.9, 0.4, 1.3)), angle: sharp(0, 0, 0.4, 24) },
        rays: { ...both(ease(0.06, 0.4, 0.22, 2.2, 0.8, 2)), angle: sharp(0, 0, 0.8, 50) },
        ring: both(ease(0.06, 0.4, 0.5, 2.2)),
        ...Object.fromEntries(
          stars.map(([x, y], i) => [
            `star${i}`,
            {
              x: ease(0.1, 0, 0.5, x * 1.6),
              y: ease(0.1, 0, 0.5, -y * 1.6),
              ...both(ease(0, 0, 0.1 + i * 0.05, 0, 0.22 + i * 0.05, 1.5, 0.6 + i * 0.05, 0)),
            },
          ]),
        ),
      },
      slots: {
        flash: { alpha: sharp(0, 0.8, 0.12, 1, 0.4, 0) },
        rays: { alpha: sharp(0, 0, 0.06, 0, 0.14, 0.9, 0.4, 0.7, 0.8, 0) },
        ring: { alpha: sharp(0, 0, 0.06, 0, 0.08, 1, 0.5, 0) },
      },
    },
    item: {
      duration: beat,
      bones: {
        rays: { ...both(wave(beat, 0.06, { beats: 2, middle: 0.8 })), angle: sharp(0, 0, beat, 60) },
        orb: both(wave(beat, 0.08, { beats: 2, middle: 1 })),
        ...Object.fromEntries(
          stars.map((_, i) => [
            `star${i}`,
            { ...both(wave(beat, 0.5, { beats: 2, lag: i * 0.27, middle: 0.45 })), angle: sharp(0, 0, beat, 90) },
          ]),
        ),
      },
      slots: { rays: { alpha: sharp(0, 0.9) }, orb: { alpha: sharp(0, 0.5) } },
    },
  },
} satisfies SkeletonSource;
