/*
 * Plays a one second burst of light over a shell. The same shell edge gives the white filling and
 * the two-coloured rim, so they line up. The filling flickers in place at 0.9, 0.55 and then 0.3,
 * while the rim bounces in size and fades out between 0.8 and 1. The ring, the flash and the stars
 * are painted above both.
 */
import { lines, picture, shape } from '#art/draw';
import { flare, halo, orb, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { shellEdge } from '#art/huntShell';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The start and the flight add up to 0.8, inside the animation's length of 1. The result is spread
 * three times below, as limbs, bones and slots.
 */
const stars = scatter('star', {
  things: [picture(64, 64, twinkle(30)), picture(26, 26, orb(12, '#ffe08a'))],
  count: 12,
  start: 0.1,
  flight: 0.7,
  reach: 120,
  sink: 20,
  glow: true,
  depth: 3,
  seed: 7,
});
/**
 * Filling, ring and flash begin at alpha 0 and are shown by their slot tracks. The rim has no such
 * setting here, but its own track starts at 0.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: { on: 'root', at: [0, 0], picture: picture(150, 150, shape(shellEdge, '#ffffff')), alpha: 0 },
  rim: { on: 'root', at: [0, 0], picture: picture(164, 164, lines(shellEdge, ['#ff8a1e', 13], ['#fff6b0', 6])), depth: 1 },
  ring: { on: 'root', at: [0, 0], picture: picture(190, 190, halo(92, '#ffe4b0')), glow: true, alpha: 0, depth: 2 },
  flash: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#ffd8a0', 5, 11)), glow: true, alpha: 0, depth: 2 },
  ...stars.limbs,
});

/** The light over the shell at which the draw has stopped. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 1,
      bones: {
        rim: both(ease(0, 1.3, 0.12, 0.95, 0.24, 1.06, 0.36, 1, 0.6, 1.05, 0.8, 1)),
        ring: both(ease(0.1, 0.5, 0.55, 1.4)),
        flash: { ...both(sharp(0.08, 0.3, 0.15, 1, 0.45, 0.7)), angle: sharp(0, 0, 0.5, 20) },
        ...stars.bones,
      },
      slots: {
        light: { alpha: sharp(0, 0, 0.1, 0.9, 0.26, 0.1, 0.4, 0.55, 0.56, 0.05, 0.7, 0.3, 0.9, 0) },
        rim: { alpha: sharp(0, 0, 0.08, 1, 0.8, 1, 1, 0) },
        ring: seen(0.1, 0.55, { soft: 0.34 }),
        flash: seen(0.08, 0.45, { soft: 0.3 }),
        ...stars.slots,
      },
    },
  },
} satisfies SkeletonSource;
