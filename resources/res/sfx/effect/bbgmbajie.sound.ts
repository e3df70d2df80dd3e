import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { march, palaceBand } from '../../../../tools/sound/band';

/** Music for the pig marshal: a tuba that walks heavily. */
export default {
  volume: 0.6,
  tempo: 112,
  instruments: { ...palaceBand, tuba: { ...brass, note: 'G2', lowpass: 900, volume: 0.24 } },
  sections: {
    belly: {
      ...march,
      chords: 'G | G | C | D | G | Em | C D | G',
      tuba: '1 . 3 . | 1 . 3 .',
      zheng: '. * . * . * . *',
      flute:
        'D5 . B4 . G4 . B4 D5 | E5 . D5 . B4 _ . . | E5 . G5 . E5 . C5 . | D5 . A4 . F#4 _ . . |' +
        'G4 . B4 . D5 . G5 . | G5 F#5 E5 . B4 _ . . | C5 . E5 . D5 . F#5 . | G5 _ . D5 G4 _ . .',
    },
    nap: {
      chords: 'Em | Bm | C | G | Am | D | G | D',
      strings: '*',
      tuba: '1 . . . | 3 . . .',
      zheng: '1 . 3 . 4 . 3 .',
      erhu: 'G4 _ B4 _ | D5 _ _ _ | E5 _ C5 _ | B4 _ _ _ | C5 _ E5 _ | F#5 _ D5 _ | B4 _ _ _ | _ _ . .',
      block: '. . . . . . x x',
    },
  },
  order: 'belly nap',
} satisfies SoundRecipe;
