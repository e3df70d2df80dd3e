import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../tools/sound/band';

/** Something huge is coming: a horn that howls three times over a rumble from the deep. */
export default {
  volume: 1.07,
  room: 2,
  layers: [
    {
      wave: 'saw',
      notes: 'D4+Ab4 _ _ _ . D4+Ab4 _ _ _ . D4+Ab4 _ _ _ _',
      step: 0.14,
      bend: [-5, 0, 0, -2],
      detune: 12,
      lowpass: [600, 2400, 900],
      attack: 0.06,
      sustain: 0.9,
      release: 0.15,
      reverb: 0.35,
    },
    { ...warDrum, notes: 'x . . . . x . . . . x', step: 0.14, decay: 0.8, volume: 0.9 },
    { wave: 'noise', lowpass: [120, 420, 120], attack: 0.4, decay: 2.2, volume: 0.4 },
  ],
} satisfies SoundRecipe;
