import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { thud } from '../../../../../tools/sound/effects';

/** The skeleton king stamps the beat. */
export default {
  volume: 1.35,
  layers: [
    ...thud({ note: 'E2', notes: 'x . . x . . x', step: 0.11 }),
    { ...guitar, notes: 'E2+B2 . . G2+D3 . . A2+E3 _ _ _ _', step: 0.11, reverb: 0.2 },
  ],
} satisfies SoundRecipe;
