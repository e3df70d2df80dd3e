import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { rush } from '../../../../../tools/sound/effects';

/** The black tortoise escapes. */
export default {
  volume: 1.23,
  room: 2.6,
  layers: [...roar('A1', 1.5, [600, 300, 200]), rush(2, [1200, 400, 200], { at: 0.4, volume: 0.7 })],
} satisfies SoundRecipe;
