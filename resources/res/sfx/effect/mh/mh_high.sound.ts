import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins, sparkle } from '../../../../../tools/sound/effects';

/** The player has found the prize among the surprise boxes. */
export default {
  volume: 0.99,
  room: 1.8,
  layers: [
    { ...brass, notes: 'D5+A4 E5+B4 F#5+D5 A5+D5+F#5 _ _ _ _', step: 0.09, reverb: 0.3 },
    ...after(0.3, coins(1.1)),
    ...after(0.4, [sparkle()]),
  ],
} satisfies SoundRecipe;
