import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { cry } from '../../../../tools/sound/creatures';
import { rush } from '../../../../tools/sound/effects';

/** The phoenix flies up. */
export default {
  volume: 1.01,
  room: 2,
  layers: [
    { ...cry('D5', 1.2), bend: [0, 5, 9, 14] },
    rush(0.35, [300, 900]),
    rush(0.35, [350, 1100], { at: 0.35 }),
    rush(0.7, [400, 2800], { at: 0.7 }),
  ],
} satisfies SoundRecipe;
