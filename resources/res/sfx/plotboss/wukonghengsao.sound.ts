import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** The monkey king swings his staff from side to side. */
export default {
  volume: 1.21,
  layers: [
    rush(0.3, [700, 2400, 900], { pan: -0.6 }),
    rush(0.3, [700, 2800, 900], { at: 0.22, pan: 0.6 }),
    { ...metal, notes: 'A5 . E6', step: 0.11, at: 0.22, decay: 0.5, volume: 0.6, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
