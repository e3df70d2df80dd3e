import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush, spin } from '../../../../tools/sound/effects';

/** The last ring turns, with everything at stake. */
export default {
  layers: [...spin(4, { note: 'A5' }), rush(4, [250, 1600, 250], { volume: 0.3 })],
} satisfies SoundRecipe;
