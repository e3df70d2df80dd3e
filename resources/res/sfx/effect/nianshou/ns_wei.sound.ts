import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, rush, thud } from '../../../../../tools/sound/effects';

/** The year beast sweeps its tail over the ground. */
export default {
  volume: 0.97,
  layers: [rush(0.6, [300, 1800, 500]), ...after(0.35, thud({ volume: 0.6 }))],
} satisfies SoundRecipe;
