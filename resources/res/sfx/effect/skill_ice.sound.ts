import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass } from '../../../../tools/sound/band';
import { rush } from '../../../../tools/sound/effects';

/** The item "Freeze": frost spreads over the water, the ice cracks, and then it is silent. */
export default {
  volume: 0.73,
  room: 2,
  layers: [
    { ...glass, notes: 'D7 B6 A6 F#6 E6 D6 B5 A5', step: 0.045, volume: 0.7, reverb: 0.35 },
    rush(0.6, [4200, 1800, 700], { volume: 0.4 }),
    {
      wave: 'noise',
      bandpass: [2600, 1500],
      resonance: 1.3,
      notes: 'x . x x, . x, x',
      step: 0.032,
      at: 0.36,
      decay: 0.045,
      volume: 0.6,
      reverb: 0.25,
    },
    { wave: 'triangle', note: 'D3', bend: [12, 0], lowpass: 700, at: 0.42, decay: 0.25, volume: 0.7 },
    { ...glass, notes: 'D5+A5+E6', at: 0.44, decay: 1.6, volume: 0.6, reverb: 0.4 },
  ],
} satisfies SoundRecipe;
