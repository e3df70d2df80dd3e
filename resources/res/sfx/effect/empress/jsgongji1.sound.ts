import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';
import { after, boom, rush } from '../../../../../tools/sound/effects';

/** The empress attacks with a fan of water. */
export default {
  volume: 0.9,
  layers: [rush(0.5, [500, 3200, 800]), { ...zheng, notes: 'E6 D6 B5 G5 E5 D5', step: 0.035, reverb: 0.3 }, ...after(0.4, boom(0.8))],
} satisfies SoundRecipe;
