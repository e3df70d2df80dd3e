import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The money tree's gold has been counted up to its third stage. */
export default {
  volume: 0.78,
  layers: [{ ...vibes, notes: 'D5 F#5 A5 D6', step: 0.08, decay: 1, reverb: 0.3 }, ...after(0.1, coins(0.9))],
} satisfies SoundRecipe;
