import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The empress disappears, with the sound of silk. */
export default {
  volume: 0.64,
  room: 2,
  layers: [rush(0.9, [1500, 4000, 1200], { volume: 0.7 }), { ...zheng, notes: 'E6 B5 G5 E5 B4', step: 0.07, reverb: 0.4 }],
} satisfies SoundRecipe;
