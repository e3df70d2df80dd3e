import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../../tools/sound/band';
import { after, boom, rush } from '../../../../../tools/sound/effects';

/** The empress attacks with the power of the whole sea. */
export default {
  volume: 1.11,
  room: 2.4,
  layers: [
    rush(0.9, [300, 3200, 600]),
    { ...zheng, notes: 'E4 B4 E5 G5 B5 E6', step: 0.06, reverb: 0.3 },
    ...after(0.7, boom(2.4)),
    { ...gong, note: 'E3', at: 0.7, volume: 0.6 },
  ],
} satisfies SoundRecipe;
