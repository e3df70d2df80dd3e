import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../../../tools/sound/band';
import { sparkle } from '../../../../../tools/sound/effects';

/** The empress appears from a cloud of pearls. */
export default {
  volume: 0.74,
  room: 2.4,
  layers: [
    { ...zheng, notes: 'E4 G4 B4 D5 E5 G5 B5 D6 E6', step: 0.06, reverb: 0.4 },
    { ...gong, note: 'E3', at: 0.5, volume: 0.5 },
    sparkle('B6 A6 E6 D7 B6 E7', 0.09),
  ],
} satisfies SoundRecipe;
