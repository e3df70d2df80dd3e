import { marimba, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The number that shows a beaten boss's score counts up. */
export default {
  volume: 0.62,
  layers: [
    { ...marimba, notes: 'D5 D5 E5 E5 F#5 F#5 A5 A5 B5 B5 D6', step: 0.05, decay: 0.12 },
    { ...vibes, notes: 'D6+A5', at: 0.55, decay: 0.8, reverb: 0.25 },
  ],
} satisfies SoundRecipe;
