import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { spin } from '../../../../tools/sound/effects';

/** One ring turns for four seconds. */
export default {
  volume: 0.83,
  layers: spin(4),
} satisfies SoundRecipe;
