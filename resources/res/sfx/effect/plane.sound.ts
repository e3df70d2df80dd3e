import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rush } from '../../../../tools/sound/effects';

/** A propeller plane flies past. Its sound gets deeper when it leaves. */
export default {
  volume: 0.85,
  layers: [
    {
      wave: 'saw',
      note: 'D3',
      bend: [3, 3, 2.6, 0, -2.6, -3],
      vibrato: { hertz: 22, semitones: 0.7 },
      highpass: 250,
      lowpass: [900, 1900, 3600, 1800, 700],
      detune: 12,
      attack: 1,
      decay: 2.6,
    },
    rush(2.4, [400, 1600, 500], { volume: 0.35 }),
  ],
} satisfies SoundRecipe;
