import { marimba, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../../tools/sound/effects';

/** A score counts up to a very high number. */
export default {
  volume: 0.63,
  layers: [
    { ...marimba, notes: 'A5 B5 D6 E6 F#6 A6', step: 0.05, decay: 0.12 },
    { ...vibes, notes: 'F#6+D6', at: 0.3, decay: 1, reverb: 0.25 },
    ...after(0.3, coins(0.4)),
  ],
} satisfies SoundRecipe;
