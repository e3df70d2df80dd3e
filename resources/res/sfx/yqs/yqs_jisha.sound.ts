import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, boom, coins } from '../../../../tools/sound/effects';

/** The money tree falls, with everything that hangs on it. */
export default {
  volume: 0.77,
  room: 1.8,
  layers: [
    { wave: 'noise', bandpass: [900, 400], resonance: 1.5, notes: 'x x . x . x x', step: 0.07, decay: 0.12 },
    ...after(0.45, boom(1)),
    ...after(0.55, coins(2)),
  ],
} satisfies SoundRecipe;
