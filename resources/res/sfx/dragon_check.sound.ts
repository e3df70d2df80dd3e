import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../tools/sound/band';

/** A bet on the dragon is placed. */
export default {
  volume: 0.57,
  layers: [
    { ...gong, note: 'D4', decay: 0.8 },
    { ...zheng, notes: 'D5 A5', step: 0.06, volume: 0.7, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
