import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { march, palaceBand, parade } from '../../../../tools/sound/band';

/** Music for the monkey king: fast notes, and a cymbal for each somersault. */
export default {
  volume: 0.68,
  tempo: 148,
  instruments: palaceBand,
  sections: {
    leap: {
      ...parade,
      chords: 'Bm | D | A | Bm | G | D | A | Bm',
      strings: '*',
      bass: '1 . 1 . 3 . 1 .',
      zheng:
        'B4 D5 E5 F#5 B5 . F#5 . | A5 F#5 E5 D5 A4 . D5 . | E5 . E5 F#5 E5 C#5 A4 . | B4 . F#5 . B4 . . . |' +
        'B5 . A5 B5 G5 . D5 . | F#5 E5 D5 . A4 . D5 . | E5 F#5 A5 . E5 . C#5 . | B4 . . . . . . .',
    },
    cloud: {
      ...march,
      chords: 'G | A | Bm | Bm | G | A | Bm | Bm',
      strings: '*',
      bass: '1 _ 1 _ 3 _ 1 _',
      zheng: '1 2 3 4 5 4 3 2',
      erhu: 'D5 _ _ G5 | E5 _ _ A5 | F#5 _ D5 _ | B4 _ _ _ | D5 _ G5 B5 | A5 _ E5 _ | F#5 _ _ _ | _ _ . .',
    },
    staff: {
      ...parade,
      chords: 'Em | Em | Bm | Bm | Em | G | A | A',
      bass: '1 1 . 1 1 . 3 .',
      zheng: '1 2 3 . 3 2 1 . | 3 . 1 3 . 1 3 .',
      flute:
        'E5 . G5 . B5 _ G5 . | E5 . D5 . B4 _ _ . | F#5 . B5 . D6 _ B5 . | F#5 . E5 . D5 _ _ . |' +
        'G5 . B5 . E6 _ B5 . | D6 _ B5 _ G5 _ . . | A5 B5 A5 E5 C#5 _ E5 _ | A5 _ _ _ _ _ . .',
    },
  },
  order: 'leap cloud staff cloud',
} satisfies SoundRecipe;
