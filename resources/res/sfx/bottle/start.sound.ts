import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { spin } from '../../../../tools/sound/effects';

/** The wheel turns for two seconds. */
export default {
  volume: 0.59,
  layers: spin(2),
} satisfies SoundRecipe;
