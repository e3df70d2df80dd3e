import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { boom } from '../../../../tools/sound/effects';

/** An explosion that fills the screen. */
export default {
  volume: 1.16,
  layers: boom(1.6),
} satisfies SoundRecipe;
