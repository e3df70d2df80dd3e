import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** A ring of the roulette table starts to turn. Its ticks are a sound of their own. */
export default {
  volume: 0.4,
  layers: [rush(1.6, [250, 1500, 300]), { wave: 'triangle', note: 'D4', bend: [0, 12, 7], attack: 0.1, decay: 0.7, volume: 0.5 }],
} satisfies SoundRecipe;
