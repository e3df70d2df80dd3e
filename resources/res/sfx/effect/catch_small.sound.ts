import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A small fish is caught: a short drop of water. */
export default {
  volume: 0.6,
  vary: 0.012,
  layers: [
    { wave: 'sine', note: 'D5', bend: [-7, 5], attack: 0.004, decay: 0.08 },
    { ...marimba, notes: 'A5', at: 0.05, decay: 0.16, volume: 0.6 },
  ],
} satisfies SoundRecipe;
