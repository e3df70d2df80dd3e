import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The reel for the skeleton king's pool disappears, and the prize gets larger. */
export default {
  volume: 0.62,
  layers: [{ ...guitar, notes: 'E4 G4 A4 B4 D5 E5 _ _', step: 0.08, reverb: 0.25 }, rush(0.7, [500, 2500], { volume: 0.5 })],
} satisfies SoundRecipe;
