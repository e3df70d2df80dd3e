import { marimba, metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A pickaxe hits a rock three times, and pieces break off. */
export default {
  volume: 1.31,
  layers: [
    { ...metal, note: 'E6', notes: 'x . . x . . x', step: 0.11, decay: 0.16, reverb: 0.2 },
    { wave: 'noise', lowpass: [3500, 500], notes: 'x . . x . . x', step: 0.11, decay: 0.14, volume: 0.7 },
    { ...marimba, notes: 'A5 . D5 . F#5 D5', step: 0.05, at: 0.75, decay: 0.1, volume: 0.4 },
  ],
} satisfies SoundRecipe;
