import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A fish drops an item. */
export default {
  volume: 0.42,
  layers: [
    { wave: 'sine', note: 'D5', bend: [-7, 5], decay: 0.1 },
    { ...marimba, notes: 'A5 D6', step: 0.08, at: 0.07, volume: 0.7, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
