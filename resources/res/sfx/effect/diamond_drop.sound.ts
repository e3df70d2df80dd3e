import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';

/** A diamond falls, with a sound like glass. */
export default {
  volume: 0.38,
  layers: [
    { ...glass, notes: 'F#7 D7 B6 . F#7 . . D7', step: 0.06, reverb: 0.35 },
    { ...glass, notes: 'D8 . A7', step: 0.11, at: 0.05, volume: 0.35, pan: 0.4, reverb: 0.35 },
  ],
} satisfies SoundRecipe;
