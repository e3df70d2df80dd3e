import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../../tools/sound/band';

/** The rope holds the bull. It is pulled tight, and wood creaks. */
export default {
  volume: 1.68,
  layers: [
    {
      wave: 'saw',
      note: 'A2',
      notes: 'x . x . x . x . x . x . x',
      step: 0.125,
      bend: [0, 3, -2],
      bandpass: 900,
      attack: 0.03,
      decay: 0.12,
    },
    { ...warDrum, notes: 'x . x . x . x . x . x . x', step: 0.125, decay: 0.15, volume: 0.6 },
  ],
} satisfies SoundRecipe;
