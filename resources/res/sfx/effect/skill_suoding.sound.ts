import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The item "Lock": two short tones, and a lock that closes. */
export default {
  volume: 0.61,
  layers: [
    {
      wave: 'triangle',
      notes: 'A5 . A5 . D6 _ _',
      step: 0.05,
      vibrato: { hertz: 30, semitones: 0.15 },
      sustain: 0.7,
      release: 0.06,
      volume: 0.8,
    },
    { wave: 'noise', bandpass: [1900, 1100], at: 0.2, decay: 0.035, volume: 0.7 },
    { ...marimba, notes: 'D4', at: 0.2, decay: 0.12, volume: 0.7 },
  ],
} satisfies SoundRecipe;
