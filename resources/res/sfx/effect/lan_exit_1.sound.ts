import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { whale } from '../../../../tools/sound/creatures';

/** The giant whale leaves with a song. */
export default {
  volume: 0.54,
  room: 3.2,
  layers: whale('A3', [0, 4, 0, -5], 2),
} satisfies SoundRecipe;
