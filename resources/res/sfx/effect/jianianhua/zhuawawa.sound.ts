import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../../tools/sound/effects';

/** The claw machine: a motor moves the claw down and up, and the doll falls after three and a half seconds. */
export default {
  volume: 0.56,
  layers: [
    {
      wave: 'square',
      notes: 'D4 _ _ _ _ _ _ _ . E4 _ _ _ _ _ _ _',
      step: 0.16,
      lowpass: 900,
      sustain: 0.8,
      vibrato: { hertz: 14, semitones: 0.4 },
      volume: 0.35,
    },
    { ...marimba, notes: 'A4 F#4', step: 0.08, at: 1.3, decay: 0.1 },
    { ...marimba, notes: 'D5 B5 D6 F#6', step: 0.08, at: 3.2, reverb: 0.25 },
    ...after(3.45, [sparkle()]),
  ],
} satisfies SoundRecipe;
