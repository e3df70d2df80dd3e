import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';

/** The plesiosaur growls loudly. */
export default {
  volume: 0.87,
  layers: roar('A2', 1.1, [400, 1300, 700]),
} satisfies SoundRecipe;
