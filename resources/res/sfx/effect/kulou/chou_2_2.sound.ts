import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { after, coins, thud } from '../../../../../tools/sound/effects';

/** The reel for the skeleton king's pool stops. */
export default {
  volume: 1.12,
  layers: [{ ...guitar, notes: 'E3+B3+E4 _ _ _ _ _', step: 0.12, reverb: 0.25 }, ...thud({ volume: 0.6 }), ...after(0.1, coins(0.8))],
} satisfies SoundRecipe;
