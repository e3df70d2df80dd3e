/*
 * Lets eight small clouds fly outwards in a ring while coins and stars shower down and a burst
 * flashes in the middle. The limbs are gathered in `bang`, and `scattering` layers the timelines
 * of the clouds, the shower and the burst. The second animation reuses that result and exchanges
 * just the picture of the clouds.
 */
import { down, line, oval, shape, slant, smooth } from '#art/draw';
import { ink, star } from '#art/items';
import { coin } from '#art/skeletons/coin';
import { cut } from '#art/skeletons/cut';
import { figure, type Limb } from '#art/skeletons/figure';
import { flash, ring } from '#art/skeletons/flashes';
import { wisp } from '#art/skeletons/legend/lady';
import { ease } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { burst, layered } from '#art/skeletons/strikes';
import type { AnimationSource } from '#engine/animation/SkeletonSource';

// The end of a boss of the old legend: an explosion with small clouds, stars and gold.

const puffShape = smooth('-62,20 -74,-6 -54,-34 -30,-36 -10,-62 28,-58 42,-32 68,-24 74,6 52,30 22,28 -8,44 -38,38');
/**
 * Painted from back to front: a wide dark line first, whose inner half the fill covers, then the
 * folds and a highlight.
 */
const puff =
  line(puffShape, '#6a2a1a', 11) +
  shape(puffShape, down('#ffffff', '#ffe9b8 50%', '#ff9a4a')) +
  line('M-34 8Q-30 -14 -10 -12Q6 -8 2 6M18 -4Q28 -22 44 -10', '#e0803a', 5) +
  oval(-14, -38, 16, 8, '#ffffffd0');
const sparkle = line(star(26), ink, 9) + shape(star(26), slant('#fffbd0', '#ffd23e 45%', '#f08a14')) + shape(star(11), '#fff6b8');

/**
 * These names link the limbs, the bones and the slots below, so changing the count here changes
 * the whole ring.
 */
const puffs = Array.from({ length: 8 }, (_, i) => `puff${i}`);
const scattered = (things: readonly string[], seed: number) =>
  shower('bit', {
    things,
    count: 16,
    from: [0, 0],
    wide: 90,
    start: 0.14,
    end: 0.34,
    flight: 1,
    up: 240,
    aside: 340,
    down: 260,
    depth: 6,
    seed,
  });
/**
 * Coins and stars are mixed in one shower. The fixed seed belongs to this particular scatter;
 * another seed gives another pattern.
 */
const bits = scattered([coin, cut(sparkle, [0, 0])], 7);

const cloud: Record<string, Limb> = {};
// Each cloud borrows the picture of `puff0`. The depths 4, 4.1 and 4.2 take turns, so neighbours
// overlap in a settled order.
puffs.forEach((name, i) => {
  cloud[name] = { on: 'root', at: [0, 0], like: 'puff0', alpha: 0, depth: 4 + (i % 3) / 10 };
});
// Replaces the entry from the loop, in which `puff0` would refer to itself. This is the limb that
// brings the real picture, so it must be set after the loop.
cloud.puff0 = { on: 'root', at: [0, 0], picture: cut(puff, [0, 0]), alpha: 0, depth: 4 };

const bang = figure({
  root: { at: [0, 0] },
  ...cloud,
  ...bits.limbs,
  ring: { on: 'root', at: [0, 0], picture: ring(150), scale: 2, alpha: 0, depth: 9, glow: true },
  flash: { on: 'root', at: [0, 0], picture: flash(80), scale: 4, alpha: 0, depth: 9, glow: true },
});

const scattering: AnimationSource = layered(
  { duration: 1.5 },
  {
    bones: Object.fromEntries(
      puffs.map((name, i) => {
        // Spaces the clouds 45 degrees apart, with a small turn of 0.3 so that none starts exactly
        // on an axis. For i = 2, `turn` is about 1.87 and `far` is 218: the cloud reaches about
        // (-64, 179) at 0.4 and drifts on to (-81, 248) at 1.1.
        const turn = (i / puffs.length) * 2 * Math.PI + 0.3;
        // Gives 150, 184 or 218 in turn, which keeps the ring from looking like a perfect circle.
        const far = 150 + (i % 3) * 34;
        // Clouds swell to 1.5 or 1.9 and shrink to 0.7 by 1.1, when their alpha reaches 0. Both
        // axes share these keys, so the shape isn't distorted.
        const size = ease(0.05, 0.3, 0.3, 1.5 + (i % 2) * 0.4, 1.1, 0.7);
        return [
          name,
          {
            x: ease(0.05, 0, 0.4, Math.cos(turn) * far, 1.1, Math.cos(turn) * far * 1.25),
            y: ease(0.05, 0, 0.4, Math.sin(turn) * far * 0.86, 1.1, Math.sin(turn) * far + 40),
            angle: ease(0.05, 0, 1.1, (i % 2 ? 1 : -1) * 60),
            scaleX: size,
            scaleY: size,
          },
        ];
      }),
    ),
    slots: Object.fromEntries(puffs.map((name) => [name, { alpha: ease(0, 0, 0.04, 0, 0.1, 1, 0.6, 1, 1.1, 0) }])),
  },
  { bones: bits.bones, slots: bits.slots },
  burst(0, 1.7),
);

/** In the higher temple, the gold burns with a cold flame. */
const cold = Object.fromEntries(puffs.map((name) => [name, { ...scattering.slots?.[name], picture: [[0, 'wisp']] as [number, string][] }]));

/**
 * `cold` is spread last, so its slots replace those of the clouds. They keep the alpha keys and
 * show `wisp` from time 0, which is why that picture is added here.
 */
export default {
  ...bang,
  pictures: { ...bang.pictures, wisp: cut(wisp, [0, 0]) },
  animations: { animation: scattering, animation2: { ...scattering, slots: { ...scattering.slots, ...cold } } },
};
