import { vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** The chosen card is turned over and shows its prize. */
export default {
  volume: 0.62,
  layers: [
    { wave: 'noise', highpass: 1800, attack: 0.02, decay: 0.05, volume: 0.5 },
    { ...vibes, notes: 'D5+A5 . D6+F#6', step: 0.09, at: 0.05, decay: 1, reverb: 0.3 },
    ...after(0.25, [sparkle()]),
  ],
} satisfies SoundRecipe;
