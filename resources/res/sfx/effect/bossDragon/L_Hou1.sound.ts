import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';

/** The thunder dragon or the dragon god is hit, and roars. */
export default {
  volume: 1.5,
  room: 2.2,
  layers: roar('A2', 1.3, [600, 1700, 900, 400]),
} satisfies SoundRecipe;
