import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** Many explosions at the end of a phoenix, each with a higher note than the one before. */
export default {
  volume: 1.34,
  layers: [
    { wave: 'noise', lowpass: [5000, 700], notes: 'x . x . x . x', step: 0.09, decay: 0.13 },
    { ...vibes, notes: 'D5 . F#5 . A5 . D6', step: 0.09, decay: 0.5, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
