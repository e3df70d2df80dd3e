import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { zheng } from '../../../tools/sound/band';
import { after, thud } from '../../../tools/sound/effects';

/** The player hasn't won anything from the dragon palace. */
export default {
  volume: 0.69,
  room: 1.8,
  layers: [{ ...zheng, notes: 'F#4 _ E4 _ B3', step: 0.14, reverb: 0.4 }, ...after(0.42, thud({ volume: 0.5 }))],
} satisfies SoundRecipe;
