import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush, ticks } from '../../../../tools/sound/effects';

/** The wheel gathers speed. */
export default {
  volume: 0.74,
  layers: [ticks(1.2, 0.22, 0.05), rush(1.2, [300, 900, 1600], { volume: 0.25 })],
} satisfies SoundRecipe;
