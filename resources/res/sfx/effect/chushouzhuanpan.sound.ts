import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins, rush } from '../../../../tools/sound/effects';

/** The sea king's prize appears out of the foam. */
export default {
  volume: 0.89,
  room: 1.8,
  layers: [
    rush(0.5, [400, 2500], { volume: 0.6 }),
    { ...brass, notes: 'D4+A4 . D4+A4 F#4+A4+D5 _ _ _ _ _', step: 0.11, at: 0.3, reverb: 0.3 },
    ...after(0.65, coins(0.9)),
  ],
} satisfies SoundRecipe;
