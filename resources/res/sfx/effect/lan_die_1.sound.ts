import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { whale } from '../../../../tools/sound/creatures';

/** The last song of the giant whale, when it is beaten. */
export default {
  volume: 0.79,
  room: 3.2,
  layers: whale('D4', [0, 5, -2, -7, -14], 2.8),
} satisfies SoundRecipe;
