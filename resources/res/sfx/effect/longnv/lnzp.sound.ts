import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush, spin } from '../../../../../tools/sound/effects';

/** The dragon daughter's wheel: six seconds from standing still to standing still. */
export default {
  volume: 0.65,
  layers: [...spin(6), rush(6, [200, 1500, 200], { volume: 0.2 })],
} satisfies SoundRecipe;
