/*
 * Gives gold two kinds of animation on one figure: a free fountain of coins, and a heap that
 * swells, throws coins, glitters and collapses. The entries of `heaps` drive both halves of the
 * work: they shape the heap limbs, and `pile` later reads the same entry for its tracks. `burst`
 * supplies the opening light to the fountain and the heaps alike. A heap's key serves as limb
 * name, bone track and slot track, so the three must stay equal.
 */
import { picture } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { crack, halo, twinkle } from '#art/effects/light';
import { toss } from '#art/effects/toss';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { heap } from '#art/treasure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const fountain = toss('fountain', { count: 13, start: 0.04, end: 0.16, flight: 1.1, up: 230, aside: 190, down: 60, size: 0.85, seed: 8 });
/** Half the width and the height of each heap, and the coins that jump out of it. */
const heaps = {
  small: {
    half: 46,
    high: 26,
    coins: toss('s', { count: 5, start: 0.16, end: 0.4, flight: 0.8, up: 90, aside: 90, down: 20, from: [0, -18], size: 0.6, seed: 3 }),
  },
  middling: {
    half: 86,
    high: 52,
    coins: toss('m', { count: 9, start: 0.16, end: 0.6, flight: 0.9, up: 150, aside: 150, down: 20, from: [0, -32], size: 0.74, seed: 6 }),
  },
  big: {
    half: 140,
    high: 92,
    coins: toss('b', { count: 17, start: 0.16, end: 0.8, flight: 1, up: 220, aside: 230, down: 20, from: [0, -56], size: 0.86, seed: 11 }),
  },
};
/**
 * Places on a heap as fractions of its `half` and `high`, with y upwards. On the big heap, [0.62,
 * 0.3] becomes 86.8 to the side and 27.6 up.
 */
const glints = [
  [-0.5, 0.35],
  [0.2, 0.95],
  [0.62, 0.3],
  [-0.15, 0.6],
] as const;

/**
 * Heaps rest at alpha 0, so `pile` lights just the one it names. Glints have no such alpha, which
 * is why the fountain animation holds them at scale 0; otherwise they would lie visibly at the
 * centre. The big heap's picture is 340 by 162, and its point [170, 137] leaves 25 units beyond it
 * for the lower edge.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  ring: { on: 'root', at: [0, 0], picture: picture(180, 180, halo(88, '#ffc8a8')), glow: true, alpha: 0 },
  star: { on: 'root', at: [0, 0], picture: picture(170, 170, crack(80, 3)), alpha: 0 },
  ...fountain.limbs,
  ...Object.assign({}, ...Object.values(heaps).map(({ coins }) => coins.limbs)),
  ...Object.fromEntries(
    Object.entries(heaps).map(([name, { half, high }]) => [
      name,
      {
        on: 'root',
        at: [0, 0] as const,
        picture: picture(half * 2 + 60, high + 70, heap(half, high, half), [half + 30, high + 45]),
        alpha: 0,
        depth: 4,
      },
    ]),
  ),
  ...Object.fromEntries(
    glints.map((_, i) => [
      `glint${i}`,
      { on: 'root', at: [0, 0] as const, ...(i ? {} : { picture: picture(80, 80, twinkle(38)) }), like: 'glint0', glow: true, depth: 6 },
    ]),
  ),
});

/**
 * A reach of 1 belongs to the fountain. Heaps pass `half` / 90, which gives about 0.51, 0.96 and
 * 1.56.
 */
const burst = (reach: number) => ({
  bones: {
    ring: both(ease(0, 0.2 * reach, 0.12, 1 * reach, 0.45, 1.7 * reach)),
    star: { ...both(sharp(0, 0.15 * reach, 0.06, 1.1 * reach, 0.12, 0.9 * reach, 0.2, 0.1)), angle: sharp(0, -12, 0.2, 12) },
  },
  slots: { ring: { alpha: sharp(0, 0.9, 0.15, 0.7, 0.45, 0) }, star: { alpha: sharp(0, 1, 0.2, 1, 0.21, 0) } },
});

/** A heap grows, throws coins, glitters and sinks. */
function pile(name: keyof typeof heaps): SkeletonSource['animations'][string] {
  // Height and width work against each other after the jump: the heap stretches to 1.3 high at
  // 0.17, squashes to 0.88 at 0.27 and rests from 0.38. It must rest until its coins are down: the
  // big heap's last coin starts at 0.8 and flies for 1, so it ends at 1.8, just before the
  // collapse begins at 1.85.
  const { half, high, coins } = heaps[name];
  const { bones, slots } = burst(half / 90);
  return {
    duration: 2.2,
    bones: {
      ...bones,
      [name]: {
        scaleX: ease(0, 0.3, 0.06, 0.24, 0.17, 1.14, 0.27, 0.96, 0.38, 1, 1.85, 1, 1.95, 1.06, 2.15, 0.5),
        scaleY: ease(0, 0.1, 0.06, 0.06, 0.17, 1.3, 0.27, 0.88, 0.38, 1, 1.85, 1, 1.95, 0.9, 2.15, 0.1),
      },
      ...Object.fromEntries(
        glints.map(([x, y], i) => {
          // The first glint waits until the heap has settled at 0.38. The fourth starts at 1.3 and
          // ends at 1.7, still ahead of the collapse.
          const at = 0.4 + i * 0.3;
          return [
            `glint${i}`,
            {
              x: sharp(0, x * half),
              y: sharp(0, y * high),
              ...both(ease(0, 0, at, 0, at + 0.12, 0.6 + half / 200, at + 0.4, 0)),
              angle: ease(at, 0, at + 0.4, 90),
            },
          ];
        }),
      ),
      ...coins.bones,
    },
    slots: { ...slots, [name]: { alpha: sharp(0, 1, 2, 1, 2.15, 0) }, ...coins.slots },
  };
}

/** Gold from the deep: a fountain of coins, and heaps in three sizes. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures },
  animations: {
    animation: {
      duration: 1.3,
      bones: { ...burst(1).bones, ...Object.fromEntries(glints.map((_, i) => [`glint${i}`, both(sharp(0, 0))])), ...fountain.bones },
      slots: { ...burst(1).slots, ...fountain.slots },
    },
    small: pile('small'),
    middling: pile('middling'),
    big: pile('big'),
  },
} satisfies SkeletonSource;
