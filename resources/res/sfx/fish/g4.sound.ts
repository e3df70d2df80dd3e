import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A fast fish is caught: it hits the water with its tail. */
export default {
  volume: 1.44,
  vary: 0.06,
  layers: [
    { wave: 'noise', bandpass: [1400, 700], notes: 'x . x . x', step: 0.05, decay: 0.06 },
    { ...marimba, notes: 'A5 F#5 D5', step: 0.1, decay: 0.12, volume: 0.5 },
  ],
} satisfies SoundRecipe;
