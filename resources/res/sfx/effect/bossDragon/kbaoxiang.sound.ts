import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** A lock opens: the prizes in the dragon's chest start to move, or the royal chest opens. */
export default {
  volume: 0.87,
  layers: [
    { ...metal, notes: 'A5 . D6', step: 0.07, decay: 0.25, reverb: 0.2 },
    { wave: 'noise', bandpass: 1800, notes: 'x . x', step: 0.07, decay: 0.05, volume: 0.6 },
  ],
} satisfies SoundRecipe;
