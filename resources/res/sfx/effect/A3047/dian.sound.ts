import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** The lever is pulled. */
export default {
  volume: 1.11,
  layers: [
    { wave: 'noise', bandpass: [900, 2600], notes: 'x . x', step: 0.06, decay: 0.05 },
    { ...marimba, notes: 'A4 D5', step: 0.09, decay: 0.15 },
  ],
} satisfies SoundRecipe;
