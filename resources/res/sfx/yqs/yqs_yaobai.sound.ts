import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins } from '../../../../tools/sound/effects';

/** The money tree is shaken. */
export default {
  volume: 0.51,
  layers: [
    { wave: 'noise', bandpass: [1200, 2600, 1200], notes: 'x . x . x . x', step: 0.13, attack: 0.06, decay: 0.16 },
    ...after(0.2, coins(1.2)),
  ],
} satisfies SoundRecipe;
