import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A card shakes, to invite a tap. One card does so every second, but most of them without a sound. */
export default {
  volume: 0.42,
  every: 2.9,
  layers: [{ ...marimba, notes: 'A5 B5 A5 B5 A5 B5', step: 0.05, decay: 0.1 }],
} satisfies SoundRecipe;
