/*
 * Lets five pieces pop up one after the other, whirls them into the centre and replaces them with
 * a cannon. The pieces and their glows hang on one orbit bone, whose turning and shrinking moves
 * them all. At the melting moment a bright core and a flash hide the exchange, and after that the
 * rays, ring and sparks belong to the cannon, which then sways until the end.
 */
import { portrait } from '#art/cannons/portrait';
import { glow, oval, type Point, picture, place } from '#art/draw';
import { hearts } from '#art/effects/emblems/things';
import { flare, halo, orb } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { spark, sunburst } from '#art/festive';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { Key, SkeletonSource } from '#engine/animation/SkeletonSource';
import materials from '../../img/item/carnival.art';
import finds from '../../img/item/finds.art';
import love from '../pao/v10248.skeleton';
import swans from '../pao/v10249.skeleton';

const duration = 3.4;
/**
 * The moment of the exchange. The pieces fade out by 1.5 and the cannon fades in from 1.52, while
 * the core is fully visible until 1.6 and covers the gap. Fixed keys surround it: the core shrinks
 * 0.16 earlier, after its start at 1, and the cannon settles 0.36 later, before its swaying begins
 * at 2.1. So it must stay between 1.16 and 1.74.
 */
const melt = 1.5;
const far = 176;

/**
 * The index in this list names the limbs and sets place and delay. The first piece is a whole
 * portrait, so it gets a smaller scale than the others, 0.66 instead of 1.12.
 */
const pieces = [
  picture(260, 240, place(0, 24, portrait(love), { scale: 0.82 })),
  finds.item_10753,
  materials.item_10754,
  materials.item_10755,
  materials.item_10756,
];
/** The pieces move in a circle, faster and faster, while they come closer together. */
const turn = ease(0.4, 0, 0.7, -16, melt, 400);
/**
 * The orbit's angle with the opposite sign, for the pieces themselves. Turning back exactly as far
 * as the orbit turns keeps them upright, so this has to be derived from the same keys.
 */
const upright = turn.map(([time, angle, way]): Key => [time, -angle, way as 'smooth']);

const circle = Object.fromEntries(
  pieces.flatMap((piece, i): [string, Limb][] => {
    // Steps of 1.2566 radians are 72 degrees, a fifth of a circle, so the step depends on there
    // being five pieces. The first is at the top, [0, -176], and the second to its right, at about
    // [167, -54]. When the orbit shrinks to 0.06, the radius is only about 11.
    const at: Point = [Math.sin(i * 1.2566) * far, -Math.cos(i * 1.2566) * far];
    return [
      [
        `shine${i}`,
        {
          on: 'orbit',
          at,
          ...(i ? { like: 'shine0' } : { picture: picture(130, 130, orb(64, '#ff8ac8', '#ffe0f0')) }),
          glow: true,
          depth: 1,
        },
      ],
      [`piece${i}`, { on: 'orbit', at, picture: piece, scale: i ? 1.12 : 0.66, depth: 2 }],
    ];
  }),
);
/**
 * Begins at 1.58, once the cannon is fully visible, and lies between the cannon at depth 4 and the
 * flash at 6.
 */
const sparks = scatter('spark', {
  things: [spark, picture(100, 90, place(0, 0, hearts, { scale: 0.8 }))],
  count: 26,
  start: melt + 0.08,
  end: melt + 0.3,
  flight: 1,
  reach: 320,
  size: 0.9,
  depth: 5,
  seed: 6,
});

/** Five pieces melt together into a cannon. */
export default {
  ...figure({
    root: { at: [0, 0] },
    rays: { on: 'root', at: [0, 0], scale: 3.1, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0 },
    orbit: { on: 'root', at: [0, 0] },
    ...circle,
    core: {
      on: 'root',
      at: [0, 0],
      scale: 1.5,
      picture: picture(210, 210, oval(0, 0, 104, 104, glow('#ffffff 30%', '#ffd0ec 55%', '#ff6ac080 74%', '#ff6ac000'))),
      glow: true,
      alpha: 0,
      depth: 3,
    },
    cannon: {
      on: 'root',
      at: [0, 0],
      picture: picture(320, 330, place(0, 40, portrait(swans), { scale: 1 })),
      scale: 1.35,
      alpha: 0,
      depth: 4,
    },
    ring: { on: 'root', at: [0, 0], scale: 2.4, picture: picture(190, 190, halo(92, '#ff8ac8')), glow: true, alpha: 0, depth: 5 },
    flash: { on: 'root', at: [0, 0], scale: 2.5, picture: picture(240, 240, flare(118, '#ff8ac8', 5, 13)), glow: true, alpha: 0, depth: 6 },
    ...sparks.limbs,
  }),
  animations: {
    animation: {
      duration,
      bones: {
        orbit: { angle: turn, ...both(ease(0.5, 1, 0.8, 1.12, melt, 0.06)) },
        ...Object.fromEntries(
          pieces.flatMap((_, i) => {
            // Each piece comes 0.07 seconds after the one before. The last starts at 0.28, and its
            // glow settles at 0.68, well before the second swelling of the glows at 1.
            const start = i * 0.07;
            const pop = both(ease(start, 0, start + 0.16, 1.25, start + 0.28, 1));
            return [
              [`piece${i}`, { ...pop, angle: upright }],
              [`shine${i}`, both([...ease(start, 0, start + 0.2, 1.2, start + 0.4, 0.9), ...ease(1, 1.2, melt, 2.2)])],
            ];
          }),
        ),
        core: both(ease(1, 0.1, melt - 0.16, 0.9, melt - 0.05, 0.62, melt + 0.08, 1.5, melt + 0.5, 1.7)),
        flash: { ...both(sharp(melt - 0.02, 0.3, melt + 0.08, 1.1, melt + 0.6, 0.75)), angle: sharp(melt, 0, melt + 0.6, 16) },
        ring: both(ease(melt, 0.2, melt + 0.5, 1.4)),
        rays: { ...both(ease(melt, 0.2, melt + 0.25, 1.1, melt + 0.45, 1)), angle: sharp(0, 0, duration, 90) },
        cannon: {
          ...both(ease(melt, 0.1, melt + 0.18, 1.28, melt + 0.32, 0.92, melt + 0.44, 1.04, melt + 0.54, 1)),
          angle: ease(melt, -10, melt + 0.18, 5, melt + 0.32, -3, melt + 0.46, 0),
          y: [...ease(melt, -30, melt + 0.18, 16, melt + 0.36, 0), ...after(2.1, wave(1.2, 5))],
        },
        ...sparks.bones,
      },
      slots: {
        ...Object.fromEntries(
          pieces.flatMap((_, i) =>
            [`piece${i}`, `shine${i}`].map((name) => [
              name,
              { alpha: sharp(0, 0, i * 0.07, 0, i * 0.07 + 0.05, 1, melt - 0.04, 1, melt, 0) },
            ]),
          ),
        ),
        core: { alpha: sharp(0, 0, 1, 0, 1.1, 1, melt + 0.1, 1, melt + 0.5, 0) },
        flash: seen(melt - 0.02, melt + 0.6, { soft: 0.5 }),
        ring: seen(melt, melt + 0.5, { soft: 0.3 }),
        rays: { alpha: sharp(0, 0, melt, 0, melt + 0.14, 0.95, duration, 0.8) },
        cannon: { alpha: sharp(0, 0, melt + 0.02, 0, melt + 0.06, 1) },
        ...sparks.slots,
      },
    },
  },
} satisfies SkeletonSource;
