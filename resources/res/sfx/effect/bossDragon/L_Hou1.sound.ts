import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';

/** The dragon god roars with pain. */
export default {
  volume: 1.5,
  room: 2.2,
  layers: roar('A2', 1.3, [600, 1700, 900, 400]),
} satisfies SoundRecipe;
