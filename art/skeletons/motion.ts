import type { AnimationSource, BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { thousandth } from '../rounding';

/** The number of keys for each beat. Between them the value changes evenly, which nobody notices. */
const fine = 12;

interface Wave {
  /** How often the value swings within the duration. */
  beats?: number;
  /** How much later than others it swings, in beats. */
  lag?: number;
  /** The value in the middle of the swing. */
  middle?: number;
}

/** A swing to and fro, `size` to each side. If `beats` is a whole number, it ends as it began. */
export function wave(duration: number, size: number, { beats = 1, lag = 0, middle = 0 }: Wave = {}): Key[] {
  const count = Math.ceil(fine * beats);
  return Array.from({ length: count + 1 }, (_, i) => {
    const value = middle + size * Math.sin(2 * Math.PI * ((i / count) * beats - lag));
    return [thousandth((duration * i) / count), thousandth(value)];
  });
}

/** Keys for smooth movements. The numbers are alternately times and values. */
export function ease(...numbers: number[]): Key[] {
  return pairs(numbers).map(([time, value]) => [time, value, 'smooth']);
}

/** The same keys for width and height. */
export const both = (keys: Key[]) => ({ scaleX: keys, scaleY: keys });

/** Keys for smooth changes of the size. The numbers are alternately times and sizes. */
export const sized = (...numbers: number[]) => both(ease(...numbers));

/** Keys for sudden movements, between which the value changes evenly. The numbers are alternately times and values. */
export const sharp = (...numbers: number[]): Key[] => pairs(numbers);

/**
 * Keys that show pictures one after the other, alternately a time and a picture's name. With null, no picture is shown. A picture stays
 * until the next key.
 */
export function show(...steps: (number | string | null)[]): [number, string | null][] {
  const keys = steps.flatMap((time, i): [number, string | null][] =>
    i % 2 ? [] : [[thousandth(time as number), steps[i + 1] as string | null]],
  );
  return keys.filter(([, name], i) => i === 0 || name !== keys[i - 1]?.[1]);
}

/** The same movement, which gets weaker and is at rest at the end. */
export function calmed({ duration, bones = {} }: AnimationSource): AnimationSource {
  const calm = (track: string, keys: Key[]): Key[] => {
    const rest = track.startsWith('scale') ? 1 : 0;
    return keys.map(
      ([time, value, way]) => [time, thousandth(rest + (value - rest) * (1 - time / duration)), ...(way ? [way] : [])] as Key,
    );
  };
  const tracks = Object.entries(bones).map(([bone, own]) => [
    bone,
    Object.fromEntries(Object.entries(own as Record<string, Key[]>).map(([track, keys]) => [track, calm(track, keys)])),
  ]);
  return { duration, bones: Object.fromEntries(tracks) };
}

/** Two movements at the same time. If both move the same thing in the same way, the second one is used. */
export function together(one: AnimationSource, two: Partial<AnimationSource>): AnimationSource {
  return {
    duration: two.duration ?? one.duration,
    bones: joined<BoneTracks>(one.bones, two.bones),
    slots: joined<SlotTracks>(one.slots, two.slots),
    events: [...(one.events ?? []), ...(two.events ?? [])],
  };
}

function joined<Tracks>(one: Record<string, Tracks> = {}, two: Record<string, Tracks> = {}): Record<string, Tracks> {
  const all = { ...one };
  for (const [name, tracks] of Object.entries(two)) all[name] = { ...all[name], ...tracks };
  return all;
}

const pairs = (numbers: number[]) =>
  numbers.flatMap((time, i): [number, number][] => (i % 2 ? [] : [[thousandth(time), numbers[i + 1] ?? 0]]));
