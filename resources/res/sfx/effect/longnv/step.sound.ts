import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';

/** The next lamp is lit on the dragon girl's wheel, or the player moves one step on the treasure path. */
export default {
  volume: 0.48,
  layers: [{ ...zheng, notes: 'D6', decay: 0.25 }],
} satisfies SoundRecipe;
