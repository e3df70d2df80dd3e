import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A coin drops into the purse. Each that soon follows another rings a step higher. */
export default {
  volume: 0.33,
  vary: 0.004,
  climb: [0, 2, 5, 7, 9, 12, 14, 17],
  layers: [
    { ...metal, notes: 'A6 D7', step: 0.03, decay: 0.18 },
    { ...metal, notes: 'A5', decay: 0.06, volume: 0.35 },
  ],
} satisfies SoundRecipe;
