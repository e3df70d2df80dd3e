import type { BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { dice, type Point } from '../draw';
import { hundredth } from '../rounding';
import type { Limb } from './figure';

interface Shower {
  /** The pictures of the things, used in turn. */
  things: readonly string[];
  count: number;
  /** The place from which they come. */
  from: Point;
  /** The width of that place. */
  wide?: number;
  /** When the first and the last one start, in seconds. */
  start?: number;
  end: number;
  /** How many seconds each flies. */
  flight: number;
  /** How far they fly at most, upwards and to the side. */
  up: number;
  aside: number;
  /** How far below their start they end. */
  down: number;
  depth?: number;
  seed?: number;
}

const steps = 8;

/** Many small things that fly up and fall again. Returns their limbs, and the movements that throw them once. */
export function shower(name: string, { things, count, from, wide = 0, start = 0, end, flight, up, aside, down, depth, seed = 1 }: Shower) {
  const roll = dice(seed);
  const limbs: Record<string, Limb> = {};
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  for (let i = 0; i < count; i++) {
    const thing = `${name}${i}`;
    const at: Point = [from[0] + (roll() - 0.5) * wide, from[1]];
    limbs[thing] = { on: 'root', at, depth, alpha: 0, picture: things[i], like: `${name}${i % things.length}` };
    const begin = start + ((end - start) * i) / Math.max(1, count - 1);
    const side = (roll() * 2 - 1) * aside;
    const high = up * (0.55 + 0.45 * roll());
    const turns = 360 * (roll() * 2 - 1);
    // The height follows a parabola that ends `down` below its start.
    const path = (part: number) => {
      const top = high / (high + Math.sqrt(high * (high + down)));
      return high * (1 - ((part - top) / top) ** 2);
    };
    const keys = (value: (part: number) => number) =>
      Array.from({ length: steps + 1 }, (_, k): Key => [hundredth(begin + (flight * k) / steps), hundredth(value(k / steps))]);
    bones[thing] = { x: keys((part) => side * part), y: keys(path), angle: keys((part) => turns * part) };
    slots[thing] = {
      alpha: [
        [0, 0],
        [hundredth(begin), 0],
        [hundredth(begin + 0.04), 1],
        [hundredth(begin + flight * 0.85), 1],
        [hundredth(begin + flight), 0],
      ],
    };
  }
  return { limbs, bones, slots };
}
