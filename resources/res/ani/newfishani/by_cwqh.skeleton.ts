/*
 * Builds two versions of one burst of light: a flash, two flat rings, a pillar, three arrows and
 * seven motes that rise from a common foot. `rise` makes the bone and slot tracks for both, from a
 * factor for time and one for size. The longer version also tosses coins, whose tracks are merged
 * in at the export. The limbs are shared, and all those lit by `rise` start with alpha 0.
 */
import { across, down, fadingDown, glow, line, oval, picture, polygon, shape } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { flare, halo, twinkle } from '#art/effects/light';
import { toss } from '#art/effects/toss';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const arrow = polygon('0,-26 32,4 32,22 0,-6 -32,22 -32,4');
/** A column of light with soft sides that fades upwards. */
const pillar = fadingDown(
  -10,
  -215,
  shape(
    'M-80 -215H80V0Q0 30 -80 0Z',
    across('#ffb88a00', '#ffc0a060 24%', '#fff4ec 44%', '#ffffff 50%', '#fff4ec 56%', '#ffc0a060 76%', '#ffb88a00'),
  ),
);
/**
 * The motes start one after another, from 0.05 to 0.32. The remainder mixes their heights without
 * a random source: 90, 143, 136, 129, 122, 115, 108.
 */
const motes = [-64, 48, -22, 70, -44, 20, 4].map((x, i) => ({ x, start: 0.05 + i * 0.045, high: 90 + ((i * 53) % 60) }));
/**
 * The limbs of the coins belong to the shared skeleton, but only animation "2" has tracks for
 * them.
 */
const coins = toss('coin', { count: 12, start: 0.2, end: 0.34, flight: 1, up: 220, aside: 180, down: 30, size: 0.75, depth: 3, seed: 15 });

