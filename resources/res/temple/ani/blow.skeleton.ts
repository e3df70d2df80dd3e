/*
 * Builds one skeleton with two animations that share its limbs. `blow` merges the timelines of the
 * splash and of the two dust scatters. `last` lays a second set of keys over that same `blow`,
 * which brings in the cracks, the pillar of light and the wave. Those three limbs start with alpha
 * 0 and `blow` has no keys for them, so they stay hidden in an ordinary hit.
 */
import { lines, picture, polygon, shape, tube } from '#art/draw';
import { beam } from '#art/effects/beam';
import { halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { cloud } from '#art/effects/smoke';
import { splash } from '#art/effects/splash';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { layered } from '#art/skeletons/strikes';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

// A hero's weapon hits the sea: water splashes up, and dust rolls away to both sides. The last blow splits the sea.

const hit = splash('hit', { at: [0, 0], time: 0, depth: 5, seed: 4 });
const sand = cloud('#fffbe0', '#f0dca0', '#b89a5c', '#6a5430');
/**
 * The left side mirrors the right one: `within` turns from 66..104 into -104..-66, and `from`
 * starts at -30 instead of 30. It has no `things` of its own but refers to `right0`, so it depends
 * on the name given to the right side. The seeds differ (6 and 4), so the two sides don't scatter
 * alike.
 */
const rolling = (name: string, side: 1 | -1) =>
  scatter(name, {
    ...(side > 0 ? { things: [sand] } : { like: 'right0' }),
    count: 6,
    end: 0.08,
    flight: 0.85,
    reach: 330,
    within: side > 0 ? [66, 104] : [-104, -66],
    sink: -40,
    from: [side * 30, 20],
    size: 0.62,
    depth: 3,
    seed: 5 + side,
  });
const [right, left] = [rolling('right', 1), rolling('left', -1)];

/** A gap in the water that opens from the middle outwards, with light along its edges. */
const gap = (angle: number, far: number, side: number) => {
  // Gives a point at the fraction `part` of the gap's length, turned by `more` degrees off its
  // angle; 0.55 flattens the figure as if seen at a slant. With angle 8, far 215 and side -1,
  // `at(0.28, 9, 11)` turns to -1 degree and gives about [-1.1, -33.1, 11].
  const at = (part: number, more: number, half: number) => {
    const turn = ((angle + more * side) * Math.PI) / 180;
    return [Math.sin(turn) * far * part, -Math.cos(turn) * far * part * 0.55, half] as const;
  };
  // The offsets change sign from point to point, which makes the gap zigzag, while the third
  // number falls from 13 to 0.6, so it tapers towards its end.
  return polygon(tube([at(0, 0, 13), at(0.28, 9, 11), at(0.52, -7, 8), at(0.78, 6, 5), at(1, 0, 0.6)]));
};
/**
 * Long gaps (215) and short ones (170) alternate, and bend to opposite sides. They are joined into
 * one path, so the two strokes and the dark fill below treat them as a single shape.
 */
const gaps = [8, 50, 84, 128, 176, 222, 268, 312].map((angle, i) => gap(angle, i % 2 ? 170 : 215, i % 2 ? 1 : -1)).join('');
const cracks = lines(gaps, ['#ffd23e', 12], ['#ffffff', 5]) + shape(gaps, '#053a52');

const skeleton = figure({
  root: { at: [0, 0] },
  cracks: { on: 'root', at: [0, 0], scale: 1.5, picture: picture(470, 290, cracks), alpha: 0, depth: 1 },
  pillar: { on: 'root', at: [0, 30], picture: beam(520, 70, 130, '#8ae8ff', '#ffffff'), glow: true, alpha: 0, depth: 2 },
  ...right.limbs,
  ...left.limbs,
  ...hit.limbs,
  wave: { on: 'root', at: [0, 0], scale: 3, picture: picture(240, 240, halo(118, '#c8fff0', 0.14)), glow: true, alpha: 0, depth: 7 },
});

/**
 * Later spreads win, so a bone or slot name that occurred in two of these parts would keep only
 * the last timeline.
 */
const blow: AnimationSource = {
  duration: 1,
  bones: { ...hit.bones, ...right.bones, ...left.bones },
  slots: { ...hit.slots, ...right.slots, ...left.slots },
};

/**
 * In `last`, the root is keyed to 1.5, which enlarges the cracks, pillar and wave that hang on it.
 * This layer lasts 1.1, slightly longer than the plain blow.
 */
export default {
  ...skeleton,
  animations: {
    blow,
    last: layered(blow, {
      duration: 1.1,
      bones: {
        root: both(sharp(0, 1.5)),
        cracks: both(ease(0, 0.3, 0.1, 1.1, 0.2, 1)),
        pillar: { scaleX: ease(0, 0.3, 0.1, 1.2, 0.5, 0.5), scaleY: ease(0, 0.2, 0.18, 1.1, 0.5, 1.2) },
        wave: { scaleX: ease(0, 0.2, 0.9, 3.4), scaleY: ease(0, 0.14, 0.9, 2.4) },
      },
      slots: {
        cracks: { alpha: sharp(0, 1, 0.5, 0.9, 1, 0) },
        pillar: { alpha: sharp(0, 0, 0.04, 1, 0.2, 0.9, 0.55, 0) },
        wave: seen(0, 0.9, { soft: 0.5 }),
      },
    }),
  },
} satisfies SkeletonSource;
