import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A coin reaches the player's purse. Each coin that follows soon after sounds one note higher, so that many of them play a tune. */
export default {
  volume: 0.36,
  vary: 0.004,
  climb: [0, 2, 5, 7, 9, 12, 14, 12, 9, 12, 14, 17, 14, 12, 9, 7, 9, 12],
  layers: [
    { ...metal, notes: 'D6 A6', step: 0.03, decay: 0.2 },
    { ...metal, notes: 'A5', decay: 0.06, volume: 0.35 },
  ],
} satisfies SoundRecipe;
