import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, guitar } from '../../../../../tools/sound/band';
import { after, thud } from '../../../../../tools/sound/effects';

/** The skeleton king connects his guitar: a howl from the loudspeakers, and his chord. */
export default {
  volume: 1.38,
  room: 2,
  hush: true,
  layers: [
    {
      wave: 'sine',
      note: 'B5',
      bend: [-3, 0, 0, 2],
      vibrato: { hertz: 6, semitones: 0.3 },
      attack: 0.7,
      decay: 0.8,
      volume: 0.3,
      reverb: 0.3,
    },
    { ...guitar, notes: 'E2+B3+E3 . . E2+B3+E3 . G2+D4+G3 _ _ E2+B3+E4 _ _ _ _ _', step: 0.12, at: 0.8, reverb: 0.2 },
    ...after(0.8, thud()),
    { ...drumKit.crash, at: 1.76, volume: 0.4 },
  ],
} satisfies SoundRecipe;
