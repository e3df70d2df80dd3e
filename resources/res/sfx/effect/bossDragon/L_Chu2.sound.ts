import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { after, boom, zap } from '../../../../../tools/sound/effects';

/** The dragon god appears, angry. */
export default {
  volume: 1.17,
  room: 2.8,
  layers: [...boom(2), ...after(0.3, roar('D2', 2.2, [400, 1500, 1200, 400])), ...after(0.8, zap('B5', 0.6))],
} satisfies SoundRecipe;
