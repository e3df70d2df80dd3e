import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, rush, thud } from '../../../../../tools/sound/effects';

/** The black tortoise attacks the players with a great wave. */
export default {
  volume: 1.15,
  room: 2.4,
  layers: [rush(1, [200, 1500, 700]), ...after(0.8, boom(2.4)), ...after(0.85, thud({ note: 'A1' }))],
} satisfies SoundRecipe;
