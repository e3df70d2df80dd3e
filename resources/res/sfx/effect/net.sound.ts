import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** A net opens in the water. It is short and quiet, because many nets open in a second. */
export default {
  volume: 0.37,
  vary: 0.07,
  every: 0.14,
  layers: [
    rush(0.15, [600, 1900, 900]),
    { wave: 'triangle', note: 'D4', bend: [0, 10, 4], lowpass: 1600, attack: 0.01, decay: 0.11, volume: 0.5 },
  ],
} satisfies SoundRecipe;
