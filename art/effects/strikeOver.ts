/*
 * Builds a complete skeleton with one animation for each entry of `strikes`. The rings and the
 * flash are shared, while two sets of flying things, `few` and `many`, are made once and put into
 * the same figure. Each animation then takes the tracks of just one set, chosen by its strength.
 */
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { picture } from '../draw';
import { figure } from '../skeletons/figure';
import { both, ease, sharp } from '../skeletons/motion';
import { flare, halo } from './light';
import { scatter } from './scatter';

interface Look {
  colour: string;
  /** The things that fly around. */
  things: readonly string[];
}

/**
 * The largest `end` plus `flight` below is 0.3 + 0.95 = 1.25, which fits in this; a longer flight
 * needs a longer duration.
 */
const duration = 1.3;

/** Strikes over the whole sea: a ring of light spreads, and things fly with it. `strikes` has the strength of each animation. */
export function strikeOver({ colour, things }: Look, strikes: Readonly<Record<string, 'usual' | 'great'>>): SkeletonSource {
  const flying = (name: string, count: number, reach: number, seed: number) =>
    scatter(name, { things, count, start: 0.08, end: 0.3, flight: 0.95, reach, sink: 60, size: 1.15, depth: 3, seed });
  // The two names keep the limbs of both sets apart when they are spread into one figure.
  const [few, many] = [flying('few', 16, 420, 3), flying('many', 30, 640, 7)];
  const skeleton = figure({
    root: { at: [0, 0] },
    ring: { on: 'root', at: [0, 0], picture: picture(420, 420, halo(200, colour, 0.14)), glow: true, alpha: 0 },
    second: { on: 'root', at: [0, 0], like: 'ring', glow: true, alpha: 0 },
    flash: { on: 'root', at: [0, 0], picture: picture(380, 380, flare(184, colour, 4, 12)), glow: true, alpha: 0, depth: 1 },
    ...few.limbs,
    ...many.limbs,
  });
  // `size` enlarges the rings and the flash but leaves their timing alone: at 1.5 the first ring
  // grows to 3.4 * 1.5 = 5.1, still at 0.7.
  const plays = (size: number, { bones, slots }: typeof few): AnimationSource => ({
    duration,
    bones: {
      ring: both(ease(0, 0.2, 0.7, 3.4 * size)),
      second: both(ease(0.18, 0.2, 0.95, 2.8 * size)),
      flash: { ...both(ease(0, 0.3, 0.14, 1.8 * size, 0.6, 1.2 * size)), angle: sharp(0, 0, duration, 60) },
      ...bones,
    },
    slots: {
      ring: { alpha: ease(0, 1, 0.35, 0.9, 0.7, 0) },
      second: { alpha: sharp(0, 0, 0.18, 0, 0.22, 0.8, 0.95, 0) },
      flash: { alpha: ease(0, 0, 0.08, 0.6, 0.3, 0.45, 0.7, 0) },
      ...slots,
    },
  });
  const animations = Object.entries(strikes).map(([name, size]) => [name, size === 'usual' ? plays(1, few) : plays(1.5, many)]);
  return { ...skeleton, animations: Object.fromEntries(animations) };
}
