import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';

/** The player gets a diamond. */
export default {
  volume: 0.49,
  layers: [{ ...glass, notes: 'D6 F#6 A6 D7+A7', step: 0.055, decay: 0.9, reverb: 0.35 }],
} satisfies SoundRecipe;
