import type { BoneTracks, Key } from '#engine/animation/SkeletonSource';
import { thousandth } from '../rounding';

/** A moment of a long limb: the time, the angle at its root, and how far each section bends at the root, halfway and at the tip. */
export type Bend = readonly [time: number, turn: number, root: number, middle: number, tip: number];

/**
 * Moves a chain of sections from one bend to the next. Each section follows `lag` seconds after the one before, so that the tip moves last.
 */
export function whip(name: string, sections: number, bends: readonly Bend[], lag = 0.018): Record<string, BoneTracks> {
  const end = bends.at(-1)?.[0] ?? 0;
  const track = (i: number): Key[] =>
    bends.map(([time, turn, root, middle, tip], k) => {
      const part = (i - 1) / (sections - 2);
      const bend = part < 0.5 ? root + (middle - root) * part * 2 : middle + (tip - middle) * (part * 2 - 1);
      const late = k === 0 ? 0 : Math.min(end, time + lag * i);
      return [thousandth(late), Math.round((i === 0 ? turn : bend) * 10) / 10, 'smooth'];
    });
  return Object.fromEntries(Array.from({ length: sections }, (_, i) => [`${name}${i}`, { angle: track(i) }]));
}
