import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { thud } from '../../../../../tools/sound/effects';

/** The skeleton king is hit, and stamps his foot to the beat. */
export default {
  volume: 1.5,
  layers: [
    ...thud({ note: 'E2', notes: 'x . . x . . x', step: 0.11 }),
    { ...guitar, notes: 'E3+B3 . . G3+D4 . . A3+E4 _ _ _ _', step: 0.11, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
