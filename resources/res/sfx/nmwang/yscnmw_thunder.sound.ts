import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, faint, zap } from '../../../../tools/sound/effects';

/** The bull king calls the thunder. */
export default {
  volume: 1.15,
  room: 2.5,
  layers: [...zap('A6', 0.4), ...after(0.1, boom(2)), ...after(0.55, faint(0.5, boom(2.5)))],
} satisfies SoundRecipe;
