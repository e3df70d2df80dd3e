import type { Key } from './SkeletonSource';

const linear = 0;
const smooth = 1;
const step = 2;

/** A value that runs through keys. Before the first and after the last one it rests. */
export class Curve {
  private readonly times: Float64Array;
  private readonly values: Float64Array;
  private readonly ways: Uint8Array;

  constructor(keys: readonly Key[]) {
    const sorted = [...keys].sort((a, b) => a[0] - b[0]);
    this.times = Float64Array.from(sorted, (key) => key[0]);
    this.values = Float64Array.from(sorted, (key) => key[1]);
    this.ways = Uint8Array.from(sorted, (key) => (key[2] === 'smooth' ? smooth : key[2] === 'step' ? step : linear));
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
