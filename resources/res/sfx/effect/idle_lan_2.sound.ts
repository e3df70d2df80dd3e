import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { whale } from '../../../../tools/sound/creatures';

/** The giant whale sings a melody that sounds like an answer. */
export default {
  volume: 0.48,
  room: 3,
  layers: whale('D4', [0, -3, 4, -5], 1.8),
} satisfies SoundRecipe;
