import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { pig } from '../../../../tools/sound/creatures';
import { after, boom } from '../../../../tools/sound/effects';

/** The pig marshal breaks out of the ground. */
export default {
  volume: 0.98,
  layers: [...boom(1), ...after(0.15, pig('A2 . D3 _ _').layers)],
} satisfies SoundRecipe;
