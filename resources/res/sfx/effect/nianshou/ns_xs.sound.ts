import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The year beast disappears. */
export default {
  volume: 0.82,
  room: 2.2,
  layers: [rush(1, [2200, 700, 250]), { ...gong, decay: 2, volume: 0.6, reverb: 0.4 }],
} satisfies SoundRecipe;
