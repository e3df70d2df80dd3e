import { bass, marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player has chosen a wrong surprise box, or turned over a joker. */
export default {
  volume: 0.71,
  layers: [
    { ...marimba, notes: 'A4 . F#4 . E4 . D4', step: 0.1, reverb: 0.25 },
    { ...bass, notes: 'D3', at: 0.6, decay: 0.5, volume: 0.6 },
  ],
} satisfies SoundRecipe;
