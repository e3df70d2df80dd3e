import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom } from '../../../../../tools/sound/effects';

/** Many small firecrackers, and then a large one. */
export default {
  volume: 1.19,
  room: 2.2,
  layers: [
    { wave: 'noise', lowpass: 6000, highpass: 500, notes: 'x . x x . x x . x . x x x', step: 0.045, decay: 0.07, volume: 0.6 },
    ...after(0.6, boom(2.4)),
  ],
} satisfies SoundRecipe;
