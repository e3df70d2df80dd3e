import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A coin is thrown and turns in the air. */
export default {
  volume: 0.4,
  layers: [
    { ...metal, notes: 'A6', decay: 0.5 },
    { ...metal, note: 'D7', notes: 'x x x x x x x', step: 0.06, at: 0.08, decay: 0.08, volume: 0.35 },
  ],
} satisfies SoundRecipe;
