import type { SpriteFrame } from '../draw/SpriteFrame';

/** Returns the frames whose names are the prefix and a number between `from` and `to`, in order. Missing numbers are skipped. */
export function gatherFrames(frames: Iterable<SpriteFrame>, prefix: string, from: number, to: number): SpriteFrame[] {
  const found = new Map<number, SpriteFrame>();
  for (const frame of frames) {
    const digits = frame.name.startsWith(prefix) ? frame.name.slice(prefix.length) : '';
    if (!/^\d+$/.test(digits)) continue;
    const number = Number(digits);
    if (number >= from && number <= to && !found.has(number)) found.set(number, frame);
  }
  return [...found].sort((a, b) => a[0] - b[0]).map(([, frame]) => frame);
}
