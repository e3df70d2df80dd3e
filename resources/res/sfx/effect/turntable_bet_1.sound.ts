import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** Many chips are bet. */
export default {
  volume: 0.45,
  layers: [
    { ...marimba, notes: 'D6 A5 D6 B5 F#6 A5', step: 0.04, decay: 0.09 },
    { wave: 'noise', bandpass: [2500, 4000], attack: 0.05, decay: 0.22, volume: 0.3 },
  ],
} satisfies SoundRecipe;
