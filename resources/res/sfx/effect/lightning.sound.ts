import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, faint, zap } from '../../../../tools/sound/effects';

/** Lightning hits many fish at once. */
export default {
  volume: 1.32,
  room: 2,
  layers: [...zap('D7', 0.5), ...after(0.12, boom(1.5)), ...after(0.3, faint(0.5, zap('A6', 0.6)))],
} satisfies SoundRecipe;
