import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../tools/sound/creatures';

/** The plesiosaur growls quietly. */
export default {
  volume: 0.83,
  layers: roar('D2', 0.9, [250, 600, 300]),
} satisfies SoundRecipe;
