import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, thud } from '../../../../../tools/sound/effects';

/** The year beast stamps its foot. */
export default {
  volume: 1.01,
  layers: [...thud({ note: 'A1' }), ...after(0.05, boom(0.9))],
} satisfies SoundRecipe;
