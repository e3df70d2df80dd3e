import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { warDrum } from '../../../../tools/sound/band';
import { after, boom, faint } from '../../../../tools/sound/effects';

/** A huge boss is coming: a deep horn, drums, and the ground shakes. */
export default {
  volume: 0.99,
  room: 2.4,
  hush: true,
  layers: [
    {
      ...brass,
      notes: 'D3+A3+D4 _ _ _ _ . D3+A3+D4+A4 _ _ _ _ _ _ _',
      step: 0.15,
      bend: [-3, 0, 0, 0, -1],
      drive: 1.6,
      lowpass: [500, 3000, 2400, 900],
      attack: 0.09,
      sustain: 0.9,
      release: 0.3,
      reverb: 0.4,
    },
    { ...brass, notes: 'Eb4 _ _ _', step: 0.15, at: 1.2, lowpass: [500, 1600, 700], attack: 0.15, volume: 0.4, pan: 0.5, reverb: 0.5 },
    { ...warDrum, notes: 'x . . . . x, x x', step: 0.15, drive: 1.8, decay: 0.7, volume: 0.8 },
    ...after(0.9, faint(0.7, boom(1.6))),
  ],
} satisfies SoundRecipe;
