import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The money tree's gold has been counted up to its fourth stage, or a later one. */
export default {
  volume: 0.82,
  room: 1.8,
  layers: [{ ...vibes, notes: 'D5 F#5 A5 D6 D5+F#6+A6', step: 0.08, decay: 1.4, reverb: 0.35 }, ...after(0.1, coins(1.4))],
} satisfies SoundRecipe;
