import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { boom } from '../../../../tools/sound/effects';

/** A blast that clears the screen. */
export default {
  volume: 1.16,
  layers: boom(1.6),
} satisfies SoundRecipe;
