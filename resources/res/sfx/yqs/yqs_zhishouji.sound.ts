import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';

/** The money tree is hit while it is purple. */
export default {
  volume: 0.5,
  layers: [{ ...glass, notes: 'B5 E6 B6', step: 0.05, decay: 0.8, reverb: 0.3 }],
} satisfies SoundRecipe;
