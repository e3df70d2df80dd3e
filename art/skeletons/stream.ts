import type { AnimationSource, BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import type { Point } from '../draw';
import { hundredth } from '../rounding';
import { cut } from './cut';

interface Stream {
  /** The drawings of the things, centred on (0,0) and used in turn. */
  things: readonly string[];
  /** How many things are on their way at the same time. */
  count: number;
  from: Point;
  /** How far the things go on the whole figure, and how far they swing to the sides. */
  way: Point;
  swing?: number;
  /** Their sizes at the start and at the end. */
  grow?: readonly [from: number, to: number];
  /** How far they turn on their way, in degrees. */
  turn?: number;
  behind?: boolean;
  /** How often each thing starts within the duration. */
  rounds?: number;
  /** Their highest opacity, from 0 to 1. */
  alpha?: number;
}

/** The number of keys for each second. */
const fine = 8;

/**
 * Small things such as notes, bubbles or sparks that leave a place again and again. Returns their parts, and the movement that sends them.
 */
export function stream(
  name: string,
  { things, count, from, way, swing = 0, grow = [0.4, 1], turn = 0, rounds = 2, alpha = 1, ...look }: Stream,
) {
  const parts = Object.fromEntries(
    Array.from({ length: count }, (_, i) => {
      const thing = things[i];
      return [
        `${name}${i}`,
        { ...look, joint: from, alpha: 0, ...(thing ? { picture: cut(thing) } : { like: `${name}${i % things.length}` }) },
      ];
    }),
  );
  const length = Math.hypot(...way) || 1;
  const run = (duration: number): AnimationSource => {
    const bones: Record<string, BoneTracks> = {};
    const slots: Record<string, SlotTracks> = {};
    for (let i = 0; i < count; i++) {
      const keys = (value: (part: number) => number) =>
        Array.from({ length: Math.ceil(duration * fine) + 1 }, (_, k, part = k / Math.ceil(duration * fine)): Key => {
          return [hundredth(duration * part), hundredth(value((part * rounds + i / count) % 1))];
        });
      const aside = (part: number) => swing * Math.sin(part * 6 + i * 2.4) * part;
      const size = keys((part) => grow[0] + (grow[1] - grow[0]) * part);
      bones[`${name}${i}`] = {
        x: keys((part) => way[0] * part - (way[1] / length) * aside(part)),
        y: keys((part) => -way[1] * part - (way[0] / length) * aside(part)),
        scaleX: size,
        scaleY: size,
        ...(turn ? { angle: keys((part) => turn * (part - 0.5)) } : {}),
      };
      // The things are invisible at both ends of their way, where they jump back.
      slots[`${name}${i}`] = { alpha: keys((part) => alpha * Math.min(1, Math.max(0, Math.min(part * 6 - 0.5, 2.4 - part * 2.6)))) };
    }
    return { duration, bones, slots };
  };
  return { parts, run };
}
