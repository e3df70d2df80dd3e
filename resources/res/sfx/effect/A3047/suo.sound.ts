import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A reel is locked. */
export default {
  volume: 0.88,
  layers: [
    { ...metal, notes: 'D5 . A4', step: 0.05, decay: 0.2 },
    { wave: 'noise', bandpass: 1400, notes: 'x . x', step: 0.05, decay: 0.05, volume: 0.8 },
  ],
} satisfies SoundRecipe;
