import type { BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { dice, type Point } from '../draw';
import { thousandth } from '../rounding';
import type { Limb } from '../skeletons/figure';
import { coinPicture } from './coin';

interface Toss {
  count: number;
  /** When the first and the last coin start, in seconds. */
  start?: number;
  end?: number;
  flight: number;
  /** How far the fastest coins fly up and to the side, and how far below the start they sink. */
  up: number;
  aside: number;
  down: number;
  from?: Point;
  size?: number;
  depth?: number;
  seed?: number;
}

const steps = 9;

/**
 * Coins that burst out of one point, spin and sink. Returns the limbs, and the movements that toss them once. Their pictures are
 * `coinPictures`.
 */
export function toss(
  name: string,
  { count, start = 0, end = start, flight, up, aside, down, from = [0, 0], size = 1, depth = 3, seed = 1 }: Toss,
) {
  const roll = dice(seed);
  const limbs: Record<string, Limb> = {};
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  for (let i = 0; i < count; i++) {
    const coin = `${name}${i}`;
    // These steps spread any number of coins evenly, both around the point and away from it.
    const turn = (((i * 0.7549 + 0.5) % 1) * 2 - 1) * 2 + (roll() - 0.5) * 0.2;
    const force = 0.35 + 0.65 * Math.sqrt((i * 0.5698 + 0.9) % 1);
    const [side, high] = [Math.sin(turn) * aside * force, Math.cos(turn) * up * force];
    const begin = start + ((end - start) * i) / Math.max(1, count - 1);
    const grown = size * (0.8 + 0.4 * roll());
    limbs[coin] = { on: 'root', at: from, like: 'coin0', depth: depth + (grown > size ? 0.1 : 0), alpha: 0, scale: thousandth(grown) };
    // The coins burst out, are slowed down by the water and then sink.
    const burst = (part: number) => 1 - (1 - part) ** 4;
    const keys = (value: (part: number) => number) =>
      Array.from({ length: steps + 1 }, (_, k): Key => [thousandth(begin + (flight * k) / steps), thousandth(value(k / steps))]);
    const scales: Key[] = [
      [thousandth(begin), 0.3],
      [thousandth(begin + 0.09), 1.25],
      [thousandth(begin + 0.2), 1],
      [thousandth(begin + flight * 0.8), 1],
      [thousandth(begin + flight), 0.55],
    ];
    bones[coin] = {
      x: keys((part) => side * burst(part)),
      y: keys((part) => high * burst(part) - (up * 0.6 + down) * part ** 2),
      angle: keys((part) => side * -0.3 * part),
      scaleX: scales,
      scaleY: scales,
    };
    const first = Math.floor(roll() * 8);
    slots[coin] = {
      alpha: [
        [0, 0],
        [thousandth(begin), 0],
        [thousandth(begin + 0.02), 1],
        [thousandth(begin + flight * 0.78), 1],
        [thousandth(begin + flight), 0],
      ],
      picture: Array.from({ length: Math.floor(flight / 0.045) }, (_, k) => [thousandth(begin + k * 0.045), coinPicture(first + k)]),
    };
  }
  return { limbs, bones, slots };
}
