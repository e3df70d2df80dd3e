/*
 * Moves a hand with grains and a berry in from the right, lets the food disappear in three pecks
 * and takes the hand away again before hearts fly up. Palm, grains and berry sit on the hand bone,
 * so they follow it without tracks for their position. The pecking times tie everything together:
 * each one makes the hand dip and one portion of food shrink.
 */
import { type Point, picture, place } from '#art/draw';
import { scatter } from '#art/effects/scatter';
import { spark } from '#art/festive';
import { palm } from '#art/glove';
import { love } from '#art/heart';
import { thing } from '#art/items';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const duration = 2.6;
/** The times at which the bird pecks, in seconds. They are those of its own animation. */
const pecks = [0.27, 0.67, 1.07] as const;
/**
 * Where the hand rests while the bird eats. The hand's x and y tracks are offsets from here, and
 * the food is placed relative to it. Each peck adds keys up to 0.17 after its time, so pecks must
 * lie further apart than that, and the last one has to be over before the hand starts to leave at
 * 1.3.
 */
const held: Point = [74, -92];

/**
 * One string for each peck, with the places of its grains. The list is reversed, so the string
 * written last becomes food0, which goes first, at 0.27. A further string would need a further
 * peck, or it would vanish at the fallback time of 1.
 */
const grains = ['-10,2 10,3', '0,-5', '-15,-4 14,-5']
  .map((places) =>
    places
      .split(' ')
      .map((pair) => {
        const [x = 0, y = 0] = pair.split(',').map(Number);
        // The angle grows with the distance from the middle, which fans the grains out: one at 14
        // is turned by 56, one at 0 stands straight.
        return place(x, y, thing('0,-9 5,-2 4,6 0,8 -4,6 -5,-2', '#ffce4a', 2.4), { angle: x * 4 });
      })
      .join(''),
  )
  .reverse();

const joy = scatter('joy', {
  things: [picture(44, 44, love(14)), picture(36, 36, love(11)), spark],
  count: 12,
  start: 1.5,
  end: 2,
  flight: 0.62,
  reach: 150,
  within: [-64, 64],
  from: [0, -210],
  depth: 4,
  seed: 5,
});

/** A hand that feeds a lovebird. Size and times fit the bird's animation: three pecks, and then it is happy. */
export default {
  ...figure({
    root: { at: [0, 0] },
    hand: { on: 'root', at: held },
    palm: { on: 'hand', at: held, picture: picture(240, 150, palm, [76, 40]) },
    ...Object.fromEntries(
      grains.map((drawing, i): [string, Limb] => [
        `food${i}`,
        { on: 'hand', at: [held[0] - 14, held[1] - 2], picture: picture(64, 50, drawing), depth: i ? 1 : 1.1 },
      ]),
    ),
    berry: { on: 'hand', at: [held[0] - 14, held[1] - 20], picture: picture(48, 48, love(14)), depth: 1.2 },
    ...joy.limbs,
  }),
  animations: {
    animation: {
      duration,
      bones: {
        hand: {
          x: ease(0, 190, 0.2, -8, 0.28, 0, 1.2, 0, 1.3, -6, 1.62, 210),
          y: ease(0, -60, 0.2, 4, ...pecks.flatMap((time) => [time, 0, time + 0.07, -7, time + 0.17, 0]), 1.3, 6, 1.62, -70),
          angle: ease(0, -14, 0.24, 2, 0.34, 0, 1.2, 0, 1.62, -16),
        },
        berry: both(ease(0.3, 1, pecks[2], 1, pecks[2] + 0.1, 0)),
        ...Object.fromEntries(grains.map((_, i) => [`food${i}`, both(ease(0, 1, pecks[i] ?? 1, 1, (pecks[i] ?? 1) + 0.09, 0))])),
        ...joy.bones,
      },
      slots: {
        ...Object.fromEntries(
          ['palm', 'food0', 'food1', 'food2', 'berry'].map((name) => [name, { alpha: sharp(0, 0, 0.06, 1, 1.5, 1, 1.62, 0) }]),
        ),
        ...joy.slots,
      },
    },
  },
} satisfies SkeletonSource;
