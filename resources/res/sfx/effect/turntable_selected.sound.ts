import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** One click of a wheel, or the light moves to the next square. It is very quiet, because it is heard up to twenty times in a second. */
export default {
  volume: 0.55,
  vary: 0.02,
  every: 0.045,
  layers: [{ ...marimba, note: 'A5', decay: 0.04 }],
} satisfies SoundRecipe;
