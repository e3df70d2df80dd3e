import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, guitar } from '../../../../../tools/sound/band';

/** The skeleton king's score rises by a large step, with a loud guitar chord. */
export default {
  volume: 1.04,
  layers: [
    { ...guitar, notes: 'A2+E3+A3 . D3+A3+D4 _ _ _ _', step: 0.1, reverb: 0.2 },
    { ...drumKit.crash, at: 0.2, decay: 1, volume: 0.35 },
  ],
} satisfies SoundRecipe;
