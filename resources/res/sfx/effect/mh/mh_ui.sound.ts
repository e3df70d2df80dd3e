import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player chooses one of the surprise boxes. */
export default {
  volume: 0.55,
  layers: [{ ...marimba, notes: 'D5 . F#5 . E5 A5 . . B5', step: 0.09, reverb: 0.25 }],
} satisfies SoundRecipe;
