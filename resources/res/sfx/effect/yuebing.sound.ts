import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../tools/sound/band';

/** A mooncake is cut. */
export default {
  volume: 0.74,
  room: 2,
  layers: [
    { wave: 'noise', bandpass: [2200, 900], attack: 0.03, decay: 0.12, volume: 0.6 },
    { ...zheng, notes: 'A4 D5 E5 A5 . B5 D6', step: 0.09, at: 0.15, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
