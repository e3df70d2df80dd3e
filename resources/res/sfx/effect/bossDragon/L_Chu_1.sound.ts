import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** Water runs down the dragon god's scales. */
export default {
  volume: 0.75,
  room: 2,
  layers: [rush(1.6, [2500, 900, 400]), { ...glass, notes: 'B6 . F#6 D6 . B5 . F#6 . D6 . . B5', step: 0.08, volume: 0.4, reverb: 0.4 }],
} satisfies SoundRecipe;
