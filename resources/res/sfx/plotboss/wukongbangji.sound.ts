import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, rush, thud } from '../../../../tools/sound/effects';

/** The monkey king strikes down with his staff. */
export default {
  volume: 1.18,
  layers: [rush(0.22, [500, 2000]), ...after(0.2, thud()), { ...metal, notes: 'D5+A5', at: 0.2, decay: 0.6, volume: 0.7, reverb: 0.2 }],
} satisfies SoundRecipe;
