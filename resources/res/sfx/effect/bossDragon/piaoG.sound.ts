import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The score of the dragon god's attacks counts up. */
export default {
  volume: 0.47,
  layers: [{ ...vibes, notes: 'D5 E5 F#5 A5 B5 D6 E6 F#6 A6 B6 A6 B6 D7 B6 D7', step: 0.06, decay: 0.35, reverb: 0.25 }],
} satisfies SoundRecipe;
