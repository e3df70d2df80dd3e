import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The skeleton king jumps to another place with his guitar. */
export default {
  volume: 0.51,
  layers: [{ ...guitar, notes: 'E4 _ _ _ _', step: 0.1, bend: [-5, 7, 12], reverb: 0.2 }, rush(0.5, [500, 1900], { volume: 0.5 })],
} satisfies SoundRecipe;
