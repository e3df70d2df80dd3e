/*
 * Builds a burst of light as a skeleton with one animation. The pictures are drawn first, hung on
 * limbs by `figure`, and then moved by the bone and slot keys of '01', which find their limbs by
 * name. The flying stars need all three parts of `stars`: limbs in the skeleton, bones and slots
 * in the animation.
 */
import { glow, hoop, line, oval, picture, place, shape } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { flare, halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { sunburst } from '#art/festive';
import { star } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** The floor on which the prizes move in an ellipse. It is seen from above, about 210 wide and 90 high. */
const floor = picture(
  260,
  260,
  oval(0, 0, 126, 126, glow('#ffe08a00 35%', '#ffb03a70 76%', '#fff0c0c0 90%', '#ffb03a00')) +
    [108, 88].map((r) => hoop(r, '#fff0b0', r > 100 ? 4 : 2.4)).join('') +
    circle(16, 98)
      .map(([x, y], i) => place(x, y, shape(star(i % 2 ? 5 : 8, 4), '#ffffff')))
      .join('') +
    line('M0 -84L48 68L-80 -26L80 -26L-48 68Z', '#ffd87ab0', 3),
);
/**
 * The latest start, 0.3, plus a flight of 0.7 gives 1.0, so the stars are done well before
 * `duration`.
 */
const stars = scatter('star', {
  things: [picture(50, 50, twinkle(23))],
  count: 14,
  start: 0.1,
  end: 0.3,
  flight: 0.7,
  reach: 150,
  within: [-90, 90],
  glow: true,
  size: 0.8,
  depth: 4,
  seed: 3,
});
/**
 * Shortening this below 1.5 also means moving the last alpha key of `rays`, which is a fixed
 * number.
 */
const duration = 1.6;

/**
 * The squash to 0.42 sits on the parent `flat`, not on `floor`. So the floor can turn by 200
 * degrees while its ellipse lies still: the hoop of radius 108 is 216 wide and about 91 high.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -10], scale: 1.7, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0, depth: -1 },
  flat: { on: 'root', at: [0, 20] },
  floor: { on: 'flat', at: [0, 20], picture: floor, glow: true, alpha: 0 },
  ring: { on: 'flat', at: [0, 20], scale: 1.2, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0 },
  flash: { on: 'root', at: [0, 0], picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 3 },
  ...stars.limbs,
});

/** Light gathers over the open treasure chest, and the prizes appear in it. */
export default {
  ...skeleton,
  animations: {
    '01': {
      duration,
      bones: {
        flat: { scaleY: sharp(0, 0.42) },
        floor: { ...both(ease(0, 0.2, 0.16, 1.12, 0.28, 1, 1.3, 1, duration, 1.2)), angle: sharp(0, 0, duration, 200) },
        ring: both(ease(0.1, 0.3, 0.6, 1.5)),
        rays: { ...both(ease(0.05, 0.2, 0.3, 1.1, duration, 0.8)), angle: sharp(0, 0, duration, 60) },
        flash: both(sharp(0, 0.2, 0.1, 1.1, 0.45, 0.7)),
        ...stars.bones,
      },
      slots: {
        floor: { alpha: sharp(0, 0.2, 0.08, 1, 1.1, 0.9, duration, 0) },
        ring: seen(0.1, 0.6, { soft: 0.4 }),
        rays: { alpha: sharp(0, 0, 0.06, 0, 0.16, 0.8, 1, 0.6, 1.5, 0) },
        flash: seen(0.01, 0.45, { soft: 0.3 }),
        ...stars.slots,
      },
    },
  },
} satisfies SkeletonSource;
