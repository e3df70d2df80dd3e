import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../../tools/sound/band';

/** A gong announces that the empress is leaving. */
export default {
  volume: 0.82,
  room: 2.4,
  layers: [
    { ...gong, note: 'E3', reverb: 0.3 },
    { ...zheng, notes: 'B4 E5 G5 B5', step: 0.1, at: 0.2, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
