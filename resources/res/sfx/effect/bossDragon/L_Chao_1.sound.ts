import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../../tools/sound/effects';

/** A wave that the dragon god's roar has caused. */
export default {
  volume: 0.63,
  layers: [rush(2.4, [250, 1200, 2200, 500], { reverb: 0.2 })],
} satisfies SoundRecipe;
