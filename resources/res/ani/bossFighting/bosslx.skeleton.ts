/*
 * Lets two halves of a band slam together and two sea creatures ride in on them, threaten each
 * other and leave. The moments `meet`, `threat` and `end` time nearly everything, so the parts
 * stay in step when one is moved. Helpers that take a `side` of -1 or 1 give both opponents the
 * same movement in mirror image. All limbs hang on `whole`, directly or through a half of the
 * band, so its two shakes move the complete scene.
 */
import { picture } from '#art/draw';
import { ribbon, sides, sword } from '#art/effects/duel';
import { halfBand, seam, widened } from '#art/effects/duelBand';
import { crack, flare, halo } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { sunburst } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { detailed } from '#art/skeletons/detailed';
import { figure, type Limb } from '#art/skeletons/figure';
import { moment } from '#art/skeletons/moment';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { shake } from '#art/skeletons/strikes';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import hippocampus from '../../../SpineFish/hippocampus.skeleton';
import stormlion from '../../../SpineFish/stormlion.skeleton';

/**
 * The 0.3 seconds between `end` and this time are what the halves and the bosses need to leave.
 */
const duration = 2.8;
/** When the halves of the band meet, when the two bosses threaten each other, and when all of it disappears, in seconds. */
const [meet, threat, end] = [0.24, 1.86, 2.5];

/**
 * Starts invisible; a slot key has to raise the alpha before the light shows.
 */
const light = (scale: number, drawn: string, depth: number): Limb => ({
  on: 'whole',
  at: [0, 0],
  scale,
  picture: drawn,
  glow: true,
  alpha: 0,
  depth,
});
/**
 * The horse and the lion have no alpha keys: what keeps them away at first is their position far
 * aside. The lion is turned by 180 degrees and also mirrored, so it looks the other way without
 * standing on its head. The right sword reuses the left one's picture, so a change to that picture
 * shows in both.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  ...halfBand('left', 'whole', -1, sides.left),
  ...halfBand('right', 'whole', 1, sides.right),
  rays: light(2.6, picture(200, 200, sunburst(98, 14)), 1),
  seam: light(1, seam, 1.5),
  horse: { on: 'whole', at: [-330, 10], picture: moment(hippocampus, 'run', 0.3, 0.86), depth: 2 },
  lion: { on: 'whole', at: [330, 10], picture: moment(stormlion, 'run', 3.42, 0.84), angle: 180, mirrored: true, depth: 2 },
  swordLeft: { on: 'whole', at: [0, -14], picture: cut(sword), angle: 40, scale: 1.06, alpha: 0, depth: 3 },
  swordRight: { on: 'whole', at: [0, -14], like: 'swordLeft', angle: -40, scale: 1.06, alpha: 0, depth: 3.1 },
  // The ribbon on which the words stand.
  title: { on: 'whole', at: [0, 132], picture: picture(600, 124, ribbon(226, 38)), alpha: 0, depth: 4 },
  star: { on: 'whole', at: [0, 0], scale: 1.6, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 5 },
  ring: light(2.6, picture(190, 190, halo(92, '#ffe0d0')), 5),
  flash: light(3, picture(240, 240, flare(118, '#ffd0b0', 5, 11)), 5.5),
});

/**
 * Each half runs 14 beyond the meeting point, springs back by 10 and settles. For the left half,
 * `side` -1, x goes from -1700 to 14, -10 and 0.
 */
