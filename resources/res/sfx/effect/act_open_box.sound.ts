import { harp } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { after, sparkle } from '../../../../tools/sound/effects';

/** A treasure chest opens: its lid creaks, and the treasure shines. */
export default {
  volume: 0.72,
  room: 1.8,
  layers: [
    {
      wave: 'saw',
      note: 'D3',
      bend: [0, 3, 1, 6],
      vibrato: { hertz: 19, semitones: 2 },
      bandpass: [700, 1300],
      attack: 0.1,
      decay: 0.45,
      volume: 0.5,
    },
    { ...harp, notes: 'D5 F#5 A5 D6 F#6', step: 0.05, at: 0.42, reverb: 0.35 },
    ...after(0.5, [sparkle()]),
  ],
} satisfies SoundRecipe;
