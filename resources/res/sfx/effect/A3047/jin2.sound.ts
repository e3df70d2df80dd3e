import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../../tools/sound/effects';

/** The gold with its bonus. */
export default {
  volume: 0.79,
  room: 1.6,
  layers: [{ ...vibes, notes: 'D5 A5 D6 F#6', step: 0.07, decay: 1, reverb: 0.3 }, ...after(0.15, coins(1.4))],
} satisfies SoundRecipe;
