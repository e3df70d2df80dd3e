import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** Golden digits roll. */
export default {
  volume: 0.37,
  layers: [
    { ...metal, notes: 'D6 E6 F#6 A6 D6 E6 F#6 A6', step: 0.04, decay: 0.15 },
    { ...metal, notes: 'D7', at: 0.34, decay: 0.6, reverb: 0.25 },
  ],
} satisfies SoundRecipe;
