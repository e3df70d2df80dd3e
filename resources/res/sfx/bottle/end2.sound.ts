import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** A wheel's prize, with a bell and coins. */
export default {
  volume: 0.67,
  layers: [{ ...vibes, notes: 'A5+D6 . F#6', step: 0.1, decay: 1, reverb: 0.3 }, ...after(0.2, coins(0.7))],
} satisfies SoundRecipe;
