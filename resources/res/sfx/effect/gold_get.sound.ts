import { marimba, metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** Coins arrive in the purse: three quick chinks. */
export default {
  volume: 0.36,
  layers: [
    { ...metal, notes: 'A6 D7 F#7', step: 0.045, decay: 0.35 },
    { ...marimba, notes: 'D6', decay: 0.12, volume: 0.3 },
  ],
} satisfies SoundRecipe;
