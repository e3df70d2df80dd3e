import { bass } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';

/**
 * Each of the four seas, the bosses and the contest have a file with their band and its rhythm, which is spread into a section. Shots and
 * hits sound between 300 and 2500 hertz, and coins above that. So melodies are light and short, and percussion is soft, to leave them room.
 */

/** Repeats a rhythm for eight bars. The last bar is different, and leads back to the beginning. */
export function eight(beat: string, last: string): string {
  const bars = beat.split('|');
  return [...Array.from({ length: 7 }, (_, bar) => bars[bar % bars.length]), last].join('|');
}

/** A bass with overtones that phones can play. */
export const deepBass: Voice = { ...bass, drive: 1.6, lowpass: [1500, 500], decay: 0.45, sustain: 0.45, volume: 0.18 };
