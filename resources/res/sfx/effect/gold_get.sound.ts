import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The player gets a coin. If several coins follow each other quickly, their notes rise and play a melody. */
export default {
  volume: 0.36,
  vary: 0.004,
  climb: [0, 2, 5, 7, 9, 12, 14, 12, 9, 12, 14, 17, 14, 12, 9, 7, 9, 12],
  layers: [
    { ...metal, notes: 'D6 A6', step: 0.03, decay: 0.2 },
    { ...metal, notes: 'A5', decay: 0.06, volume: 0.35 },
  ],
} satisfies SoundRecipe;
