import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { whale } from '../../../../tools/sound/creatures';

/** The giant whale leaves, and sings from far away. */
export default {
  volume: 0.66,
  room: 3.6,
  layers: whale('A3', [0, 7, 2], 2.2).map((layer) => ({ ...layer, lowpass: 400, reverb: 1 })),
} satisfies SoundRecipe;
