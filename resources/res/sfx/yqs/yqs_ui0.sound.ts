import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The money tree's gold has been counted up to its first stage. */
export default {
  volume: 0.54,
  layers: [{ ...vibes, notes: 'D5 F#5', step: 0.08, decay: 0.8, reverb: 0.25 }, ...after(0.1, coins(0.4))],
} satisfies SoundRecipe;
