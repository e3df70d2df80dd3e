import { metal } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** Falling coins: fast rising notes, and coins that roll around. */
export default {
  volume: 0.53,
  layers: [{ ...metal, notes: 'D6 A6 B6 D7+A6', step: 0.07, decay: 0.7, reverb: 0.25 }, ...after(0.06, coins(0.55))],
} satisfies SoundRecipe;
