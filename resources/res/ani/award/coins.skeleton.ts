/*
 * Puts two showers of coins on one skeleton, one thrown up and one falling from above, with an
 * animation for each. The limbs of both are merged, so the prefixes "up" and "fall" must stay
 * different.
 */
import { coins } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const fountain = shower('up', {
  things: coins,
  count: 54,
  from: [0, 230],
  wide: 900,
  end: 0.9,
  flight: 1.6,
  up: 560,
  aside: 260,
  down: 60,
  seed: 11,
});
/**
 * End plus flight is 2.5 here (1.2 + 1.3) and in the fountain (0.9 + 1.6), the duration of both
 * animations.
 */
const rain = shower('fall', {
  things: coins,
  count: 60,
  from: [0, -400],
  wide: 1300,
  end: 1.2,
  flight: 1.3,
  up: 8,
  aside: 60,
  down: 820,
  seed: 23,
});

/** Gold that flies around once. */
export default {
  ...figure({ root: { at: [0, 0] }, ...fountain.limbs, ...rain.limbs }),
  animations: {
    fountain: { duration: 2.5, bones: fountain.bones, slots: fountain.slots },
    rain: { duration: 2.5, bones: rain.bones, slots: rain.slots },
  },
} satisfies SkeletonSource;
