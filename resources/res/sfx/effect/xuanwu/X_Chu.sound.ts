import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../../tools/sound/band';
import { roar } from '../../../../../tools/sound/creatures';
import { after, boom, thud } from '../../../../../tools/sound/effects';

/** The black tortoise arrives: the ground of the sea rises. */
export default {
  volume: 1.15,
  room: 2.8,
  hush: true,
  layers: [
    { ...gong, note: 'E2', reverb: 0.3 },
    ...roar('A1', 2.4, [200, 500, 600, 300]),
    ...after(1.4, thud({ note: 'A1' })),
    ...after(2.1, boom(1.6)),
  ],
} satisfies SoundRecipe;
