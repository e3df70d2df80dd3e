import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, coins, thud } from '../../../../../tools/sound/effects';

/** The dragon's treasure falls to the ground. */
export default {
  volume: 0.76,
  layers: [
    { wave: 'sine', note: 'B5', bend: [5, -12], attack: 0.03, decay: 0.5, volume: 0.4 },
    ...after(0.4, thud()),
    ...after(0.45, coins(0.8)),
  ],
} satisfies SoundRecipe;
