import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush, ticks } from '../../../../tools/sound/effects';

/** A wheel turns at full speed. */
export default {
  volume: 0.55,
  layers: [ticks(1, 0.05, 0.05), rush(1, [1500, 1700, 1500], { volume: 0.2 })],
} satisfies SoundRecipe;
