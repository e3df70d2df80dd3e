import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { coins } from '../../../../../tools/sound/effects';

/** The usual gold of the pack. */
export default {
  volume: 0.44,
  layers: coins(0.7),
} satisfies SoundRecipe;
