import type { BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { dice, type Point } from '../draw';
import { thousandth } from '../rounding';
import type { Limb } from '../skeletons/figure';
import { both } from '../skeletons/motion';
import { renewed } from './moves';

interface Common {
  /** The finished pictures that fly, used in turn. Without them, the pictures of the scatter named `like` are used. */
  things?: readonly string[];
  like?: string;
  count: number;
  from?: Point;
  size?: number;
  depth?: number;
  glow?: boolean;
  on?: string;
  seed?: number;
}

interface Scatter extends Common {
  /** When the first and the last one start, in seconds. */
  start?: number;
  end?: number;
  flight: number;
  /** How far the fastest fly. */
  reach: number;
  /** The range of directions, in degrees clockwise from the top. */
  within?: readonly [number, number];
  /** How far they have sunk at the end. Bubbles and embers rise instead, with a negative number. */
  sink?: number;
  /** If true, the things point in the direction in which they fly, instead of tumbling. */
  aimed?: boolean;
}

const steps = 7;
const limbOf = (name: string, i: number, { things, like, from = [0, 0], depth = 3, glow, on = 'root' }: Common): Limb => ({
  on,
  at: from,
  picture: things?.[i],
  like: things ? `${name}${i % things.length}` : like,
  depth,
  glow,
  alpha: 0,
});

/** Splinters, embers or petals that burst out of a point once. Returns their limbs and movements. */
export function scatter(name: string, options: Scatter) {
  const { count, start = 0, end = start, flight, reach, within = [0, 360], sink = 0, size = 1, aimed, seed = 1 } = options;
  const roll = dice(seed);
  const limbs: Record<string, Limb> = {};
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  for (let i = 0; i < count; i++) {
    const thing = `${name}${i}`;
    // The things are spread evenly around the point, alternately near and far.
    const angle = within[0] + ((within[1] - within[0]) * (((i * 0.618) % 1) + (roll() - 0.5) * 0.1 + 0.02)) / 1.04;
    const far = reach * (0.42 + 0.58 * Math.sqrt((i * 0.5698 + 0.9) % 1));
    const [dx, dy] = [Math.sin((angle * Math.PI) / 180) * far, Math.cos((angle * Math.PI) / 180) * far];
    const begin = start + ((end - start) * i) / Math.max(1, count - 1);
    const life = flight * (0.75 + 0.25 * roll());
    const grown = size * (0.7 + 0.6 * roll());
    const spin = (roll() * 2 - 1) * 400;
    limbs[thing] = { ...limbOf(name, i, options), scale: thousandth(grown), angle: aimed ? -angle : 0 };
    const keys = (value: (part: number) => number) =>
      Array.from({ length: steps + 1 }, (_, k): Key => [thousandth(begin + (life * k) / steps), thousandth(value(k / steps))]);
    const out = (part: number) => 1 - (1 - part) ** 3;
    bones[thing] = {
      x: keys((part) => dx * out(part)),
      y: keys((part) => dy * out(part) - sink * part ** 2),
      ...(aimed ? {} : { angle: keys((part) => spin * part) }),
      ...both(keys((part) => (part === 0 ? 0.4 : part < 0.2 ? 1.15 : 1.1 - 0.75 * part))),
    };
    const shown = [0, 0, begin, 0, begin + 0.015, 1, begin + life * 0.72, 1, begin + life, 0];
    slots[thing] = { alpha: shown.flatMap((time, k): Key[] => (k % 2 ? [] : [[thousandth(time), shown[k + 1] ?? 0]])) };
  }
  return { limbs, bones, slots };
}

interface Rising extends Common {
  duration: number;
  /** The width of the place from which the things rise, and the height that they reach. */
  wide: number;
  high: number;
  /** How far they swing to the side. */
  sway?: number;
}

/** Sparks, bubbles or petals that rise for ever. With a negative `high` they fall. */
export function rising(name: string, options: Rising) {
  const { count, duration, wide, high, sway = 8, size = 1, seed = 1, from = [0, 0] } = options;
  const roll = dice(seed);
  const limbs: Record<string, Limb> = {};
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  for (let i = 0; i < count; i++) {
    const thing = `${name}${i}`;
    const place = (((i * 0.618 + 0.3) % 1) - 0.5) * wide;
    const start = duration * ((i * 0.382 + 0.11 * roll()) % 1);
    const top = high * (0.65 + 0.35 * roll());
    const lag = roll() * 6;
    const spin = (roll() - 0.5) * 240;
    limbs[thing] = { ...limbOf(name, i, options), at: [from[0] + place, from[1]], scale: thousandth(size * (0.7 + 0.6 * roll())) };
    bones[thing] = {
      x: renewed(duration, start, (age) => Math.sin(age * 7 + lag) * sway),
      y: renewed(duration, start, (age) => top * age),
      angle: renewed(duration, start, (age) => spin * age, 2),
      ...both(renewed(duration, start, (age) => Math.min(1, age * 6 + 0.2) * (1.1 - 0.6 * age))),
    };
    slots[thing] = { alpha: renewed(duration, start, (age) => Math.min(1, age * 8, (1 - age) * 3)) };
  }
  return { limbs, bones, slots };
}
