import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { faint, rush } from '../../../../../tools/sound/effects';

/** The dragon god snorts fire. */
export default {
  volume: 0.74,
  layers: [rush(0.9, [300, 1500, 500]), ...faint(0.7, roar('D2', 0.9, [300, 700, 300]))],
} satisfies SoundRecipe;
