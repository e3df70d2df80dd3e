import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../tools/sound/band';
import { roar } from '../../../../tools/sound/creatures';
import { after, boom, rush } from '../../../../tools/sound/effects';

/** The sea king's arms rise for five seconds, and hit the water. */
export default {
  volume: 1.4,
  room: 2.5,
  layers: [
    rush(2.2, [200, 600, 1500], { reverb: 0.2 }),
    ...after(0.4, roar('A1', 2)),
    ...after(1.7, boom(1.2)),
    ...after(2.5, boom(1.5)),
    ...after(3.4, boom(2.2)),
    { ...warDrum, notes: 'x . x . x x . x . x x', step: 0.16, at: 0.2, volume: 0.6 },
  ],
} satisfies SoundRecipe;
