import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { thud } from '../../../../tools/sound/effects';

/** A hard blow. */
export default {
  volume: 1.23,
  layers: [...thud(), { wave: 'noise', bandpass: [3000, 1200], decay: 0.1 }],
} satisfies SoundRecipe;
