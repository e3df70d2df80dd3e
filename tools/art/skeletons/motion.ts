import type { AnimationSource, BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';

/** Keys of one beat; between them the value runs straight, which nobody sees. */
const fine = 12;

interface Wave {
  /** How often it swings within the duration. */
  beats?: number;
  /** How much later than others it swings, in beats. */
  lag?: number;
  /** The value in the middle of the swing. */
  middle?: number;
}

/** An even swing to and fro, `size` to each side. With whole beats it ends as it began. */
export function wave(duration: number, size: number, { beats = 1, lag = 0, middle = 0 }: Wave = {}): Key[] {
  const count = Math.ceil(fine * beats);
  return Array.from({ length: count + 1 }, (_, i) => {
    const value = middle + size * Math.sin(2 * Math.PI * ((i / count) * beats - lag));
    return [round((duration * i) / count), round(value)];
  });
}

/** Keys that ease in and out: time and value in turn. */
export function ease(...numbers: number[]): Key[] {
  return pairs(numbers).map(([time, value]) => [time, value, 'smooth']);
}

/** Keys that run straight, as for a sudden move. */
export const sharp = (...numbers: number[]): Key[] => pairs(numbers);

/** Two movements at once. Where both move the same thing in the same way, the second one counts. */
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

const pairs = (numbers: number[]) => numbers.flatMap((time, i): [number, number][] => (i % 2 ? [] : [[round(time), numbers[i + 1] ?? 0]]));

const round = (value: number) => Math.round(value * 1000) / 1000;
