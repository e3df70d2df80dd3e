import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { rush } from '../../../../../tools/sound/effects';

/** The skeleton king leaves the stage while he still plays. */
export default {
  volume: 0.81,
  layers: [{ ...guitar, notes: 'E5 D5 B4 A4 G4 E4 D4 B3 _ _ _', step: 0.09, reverb: 0.4 }, rush(1.2, [1600, 300], { volume: 0.4 })],
} satisfies SoundRecipe;
