import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';

/** A lamp at the dragon daughter's wheel lights up. */
export default {
  volume: 0.48,
  layers: [{ ...zheng, notes: 'D6', decay: 0.25 }],
} satisfies SoundRecipe;
