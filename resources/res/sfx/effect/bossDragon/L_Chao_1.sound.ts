import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../../tools/sound/effects';

/** The dragon god's roar pushes up a wave. */
export default {
  volume: 0.63,
  layers: [rush(2.4, [250, 1200, 2200, 500], { reverb: 0.2 })],
} satisfies SoundRecipe;
