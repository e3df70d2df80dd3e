/*
 * Builds the great attack around one moment, `fire`. Before it, the lady leans back while motes
 * rise, a ring closes and a ball of light grows in front of her; at it, the ball jumps to her
 * outstretched hands, a flash goes off and the single event is sent. Most keys near that moment
 * are written relative to it, so pose, light and event move together. The wide rays stay behind
 * her through the long hold that follows.
 */
import { picture } from '#art/draw';
import { flare, halo, orb } from '#art/effects/light';
import { blown, casting, floating, lady } from '#art/effects/moonLady';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { sunburst } from '#art/festive';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The pose is back at rest by 4.6 and the rays have faded by 4.4, so nothing is cut off at the
 * end.
 */
const duration = 4.8;
/**
 * The keys at 0.6 and 3.4 are fixed numbers. A moment earlier than about 0.66 would put `fire -
 * 0.06` before the key at 0.6 and break the time order of the tracks.
 */
const fire = 1.3;
/**
 * `at` counts y downwards, but the y tracks count upwards. The ball rests here, and its offset of
 * -150 and -46 puts it at (0,76) until the throw, which is exactly where the ring closes.
 */
const hands = [150, 30] as const;
/**
 * The motes start from (0,190), below the point where the light gathers.
 */
const motes = scatter('mote', {
  things: [picture(30, 30, orb(14, '#ffa8e0'))],
  count: 16,
  start: 0.1,
  end: 1.1,
  flight: 1,
  reach: 340,
  within: [-70, 70],
  from: [0, 190],
  glow: true,
  depth: 8,
  seed: 4,
});

/**
 * One ring limb does two jobs. It shrinks from 2 to 0.2 around the gathered light, moves by
 * (150,46) to the hands in 0.05 seconds while it is tiny, and then opens to 1.5.
 */
const skeleton = figure({
  ...lady,
  rays: { on: 'root', at: [0, -46], scale: 3.4, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0, depth: -9.5 },
  ring: { on: 'root', at: [0, 76], scale: 2.2, picture: picture(190, 190, halo(92, '#ffb0e8')), glow: true, alpha: 0, depth: 6 },
  ball: { on: 'root', at: hands, picture: picture(180, 180, orb(88, '#ffa0e0')), glow: true, alpha: 0, depth: 7 },
  flash: { on: 'root', at: hands, scale: 1.3, picture: picture(240, 240, flare(118, '#ffb0e0', 5, 11)), glow: true, alpha: 0, depth: 8 },
  ...motes.limbs,
});

/** The moon lady's great attack: she gathers the moonlight in her hands. At the event, her five shots fly off to the right. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, casting },
  animations: {
    daiji: floating,
    animation: {
      duration,
      events: [[fire, 'haha']],
      bones: {
        ...blown(duration),
        body: {
          x: ease(0, 0, 0.6, -22, fire - 0.06, -30, fire + 0.08, 20, 3.4, 14, 4.6, 0),
          y: ease(0, 0, 0.6, 20, fire, 26, 3.4, 22, 4.6, 0),
          angle: ease(0, 0, 0.6, 7, fire - 0.06, 9, fire + 0.08, -9, 3.4, -6, 4.6, 0),
        },
        // Both hands hold the light in front of her, and then throw it to the right.
        armLeft: { angle: ease(0, 0, 0.6, 36, fire - 0.06, 40, fire + 0.08, -62, fire + 0.25, -50, 3.4, -54, 4.6, 0) },
        armRight: { angle: ease(0, 0, 0.6, -36, fire - 0.06, -40, fire + 0.08, 70, fire + 0.25, 58, 3.4, 60, 4.6, 0) },
        head: { angle: ease(0, 0, 0.6, 8, fire, 8, fire + 0.1, -9, 3.4, -8, 4.6, 0) },
        moon: both(ease(0, 1, 0.6, 1.2, fire - 0.06, 1.26, fire + 0.1, 1.04, 3.4, 1.08, 4.6, 1)),
        rays: { ...both(ease(0.2, 0.2, 0.9, 1.1, 4, 1)), angle: sharp(0, 0, duration, 90) },
        ring: {
          x: sharp(fire - 0.05, 0, fire, 150),
          y: sharp(fire - 0.05, 0, fire, 46),
          ...both(ease(0.1, 2, fire - 0.05, 0.2, fire, 0.3, fire + 0.5, 1.5)),
        },
        ball: {
          x: ease(0, -150, fire - 0.06, -150, fire + 0.08, 0),
          y: ease(0, -46, fire - 0.06, -46, fire + 0.08, 0),
          ...both(ease(fire - 0.7, 0.1, fire, 0.9, fire + 0.2, 1.2, 3, 1, 3.4, 0.2)),
        },
        flash: both(sharp(fire - 0.02, 0.2, fire + 0.06, 1.2, fire + 0.45, 0.8)),
        ...motes.bones,
      },
      slots: {
        eyes: {
          picture: [
            [0, 'eyes'],
            [0.5, 'casting'],
            [3.5, 'eyes'],
          ],
        },
        rays: { alpha: sharp(0, 0, 0.2, 0, 0.8, 0.9, 3.6, 0.8, 4.4, 0) },
        ring: seen(0.1, fire + 0.5, { soft: 0.3 }),
        ball: seen(fire - 0.7, 3.4, { soft: 0.3 }),
        flash: seen(fire - 0.02, fire + 0.45, { soft: 0.3 }),
        ...motes.slots,
      },
    },
  },
} satisfies SkeletonSource;
