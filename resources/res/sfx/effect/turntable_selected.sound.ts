import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A wheel's peg passes, or the light hops to the next square: hardly more than a touch, and at most twenty in a second. */
export default {
  volume: 0.55,
  vary: 0.02,
  every: 0.045,
  layers: [{ ...marimba, note: 'A5', decay: 0.04 }],
} satisfies SoundRecipe;
