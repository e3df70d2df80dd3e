import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { whale } from '../../../../tools/sound/creatures';

/** The giant whale sings a melody that sounds like a question. */
export default {
  volume: 0.6,
  room: 3,
  layers: whale('A3', [0, 2, 7], 1.6),
} satisfies SoundRecipe;
