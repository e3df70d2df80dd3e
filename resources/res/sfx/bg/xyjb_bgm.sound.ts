import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { march, palaceBand } from '../../../../tools/sound/band';

/** Music for the legend of the journey to the west, like the steps of a caravan. */
export default {
  volume: 0.48,
  tempo: 100,
  instruments: palaceBand,
  sections: {
    road: {
      ...march,
      chords: 'D | Bm | G | A | D | Bm | Em A | D',
      strings: '* | * | * | * | * | * | * * | *',
      bass: '1 _ . 1 3 _ . .',
      zheng: '1 . 3 2 . 3 4 . | 5 . 4 3 . 2 3 .',
      flute:
        'A4 _ D5 _ E5 _ F#5 _ | F#5 _ E5 D5 B4 _ _ _ | D5 _ _ E5 G5 _ B5 _ | A5 _ _ _ E5 _ _ _ |' +
        'F#5 _ A5 _ D6 _ B5 A5 | F#5 _ _ E5 D5 _ B4 _ | E5 _ G5 _ E5 _ C#5 _ | D5 _ _ _ _ _ . .',
    },
    tale: {
      ...march,
      chords: 'Bm | D | Em | Bm | G | D | Em A | D',
      strings: '* | * | * | * | * | * | * * | *',
      bass: '1 _ . 1 3 _ . .',
      zheng:
        'B4 . F#5 . B5 . A5 F#5 | A5 . F#5 . D5 . . . | G5 . E5 . B4 . E5 G5 | F#5 . D5 . B4 . . . |' +
        'D5 . G5 . B5 . A5 G5 | F#5 . A5 . D6 . . . | B5 . G5 E5 C#5 . E5 . | D5 . . . . . . .',
      flute: '. | . | . | . . F#5 B5 | . | . | . | . . A4 _',
    },
    camp: {
      chords: 'G | D | Em | Bm | G | D | A | A',
      strings: '*',
      bass: '1 _ _ _',
      zheng: 'D5 . B4 . G4 . B4 . | A4 . F#4 . D5 . A4 . | B4 . G4 . E5 . B4 . | F#5 . D5 . B4 . . .',
      erhu: 'B4 _ _ _ D5 _ G5 _ | F#5 _ _ _ _ _ D5 _ | E5 _ _ _ G5 _ E5 _ | F#5 _ _ _ _ _ _ _ | G5 _ _ _ B5 _ G5 _ | A5 _ _ F#5 D5 _ A4 _ | E5 _ _ _ A5 _ E5 _ | C#5 _ _ _ _ _ . .',
      block: '. . . . . . x .',
    },
  },
  order: 'road camp tale',
} satisfies SoundRecipe;
