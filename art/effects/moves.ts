import type { Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { thousandth } from '../rounding';
import { sharp } from '../skeletons/motion';

/** The same movement, later. */
export const after = (delay: number, keys: Key[]): Key[] => keys.map(([time, ...rest]) => [thousandth(time + delay), ...rest]);

/** Keys that show a thing from one time to another. It appears at once and fades out at the end. */
export const seen = (from: number, to: number, { full = 1, soft = 0.12 } = {}): SlotTracks => ({
  alpha: sharp(0, 0, from, 0, from + 0.01, full, to - soft, full, to, 0),
});

/** Keys that show pictures in turn, for things that flicker. */
export const flicker = (duration: number, names: readonly string[], step = 0.07, first = 0): [number, string][] =>
  Array.from({ length: Math.round(duration / step) }, (_, i) => [thousandth(i * step), names[(i + first) % names.length] ?? '']);

/**
 * Keys for one of many things that appear and disappear for ever. Within a movement that repeats, the thing starts again at the time
 * `start`. `value` gets its age, from 0 to 1.
 */
export function renewed(duration: number, start: number, value: (age: number) => number, steps = 8): Key[] {
  const begin = start % duration;
  const keys = Array.from({ length: steps + 1 }, (_, i): Key => {
    const time = begin + (duration * i) / steps - (i === steps ? 0.001 : 0);
    return [thousandth(time >= duration ? time - duration : time), thousandth(value(i / steps))];
  }).sort((a, b) => a[0] - b[0]);
  if (begin === 0) return keys;
  const seam = thousandth(value((duration - begin) / duration));
  return [[0, seam], ...keys.filter(([time]) => time > 0 && time < duration), [duration, seam]];
}
