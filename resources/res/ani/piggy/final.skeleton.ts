/*
 * Animates a heap of gold that springs up amid rays, flying coins and sparkles, for 2.2 seconds.
 * The figure supplies the limbs, and the tracks under bones and slots find them by name. The coin
 * shower hands over its limbs, bones and slots separately, and all three have to be spread in.
 */
import { picture } from '#art/draw';
import { coins, spark, sunburst } from '#art/festive';
import { halo } from '#art/heroes/hero';
import { figure } from '#art/skeletons/figure';
import { both, ease } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { heap } from '#art/treasure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The last coins start at 1.2 and fly for 1 second, which fills the animation's 2.2 seconds
 * exactly. A later end or a longer flight needs a longer duration.
 */
const fountain = shower('coin', {
  things: coins,
  count: 34,
  from: [0, -90],
  wide: 150,
  start: 0.1,
  end: 1.2,
  flight: 1,
  up: 330,
  aside: 260,
  down: 60,
  depth: 2,
  seed: 6,
});
/**
 * The index names the limbs glint0 to glint3 and delays each by 0.3 seconds, so the last one peaks
 * at 1.5 and is gone by 1.9. The const assertion keeps every entry a pair instead of a number
 * array of unknown length.
 */
const glints = [
  [-90, -70],
  [70, -96],
  [10, -40],
  [120, -34],
] as const;

/**
 * The light takes its place and picture from halo. The heap's origin is in the middle of its 420
 * width and 30 above its lower edge, so it grows from near its foot.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -130], picture: picture(320, 320, sunburst(159, 14)), scale: 2, glow: true },
  light: {
    on: 'root',
    ...halo([0, -90], 230, '#ffd08a'),
  },
  heap: { on: 'root', at: [0, 0], picture: picture(420, 190, heap(180, 104, 7), [210, 160]) },
  ...fountain.limbs,
  ...Object.fromEntries(glints.map((at, i) => [`glint${i}`, { on: 'root', at, picture: spark, glow: true, depth: 3, scale: 1.5 }])),
});

/** The saved gold in a heap. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: 2.2,
      bones: {
        ...fountain.bones,
        rays: {
          ...both(ease(0, 0.2, 0.35, 1.06, 0.6, 1)),
          angle: [
            [0, 0],
            [2.2, 50],
          ],
        },
        light: both(ease(0, 0.2, 0.35, 1.1, 0.6, 1)),
        heap: { scaleX: ease(0, 0.5, 0.25, 1.08, 0.45, 1), scaleY: ease(0, 0, 0.3, 1.14, 0.5, 0.96, 0.65, 1) },
        ...Object.fromEntries(glints.map((_, i) => [`glint${i}`, both(ease(0.3 + i * 0.3, 0, 0.6 + i * 0.3, 1.3, 1 + i * 0.3, 0))])),
      },
      slots: {
        ...fountain.slots,
        rays: { alpha: ease(0, 0, 0.3, 1, 1.8, 1, 2.2, 0) },
        light: { alpha: ease(0, 0, 0.3, 1, 1.8, 1, 2.2, 0) },
      },
    },
  },
} satisfies SkeletonSource;