/**
 * The rings hang on `foot`, which is squashed to 0.36 in height, so they can grow evenly and still
 * look as if they lie flat. The pillar's pivot is near its lower edge, which makes it grow upwards
 * out of the foot and not from its middle.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  pillar: { on: 'root', at: [0, 26], picture: picture(170, 240, pillar, [85, 218]), glow: true, alpha: 0 },
  foot: { on: 'root', at: [0, 26] },
  ring: { on: 'foot', at: [0, 26], picture: picture(220, 220, halo(108, '#ffb88a', 0.3)), glow: true, alpha: 0, depth: 1 },
  ring2: { on: 'foot', at: [0, 26], like: 'ring', glow: true, alpha: 0, depth: 1 },
  flash: { on: 'root', at: [0, 0], picture: picture(220, 220, flare(108, '#ff9a6a', 4, 10)), glow: true, alpha: 0, depth: 5 },
  ...Object.fromEntries(
    [0, 1, 2].map((i) => [
      `arrow${i}`,
      {
        on: 'root',
        at: [0, 0] as const,
        ...(i
          ? {}
          : {
              picture: picture(
                84,
                70,
                line(arrow, ink, 9) + shape(arrow, down('#ffffff', '#ffe94a 42%', '#ff9f0a 50%', '#ffd23e')),
                [42, 34],
              ),
            }),
        like: 'arrow0',
        alpha: 0,
        depth: 4,
      },
    ]),
  ),
  ...Object.fromEntries(
    motes.map(({ x }, i) => [
      `mote${i}`,
      {
        on: 'root',
        at: [x, 30] as const,
        ...(i ? {} : { picture: picture(60, 60, twinkle(28) + oval(0, 0, 8, 8, glow('#ffffff', '#ffffff00'))) }),
        like: 'mote0',
        glow: true,
        alpha: 0,
        depth: 4,
      },
    ]),
  ),
  ...coins.limbs,
});

/** Light runs up the cannon, with rising arrows. `slow` makes the movement longer. */
function rise(
  slow: number,
  reach: number,
): { bones: SkeletonSource['animations'][string]['bones']; slots: SkeletonSource['animations'][string]['slots'] } {
  // The first keys are mostly fixed, so both versions strike equally fast, and `slow` stretches
  // what follows. It must stay above 0.5: below that, the pillar's key at `0.6 * slow` would come
  // before its fixed key at 0.3.
  return {
    bones: {
      foot: { scaleY: sharp(0, 0.36) },
      ring: both(ease(0, 0.2, 0.05, 0.14, 0.16, reach, 0.4 * slow, 1.35 * reach)),
      ring2: both(ease(0.12, 0.2, 0.26, reach * 0.9, 0.55 * slow, 1.6 * reach)),
      pillar: {
        scaleY: ease(0.03, 0, 0.15, 1.15 * reach, 0.3, reach, 0.6 * slow, 1.2 * reach),
        scaleX: ease(0.03, 0.5, 0.15, reach, 0.6 * slow, 0.3),
      },
      flash: { ...both(sharp(0, 0.2, 0.05, 0.1, 0.11, 1.1 * reach, 0.3, 0.7 * reach)), angle: sharp(0, 0, 0.3, 20) },
      ...Object.fromEntries(
        [0, 1, 2].map((i) => {
          // With `slow` at 1 the arrows start at 0.06, 0.14 and 0.22; at 2.1 they start at 0.06,
          // 0.228 and 0.396.
          const at = 0.06 + i * 0.08 * slow;
          // An arrow climbs from 30 below the middle to 84 above it, times `reach`. Later arrows
          // are smaller: 1, 0.86 and 0.72 of the full size.
          return [
            `arrow${i}`,
            {
              y: ease(at, -30, at + 0.14, 44 * reach, at + 0.34 * slow, 84 * reach),
              ...both(ease(at, 0.3, at + 0.1, (1 - i * 0.14) * reach, at + 0.34 * slow, 0.6 * reach)),
            },
          ];
        }),
      ),
      ...Object.fromEntries(
        motes.map(({ start, high }, i) => [
          `mote${i}`,
          {
            y: ease(start * slow, 0, (start + 0.3) * slow, high * reach),
            ...both(ease(start * slow, 0.4, (start + 0.1) * slow, 1, (start + 0.3) * slow, 0)),
          },
        ]),
      ),
    },
    slots: {
      ring: { alpha: sharp(0, 1, 0.16, 1, 0.4 * slow, 0) },
      ring2: { alpha: sharp(0, 0, 0.12, 0, 0.14, 0.9, 0.55 * slow, 0) },
      pillar: { alpha: sharp(0, 0, 0.03, 0, 0.1, 0.9, 0.3 * slow, 0.65, 0.6 * slow, 0) },
      flash: { alpha: sharp(0, 0.8, 0.1, 1, 0.3, 0) },
      ...Object.fromEntries(
        [0, 1, 2].map((i) => {
          // The same start as in the bones above. Change both together, or the arrows will fade
          // out of step with their movement.
          const at = 0.06 + i * 0.08 * slow;
          // The arrow appears within 0.03 seconds and is gone exactly when its climb ends.
          return [`arrow${i}`, { alpha: sharp(0, 0, at, 0, at + 0.03, 1, at + 0.2 * slow, 1, at + 0.34 * slow, 0) }];
        }),
      ),
      ...Object.fromEntries(motes.map(({ start }, i) => [`mote${i}`, { alpha: sharp(0, 0, start * slow, 0, start * slow + 0.02, 1) }])),
    },
  };
}

/**
 * The last mote goes out at 0.62, within the 0.7 seconds of animation "1".
 */
const quick = rise(1, 1);
/**
 * Here the last mote ends at about 1.3, so the 1.5 seconds of animation "2" leave room for it.
 */
const level = rise(2.1, 1.4);

/** The cannon gets stronger: "1" is for a new multiple, "2" for a new level. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: {
    '1': { duration: 0.7, ...quick },
    '2': { duration: 1.5, bones: { ...level.bones, ...coins.bones }, slots: { ...level.slots, ...coins.slots } },
  },
} satisfies SkeletonSource;
