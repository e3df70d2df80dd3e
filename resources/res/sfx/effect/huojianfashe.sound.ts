import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { thud } from '../../../../tools/sound/effects';

/** A rocket starts. */
export default {
  volume: 0.94,
  layers: [
    ...thud({ volume: 0.7 }),
    { wave: 'noise', bandpass: [500, 1500, 3500], attack: 0.06, decay: 1.1, reverb: 0.25 },
    { wave: 'saw', note: 'D3', bend: [0, 7, 24], lowpass: 1600, attack: 0.08, decay: 0.8, volume: 0.4 },
  ],
} satisfies SoundRecipe;
