import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, faint, zap } from '../../../../../tools/sound/effects';

/** The dragon god is hit again: thunder rolls through the clouds. */
export default {
  volume: 1.04,
  room: 2.4,
  layers: [...zap('B6', 0.5), ...after(0.25, faint(0.8, boom(2)))],
} satisfies SoundRecipe;
