import type { Key } from './SkeletonSource';

const linear = 0;
const smooth = 1;
const step = 2;

/** A value that changes over time, given by keys. Before the first key and after the last one it stays the same. */
export class Curve {
  // Skeletons have hundreds of curves, and plain arrays are created much faster than typed ones.
  private readonly times: number[] = [];
  private readonly values: number[] = [];
  private readonly ways: number[] = [];

  constructor(keys: readonly Key[]) {
    const inOrder = keys.every((key, i) => i === 0 || key[0] >= (keys[i - 1] as Key)[0]);
    for (const [time, value, way] of inOrder ? keys : [...keys].sort((a, b) => a[0] - b[0])) {
      this.times.push(time);
      this.values.push(value);
      this.ways.push(way === 'smooth' ? smooth : way === 'step' ? step : linear);
    }
  }

  at(time: number): number {
    const { times, values } = this;
    const last = times.length - 1;
    if (last < 0) return 0;
    if (time >= (times[last] as number)) return values[last] as number;
    if (time <= (times[0] as number)) return values[0] as number;
    let i = 0;
    while ((times[i + 1] as number) <= time) i++;
    const from = values[i] as number;
    const way = this.ways[i];
    if (way === step) return from;
    const start = times[i] as number;
    const part = (time - start) / ((times[i + 1] as number) - start);
    const eased = way === smooth ? part * part * (3 - 2 * part) : part;
    return from + ((values[i + 1] as number) - from) * eased;
  }
}
