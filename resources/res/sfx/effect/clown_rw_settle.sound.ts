import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player claims a prize. */
export default {
  volume: 0.54,
  layers: [
    { wave: 'sine', note: 'A4', bend: [-5, 7], decay: 0.12, volume: 0.8 },
    { ...vibes, notes: 'D5 A5 D6', step: 0.07, at: 0.05, decay: 0.6, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
