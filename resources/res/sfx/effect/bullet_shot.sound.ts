import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, bubbles, rush, thud } from '../../../../tools/sound/effects';

/** A bomb is fired: a blow, and the water closes behind it. */
export default {
  volume: 1.02,
  layers: [...thud(), rush(0.6, [400, 2200, 500], { volume: 0.7, reverb: 0.2 }), ...after(0.2, [bubbles('D5 F#5 . A5')])],
} satisfies SoundRecipe;
