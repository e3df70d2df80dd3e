import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** One chip is bet. */
export default {
  volume: 0.7,
  layers: [
    { ...marimba, notes: 'D6 A5', step: 0.035, decay: 0.09 },
    { wave: 'noise', highpass: 3000, decay: 0.03, volume: 0.3 },
  ],
} satisfies SoundRecipe;
