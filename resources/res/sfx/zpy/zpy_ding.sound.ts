import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** One of the rings of the wheel fish's wheel stops. */
export default {
  volume: 0.51,
  layers: [{ ...metal, notes: 'D6+A6', decay: 0.8, reverb: 0.3 }],
} satisfies SoundRecipe;
