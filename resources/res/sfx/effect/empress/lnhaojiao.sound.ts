import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../../tools/sound/band';

/** The shell horn that calls the empress. */
export default {
  volume: 0.74,
  room: 2.8,
  layers: [
    { ...brass, lowpass: [500, 1600, 900], notes: 'E4 _ _ _ B4 _ _ _ _ _ _', step: 0.14, attack: 0.1, reverb: 0.5 },
    { ...glass, notes: 'E6 . B6 . E7', step: 0.14, at: 0.8, volume: 0.3, reverb: 0.5 },
  ],
} satisfies SoundRecipe;
