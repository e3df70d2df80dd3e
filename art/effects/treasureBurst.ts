/*
 * Builds a skeleton with one animation, stored under `name`, in which a star shrinks for a moment
 * and then bursts. `toss` supplies the coins and `scatter` the optional pieces; their limbs go
 * into the figure and their tracks into the animation. The bursts are timed from `at`, so the
 * parts go off together.
 */
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { picture } from '../draw';
import { sunburst } from '../festive';
import { figure } from '../skeletons/figure';
import { both, ease, sharp } from '../skeletons/motion';
import { coinPictures } from './coin';
import { crack, flare, halo } from './light';
import { seen } from './moves';
import { scatter } from './scatter';
import { toss } from './toss';

interface Burst {
  /** The things that fly besides coins. */
  things?: readonly string[];
  /**
   * With 0 no coins are made, and a single coin starts at `at`.
   */
  coins?: number;
  light?: string;
  size?: number;
  /**
   * When false, only the alpha track is left out; the limb stays in the figure with its alpha of
   * 0.
   */
  rays?: boolean;
}

/**
 * This must lie between 0 and 0.2, because the keys of the rays have a fixed time of 0.2 after it.
 */
const at = 0.07;

/** Something precious bursts into light, a star, coins and its own pieces. */
export function treasureBurst(name: string, { things, coins = 12, light = '#ff9a7a', size = 1, rays = true }: Burst): SkeletonSource {
  const gold = toss('coin', {
    count: coins,
    start: at,
    end: at + 0.08,
    flight: 0.85,
    up: 240 * size,
    aside: 230 * size,
    down: 80,
    size: 0.5 + 0.4 * size,
    depth: 4,
    seed: 6,
  });
  // Leave `things` out for no pieces: the empty records then add nothing. An empty array counts as
  // true and would still go to `scatter`.
  const bits = things
    ? scatter('bit', { things, count: 14, start: at, flight: 0.75, reach: 230 * size, sink: 110 * size, size, depth: 3, seed: 3 })
    : { limbs: {}, bones: {}, slots: {} };
  // The last coin starts at 0.07 + 0.08 = 0.15 and flies for 0.85, so it ends at 1, just before
  // this.
  const duration = 1.02;
  const animation: AnimationSource = {
    duration,
    bones: {
      rays: { ...both(ease(at, 0.2, 0.3, 1.1, 0.9, 0.7)), angle: sharp(0, 0, duration, 50) },
      ring: both(ease(at, 0.2, at + 0.44, 1.4)),
      star: { ...both(sharp(0, 0.4, 0.05, 0.15, at + 0.05, 1.15, at + 0.14, 0.9, at + 0.2, 0.3)), angle: sharp(0, -10, at + 0.2, 12) },
      flash: both(sharp(0, 0.3, at + 0.05, 1.1, at + 0.36, 0.7)),
      ...bits.bones,
      ...gold.bones,
    },
    slots: {
      ...(rays ? { rays: { alpha: sharp(0, 0, at, 0, 0.2, 0.9, 0.5, 0.6, 0.9, 0) } } : {}),
      ring: seen(at, at + 0.44, { soft: 0.3 }),
      star: { alpha: sharp(0, 1, at + 0.15, 1, at + 0.2, 0) },
      flash: { alpha: sharp(0, 0.6, at + 0.05, 1, at + 0.36, 0) },
      ...bits.slots,
      ...gold.slots,
    },
  };
  const skeleton = figure({
    root: { at: [0, 0] },
    rays: { on: 'root', at: [0, 0], scale: 2.1 * size, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0, depth: -1 },
    ring: { on: 'root', at: [0, 0], scale: 1.7 * size, picture: picture(190, 190, halo(92, light)), glow: true, alpha: 0 },
    star: { on: 'root', at: [0, 0], scale: size, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 5 },
    flash: {
      on: 'root',
      at: [0, 0],
      scale: 1.6 * size,
      picture: picture(240, 240, flare(118, light, 5, 11)),
      glow: true,
      alpha: 0,
      depth: 6,
    },
    ...bits.limbs,
    ...gold.limbs,
  });
  // The coins carry only picture names, in their limbs and their picture tracks, so `coinPictures`
  // has to be merged in here.
  return { ...skeleton, pictures: { ...skeleton.pictures, ...coinPictures }, animations: { [name]: animation } };
}
