import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../tools/sound/band';

/** Music for a fight with the dragon: the chords of the deep sea, played by the whole band. */
export default {
  volume: 0.67,
  tempo: 156,
  instruments: battleBand,
  sections: {
    bite: {
      ...charge,
      chords: 'Bm | G | D | A | Bm | G | Em | A',
      brass:
        'F#4 _ B4 _ D5 _ _ _ | B4 _ G4 _ D4 _ _ _ | F#4 _ A4 _ D5 _ _ _ | E5 _ _ _ C#5 _ A4 _ |' +
        'F#5 _ _ _ D5 _ B4 _ | G5 _ _ _ D5 _ _ _ | E5 _ G5 _ B5 _ G5 _ | E5 _ _ _ A4 _ _ _',
    },
    coil: { ...charge, chords: 'G | A | Bm | Bm', brass: 'D5 _ B4 G4 | E5 _ C#5 A4 | F#5 _ _ _ | _ _ _ _', crash: 'x | . | x | .' },
  },
  order: 'bite coil bite coil',
} satisfies SoundRecipe;
