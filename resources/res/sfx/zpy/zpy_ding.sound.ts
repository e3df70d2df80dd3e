import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A ring of the roulette table stops. */
export default {
  volume: 0.51,
  layers: [{ ...metal, notes: 'D6+A6', decay: 0.8, reverb: 0.3 }],
} satisfies SoundRecipe;
