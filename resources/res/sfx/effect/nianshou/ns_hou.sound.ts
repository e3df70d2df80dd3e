import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';

/** The year beast roars. */
export default {
  volume: 1.32,
  room: 2,
  layers: roar('D2', 1.8, [300, 1300, 1100, 400]),
} satisfies SoundRecipe;
