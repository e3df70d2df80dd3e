import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, faint, zap } from '../../../../../tools/sound/effects';

/** Thunder when the thunder dragon turns into the dragon god. */
export default {
  volume: 1.04,
  room: 2.4,
  layers: [...zap('B6', 0.5), ...after(0.25, faint(0.8, boom(2)))],
} satisfies SoundRecipe;
