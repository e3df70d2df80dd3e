import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** An egg jumps out of the phoenix's ashes. */
export default {
  volume: 0.48,
  layers: [
    { wave: 'sine', note: 'D5', notes: 'x . . A4 . F#4', step: 0.11, bend: [-6, 5, 0], decay: 0.14 },
    { ...marimba, notes: 'D6', at: 0.05, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
