import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The player wins the bull king's treasure. */
export default {
  volume: 0.83,
  room: 1.8,
  layers: [{ ...brass, notes: 'D4+A4 F#4+A4 A4+D5 _ _ _ _', step: 0.12, reverb: 0.3 }, ...after(0.25, coins(1.2))],
} satisfies SoundRecipe;
