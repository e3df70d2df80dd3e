import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A tick of a wheel, or a step of the light that runs over prizes. It is very quiet, and played at most about twenty times a second. */
export default {
  volume: 0.55,
  vary: 0.02,
  every: 0.045,
  layers: [{ ...marimba, note: 'A5', decay: 0.04 }],
} satisfies SoundRecipe;
