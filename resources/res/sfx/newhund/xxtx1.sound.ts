import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A card shakes: take me! */
export default {
  volume: 0.42,
  layers: [{ ...marimba, notes: 'A5 B5 A5 B5 A5 B5', step: 0.05, decay: 0.1 }],
} satisfies SoundRecipe;
