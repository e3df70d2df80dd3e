import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { roar } from '../../../../../tools/sound/creatures';
import { after, rush } from '../../../../../tools/sound/effects';

/** The sea becomes a whirlpool, because the dragon god will appear soon. */
export default {
  volume: 1.38,
  room: 2.8,
  layers: [
    rush(3.2, [200, 700, 2400, 500]),
    rush(3.2, [400, 200, 1200, 300], { note: 'D5', pan: 0.6, volume: 0.6 }),
    ...after(1, roar('A1', 2)),
  ],
} satisfies SoundRecipe;
