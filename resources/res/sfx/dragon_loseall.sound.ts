import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong, zheng } from '../../../tools/sound/band';

/** The dragon takes everything: slow falling notes. */
export default {
  volume: 0.84,
  room: 2,
  layers: [
    { ...zheng, notes: 'A4 _ F#4 _ E4 _ D4 _ B3', step: 0.13, reverb: 0.4 },
    { ...gong, note: 'A2', at: 1, volume: 0.5 },
  ],
} satisfies SoundRecipe;
