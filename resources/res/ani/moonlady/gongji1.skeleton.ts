/*
 * Builds two animations for the moon lady: the shared floating pose, and a 4.2-second attack in
 * which four rays of light come down one after another. One table of x positions and times drives
 * the effect limbs, their scale and alpha tracks, the star bursts and the event times. Limbs,
 * bones and slots are joined by name only, so a name built from the index, such as `beam2`, must
 * be spelt the same in all three. The effects are spread over the lady's own limbs and start with
 * alpha 0, so they stay hidden until their slot track shows them.
 */
import { picture } from '#art/draw';
import { beam } from '#art/effects/beam';
import { flare, halo, twinkle } from '#art/effects/light';
import { blown, casting, floating, lady } from '#art/effects/moonLady';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The body, arms, moon and glow reach their rest values by 4.1, just before the end. The moon has
 * two keys at this time, 40 and then 0, so it turns slowly through the attack and is back at its
 * first angle on the last frame.
 */
const duration = 4.2;
/** The place and the time of each ray of moonlight that falls into the sea. */
const beams = [
  [-330, 1.3],
  [340, 1.9],
  [-200, 2.5],
  [230, 2.9],
] as const;
/**
 * The height shared by the rays, rings, flashes and the source of the stars; only x differs from
 * ray to ray.
 */
const foot = 230;
/**
 * Only the first burst draws a star; the later ones borrow the picture of its first limb,
 * `star00`. The seed runs from 3 to 6, so the four bursts do not scatter alike.
 */
const stars = beams.map(([x, at], i) =>
  scatter(`star${i}`, {
    ...(i ? { like: 'star00' } : { things: [picture(60, 60, twinkle(28, '#ffd0f0'))] }),
    count: 7,
    start: at,
    flight: 0.5,
    reach: 150,
    within: [-90, 90],
    from: [x, foot],
    glow: true,
    depth: 8,
    seed: 3 + i,
  }),
);

/**
 * Three limbs for each ray make twelve in all, and only those of ray 0 carry a picture, which the
 * others reuse through `like`. For the ray at 1.9 the beam shows from 1.7 to 2.4, the flash from
 * 1.88 to 2.3 and the ring from 1.9 to 2.4. The arm, head and body keys are written by hand to fit
 * the same times: the left arm drops at 1.32 and 2.52 for the two rays on the left, the right arm
 * at 1.92 and 2.92 for those on the right. A changed time in the table needs those keys changed
 * too.
 */
const skeleton = figure({
  ...lady,
  ...Object.fromEntries(
    beams.flatMap(([x], i) => [
      [
        `beam${i}`,
        {
          on: 'root',
          at: [x, foot] as const,
          ...(i ? {} : { picture: beam(650, 80, 56, '#ffc8f0') }),
          like: 'beam0',
          glow: true,
          alpha: 0,
          depth: 6,
        },
      ],
      [
        `ring${i}`,
        {
          on: 'root',
          at: [x, foot] as const,
          ...(i ? {} : { picture: picture(260, 110, `<g transform="scale(1 .4)">${halo(126, '#ffb0e8')}</g>`) }),
          like: 'ring0',
          glow: true,
          alpha: 0,
          depth: 7,
        },
      ],
      [
        `flash${i}`,
        {
          on: 'root',
          at: [x, foot] as const,
          ...(i ? {} : { picture: picture(240, 240, flare(118, '#ffb0e0', 5, 11)) }),
          like: 'flash0',
          glow: true,
          alpha: 0,
          depth: 8,
        },
      ],
    ]),
  ),
  ...Object.assign({}, ...stars.map(({ limbs }) => limbs)),
});

/** The moon lady's usual attack: moonlight falls into the sea, and the sea shakes with each ray. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, casting },
  animations: {
    daiji: floating,
    animation: {
      duration,
      events: beams.map(([, at]): [number, string] => [at, 'haha']),
      bones: {
        ...blown(duration),
        // The moon lady crouches, opens her arms to the moon, and lets each ray fall with a movement of her hand.
        body: {
          y: ease(0, 0, 0.5, -18, 1, 34, 3.4, 30, 4.1, 0),
          angle: ease(1, 0, 1.3, 6, 1.6, 0, 1.9, -6, 2.2, 0, 2.5, 6, 2.7, 0, 2.9, -6, 3.3, 0),
        },
        armLeft: {
          angle: ease(0, 0, 0.5, 30, 0.95, -76, 1.18, -92, 1.32, -14, 1.7, -62, 2.38, -92, 2.52, -14, 2.9, -58, 3.4, -58, 4.1, 0),
        },
        armRight: { angle: ease(0, 0, 0.5, -30, 0.95, 76, 1.78, 92, 1.92, 14, 2.3, 62, 2.78, 92, 2.92, 14, 3.3, 58, 3.5, 54, 4.1, 0) },
        head: { angle: ease(0.5, 0, 1.3, 8, 1.9, -8, 2.5, 8, 2.9, -8, 3.5, 0) },
        moon: { ...both(ease(0, 1, 0.5, 0.94, 1, 1.16, 3.3, 1.12, 4.1, 1)), angle: sharp(0, 0, duration, 40, duration, 0) },
        glow: both(ease(0, 1, 1, 1.4, 3.3, 1.35, 4.1, 1)),
        ...Object.fromEntries(
          beams.flatMap(([, at], i) => [
            [`beam${i}`, { scaleX: ease(at - 0.2, 0.1, at, 1.1, at + 0.3, 0.7, at + 0.5, 0.1) }],
            [`ring${i}`, both(ease(at, 0.3, at + 0.5, 1.5))],
            [`flash${i}`, both(sharp(at - 0.02, 0.2, at + 0.05, 1.1, at + 0.4, 0.7))],
          ]),
        ),
        ...Object.assign({}, ...stars.map(({ bones }) => bones)),
      },
      slots: {
        eyes: {
          picture: [
            [0, 'eyes'],
            [0.95, 'casting'],
            [3.4, 'eyes'],
          ],
        },
        ...Object.fromEntries(
          beams.flatMap(([, at], i) => [
            [`beam${i}`, seen(at - 0.2, at + 0.5, { soft: 0.4 })],
            [`ring${i}`, seen(at, at + 0.5, { soft: 0.36 })],
            [`flash${i}`, seen(at - 0.02, at + 0.4, { soft: 0.3 })],
          ]),
        ),
        ...Object.assign({}, ...stars.map(({ slots }) => slots)),
      },
    },
  },
} satisfies SkeletonSource;
