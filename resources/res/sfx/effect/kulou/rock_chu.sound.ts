import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';

/** The skeleton king sinks into the ground. */
export default {
  volume: 1.2,
  layers: [
    { ...guitar, notes: 'E3+B3+E4+B4 _ _ _ _ _', step: 0.1, bend: [0, -3, -12], highpass: 220, reverb: 0.2 },
    { wave: 'noise', bandpass: [1100, 400], notes: 'x x x x x x', step: 0.07, decay: 0.1, volume: 0.6 },
  ],
} satisfies SoundRecipe;
