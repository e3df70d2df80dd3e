import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../../tools/sound/effects';

/** Two surprise boxes change places. */
export default {
  volume: 0.78,
  layers: [
    rush(0.22, [600, 1800], { pan: -0.4 }),
    rush(0.22, [1800, 600], { pan: 0.4 }),
    { ...marimba, notes: 'A5 D5', step: 0.09, decay: 0.12, volume: 0.6 },
  ],
} satisfies SoundRecipe;
