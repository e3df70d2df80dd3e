import { harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The plate for the next stage of the money tree's gold appears. */
export default {
  volume: 0.53,
  layers: [{ ...harp, notes: 'D5 E5 F#5 A5 B5', step: 0.06, reverb: 0.25 }],
} satisfies SoundRecipe;
