import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The money tree's gold has been counted up to its second stage. */
export default {
  volume: 0.69,
  layers: [{ ...vibes, notes: 'D5 F#5 A5', step: 0.08, decay: 0.9, reverb: 0.25 }, ...after(0.1, coins(0.6))],
} satisfies SoundRecipe;
