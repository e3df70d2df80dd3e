import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { gong } from '../../../../tools/sound/band';
import { after, rush, thud } from '../../../../tools/sound/effects';

/** The gate of the bull king opens: iron scrapes over stone. */
export default {
  volume: 1.14,
  room: 2.2,
  layers: [
    {
      wave: 'saw',
      note: 'A1',
      bend: [0, 2, 1, 3],
      vibrato: { hertz: 16, semitones: 1.5 },
      highpass: 150,
      lowpass: 1400,
      attack: 0.2,
      decay: 1.6,
      reverb: 0.3,
    },
    rush(1.3, [250, 700, 400]),
    ...after(1.2, thud()),
    { ...gong, at: 1.2, volume: 0.6, reverb: 0.3 },
  ],
} satisfies SoundRecipe;
