import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** The wheel of the five-coloured toad starts to turn. */
export default {
  volume: 0.4,
  layers: [rush(1.1, [400, 2200, 600]), { ...metal, notes: 'D5 A5 D6 F#6', step: 0.06, decay: 0.3, volume: 0.6, reverb: 0.2 }],
} satisfies SoundRecipe;
