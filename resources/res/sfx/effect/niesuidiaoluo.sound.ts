import { marimba } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The content of the broken chest falls out. */
export default {
  volume: 0.57,
  layers: [{ ...marimba, notes: 'F#5 . D5 . . A4 . D5', step: 0.06, decay: 0.14 }, ...after(0.15, coins(0.5))],
} satisfies SoundRecipe;
