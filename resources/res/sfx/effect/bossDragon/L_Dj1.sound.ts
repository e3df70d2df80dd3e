import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { faint, rush } from '../../../../../tools/sound/effects';

/** The thunder dragon breathes after a hit. */
export default {
  volume: 0.73,
  layers: [rush(1.6, [250, 600, 250]), ...faint(0.5, roar('A1', 1.3, [200, 350, 200]))],
} satisfies SoundRecipe;
