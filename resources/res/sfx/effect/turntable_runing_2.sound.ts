import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush, ticks } from '../../../../tools/sound/effects';

/** A wheel gets slower and stops. */
export default {
  volume: 0.66,
  layers: [ticks(2.2, 0.05, 0.4), rush(1.2, [1600, 700, 250], { attack: 0.02, volume: 0.25 })],
} satisfies SoundRecipe;
