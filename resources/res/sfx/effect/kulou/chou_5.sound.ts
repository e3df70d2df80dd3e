import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { guitar } from '../../../../../tools/sound/band';
import { after, boom, coins } from '../../../../../tools/sound/effects';

/** The prize from the skeleton king's pool arrives at the player's seat. */
export default {
  volume: 1.24,
  room: 1.8,
  layers: [{ ...guitar, notes: 'D3+A3+D4+F#4 _ _ _ _ _', step: 0.12, reverb: 0.25 }, ...boom(0.8), ...after(0.15, coins(1.3))],
} satisfies SoundRecipe;