const closes = (side: number) => ({
  x: ease(0, side * 1700, meet, side * -14, meet + 0.1, side * 10, meet + 0.2, 0, end, 0, duration, side * 1700),
});
/** The movement of a boss: it runs up to the other one, steps back, threatens it and disappears. */
const prances = (side: number, late: number) => {
  // `late` delays just the arrival: the horse is there at 0.62, the lion at 0.70. The settling
  // ends at `near + 0.32` and must come before `threat - 0.36`, which is 1.5, so `late` has to
  // stay below 0.56.
  const [far, near] = [0.3 + late, 0.62 + late];
  // Two lists of keys are joined, arrival and threat, and their times must go on rising across the
  // join. The threat doesn't depend on `late`, so both bosses step back to 40 and lunge to 54 past
  // their places at the same instant. The bobbing starts at 0.95 and lasts 1.5, until 2.45, just
  // before `end`.
  return {
    x: [
      ...ease(0, side * 1100, far, side * 1100, near, side * -44, near + 0.18, side * 10, near + 0.32, 0, threat - 0.36, 0),
      ...ease(threat - 0.2, side * 40, threat, side * -54, threat + 0.24, 0, end - 0.08, side * -30, duration, side * 1300),
    ],
    y: after(0.95, wave(1.5, 8, { beats: 2 })),
    angle: [
      ...ease(0, side * -12, near, side * 8, near + 0.32, 0, threat - 0.36, 0),
      ...ease(threat - 0.2, side * -9, threat, side * 7, threat + 0.24, 0),
    ],
  };
};
/**
 * The sword comes in at more than double size and jerks at `threat`, together with the bosses. It
 * has shrunk to 0 at `end + 0.1`, exactly when its slot stops being seen.
 */
const draws = (side: number) => ({
  ...both(ease(0.86, 2.2, 1.04, 0.92, 1.16, 1.05, 1.26, 1, end - 0.05, 1, end + 0.1, 0)),
  angle: ease(0.86, side * 50, 1.04, side * -8, 1.2, 0, threat - 0.1, 0, threat, side * -12, threat + 0.12, side * 6, threat + 0.24, 0),
});
/**
 * Flat time and alpha pairs, ready to be spread into the keys of `seam`. The first dip falls to
 * 0.3 at 0.54 and is back at 0.6. All of them must lie between `meet + 0.01` and `end - 0.04`, in
 * rising order.
 */
const flickers = [0.5, 1.1, 1.7].flatMap((at) => [at, 1, at + 0.04, 0.3, at + 0.1, 1]);

/** Two bosses come for a duel: a blue and a red wave meet, and on them ride the sea horse and the sea lion. */
export default {
  ...skeleton,
  pictures: detailed(skeleton.pictures, 1.1),
  animations: {
    xby_bosslx_ani: {
      duration,
      bones: {
        whole: { y: shake(meet, meet + 0.28, 12), x: shake(threat, threat + 0.22, 8) },
        left: closes(-1),
        right: closes(1),
        leftField: { scaleX: sharp(0, widened) },
        rightField: { scaleX: sharp(0, widened) },
        horse: prances(-1, 0),
        lion: prances(1, 0.08),
        swordLeft: draws(1),
        swordRight: draws(-1),
        title: { scaleX: ease(1, 0, 1.18, 1.1, 1.28, 0.97, 1.36, 1, end - 0.08, 1, end + 0.08, 0), y: ease(1, 40, 1.18, -6, 1.34, 0) },
        rays: { ...both(ease(meet, 0.2, meet + 0.3, 1)), angle: sharp(0, 0, duration, 80) },
        star: { ...both(sharp(meet, 0.3, meet + 0.06, 1.2, meet + 0.14, 1, meet + 0.2, 0.4)), angle: sharp(meet, -8, meet + 0.2, 12) },
        ring: both(ease(meet, 0.3, meet + 0.5, 2)),
        flash: both(sharp(meet, 0.3, meet + 0.05, 1.1, meet + 0.4, 0.6, threat, 0.2, threat + 0.04, 0.7, threat + 0.24, 0.4)),
      },
      slots: {
        rays: { alpha: sharp(0, 0, meet, 0, meet + 0.1, 0.9, end - 0.1, 0.6, end + 0.06, 0) },
        seam: { alpha: sharp(0, 0, meet, 0, meet + 0.01, 1, ...flickers, end - 0.04, 1, end, 0) },
        star: seen(meet, meet + 0.2, { soft: 0.06 }),
        ring: seen(meet, meet + 0.5, { soft: 0.36 }),
        flash: { alpha: sharp(0, 0, meet, 0, meet + 0.01, 1, meet + 0.4, 0, threat, 0, threat + 0.01, 1, threat + 0.24, 0) },
        swordLeft: seen(0.86, end + 0.1),
        swordRight: seen(0.86, end + 0.1),
        title: seen(1, end + 0.08),
      },
    },
  },
} satisfies SkeletonSource;
