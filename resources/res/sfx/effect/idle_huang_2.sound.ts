import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';

/** The golden giant growls while it swims. */
export default {
  volume: 0.87,
  layers: roar('A2', 1.1, [400, 1300, 700]),
} satisfies SoundRecipe;
