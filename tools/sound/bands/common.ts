import { bass } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';

/**
 * The bands of the four seas, of bosses and of the contest have a file each, with their beats, to be spread into a
 * section. Shots and hits sound between 300 and 2500 hertz and coins above that, so tunes are light and short, and
 * rattles soft.
 */

/** A beat for eight bars, of which the last has its own: there a drummer tells that the tune comes round again. */
export function eight(beat: string, last: string): string {
  const bars = beat.split('|');
  return [...Array.from({ length: 7 }, (_, bar) => bars[bar % bars.length]), last].join('|');
}

/** A bass whose overtones can be heard on a phone. */
export const deepBass: Voice = { ...bass, drive: 1.6, lowpass: [1500, 500], decay: 0.45, sustain: 0.45, volume: 0.18 };
