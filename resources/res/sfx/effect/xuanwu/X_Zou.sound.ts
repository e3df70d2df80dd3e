import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, thud } from '../../../../../tools/sound/effects';

/** The black tortoise takes two heavy steps. */
export default {
  volume: 1.03,
  layers: [...thud({ note: 'A1' }), ...after(0.55, thud({ note: 'B1', volume: 0.8 }))],
} satisfies SoundRecipe;
