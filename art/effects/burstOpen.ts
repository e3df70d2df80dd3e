import type { AnimationSource, Key } from '#engine/animation/SkeletonSource';
import { type Point, picture } from '../draw';
import { sunburst } from '../festive';
import type { Limb } from '../skeletons/figure';
import { both, ease, sharp } from '../skeletons/motion';
import { beam } from './beam';
import { flare, halo } from './light';
import { seen } from './moves';

interface BurstOpen {
  /** When the thing springs open, and how long the light shines then. */
  open: number;
  duration: number;
  /** Where the light comes out, and half the width of the opening. */
  from: Point;
  half: number;
  /** The limb on which the beam stands. */
  on: string;
  /** The depth of the beam among the limbs. */
  depth: number;
}

/**
 * Light from something that springs open: first a flash and a ring, then a beam and rays that stay. Returns the limbs and their movements.
 */
export function burstOpen({ open, duration, from, half, on, depth }: BurstOpen) {
  const limbs: Record<string, Limb> = {
    rays: { on: 'root', at: from, scale: 3.1, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0, depth: -2 },
    beam: { on, at: from, picture: beam(310, half, half * 1.7, '#ffd27a', '#fff6d8'), glow: true, alpha: 0, depth },
    ring: { on: 'root', at: from, scale: 1.8, picture: picture(190, 190, halo(92, '#ffe4b0')), glow: true, alpha: 0, depth: 8 },
    flash: { on: 'root', at: from, scale: 2.1, picture: picture(240, 240, flare(118, '#ffd8a0', 5, 11)), glow: true, alpha: 0, depth: 9 },
  };
  const moves: Pick<AnimationSource, 'bones' | 'slots'> = {
    bones: {
      rays: { ...both(ease(open, 0.2, open + 0.35, 1.08, open + 0.6, 1)), angle: sharp(0, 0, duration, 90) },
      beam: { scaleY: ease(open, 0.1, open + 0.2, 1.1, open + 0.5, 1), scaleX: ease(open, 0.4, open + 0.2, 1.15, open + 0.5, 1) },
      ring: both(ease(open, 0.3, open + 0.5, 1.7)),
      flash: both(sharp(open - 0.03, 0.3, open + 0.06, 1.1, open + 0.4, 0.8)),
    },
    slots: {
      rays: { alpha: sharp(0, 0, open, 0, open + 0.15, 0.9, duration, 0.75) },
      beam: { alpha: sharp(0, 0, open, 0, open + 0.1, 0.9, duration, 0.65) },
      ring: seen(open, open + 0.5, { soft: 0.34 }),
      flash: seen(open - 0.03, open + 0.4, { soft: 0.32 }),
    },
  };
  return { limbs, ...moves };
}

/** The movement of a thing that springs open: it crouches, jumps up and settles. `before` has the keys of its movement until then. */
export const springs = (open: number, before: { x?: Key[]; y?: Key[] } = {}) => ({
  y: ease(open - 0.04, 0, open + 0.12, 42, open + 0.28, 0),
  scaleX: [
    ...(before.x ?? []),
    ...ease(open - 0.26, 1, open - 0.06, 1.19, open + 0.1, 0.87, open + 0.28, 1.1, open + 0.42, 0.97, open + 0.54, 1),
  ],
  scaleY: [
    ...(before.y ?? []),
    ...ease(open - 0.26, 1, open - 0.06, 0.75, open + 0.1, 1.18, open + 0.28, 0.9, open + 0.42, 1.04, open + 0.54, 1),
  ],
});
