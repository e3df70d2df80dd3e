import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { march, palaceBand, parade } from '../../../../tools/sound/band';

/** Music for the New Year: a parade with drums and cymbals. */
export default {
  volume: 0.6,
  tempo: 124,
  instruments: palaceBand,
  sections: {
    street: {
      ...parade,
      chords: 'D | G | A | D | D | Bm | G A | D',
      strings: '* | * | * | * | * | * | * * | *',
      bass: '1 . 1 . 3 . 1 .',
      zheng: '. * . * . * . *',
      flute:
        'A5 _ A5 F#5 E5 _ D5 _ | B5 _ A5 B5 D6 _ _ _ | A5 _ E5 _ A5 B5 A5 E5 | F#5 _ _ _ D5 _ _ _ |' +
        'A5 _ A5 B5 A5 F#5 D5 _ | F#5 _ E5 F#5 B5 _ _ _ | B5 _ D5 _ E5 _ A4 _ | D5 _ _ _ _ _ . .',
    },
    lanterns: {
      ...march,
      chords: 'Bm | G | D | A | Bm | G | A | A',
      strings: '*',
      bass: '1 _ _ _ 3 _ _ _',
      zheng: '1 2 3 4 5 4 3 2',
      erhu: 'F#5 _ _ _ D5 _ B4 _ | D5 _ _ E5 G5 _ _ _ | F#5 _ _ E5 D5 _ A4 _ | E5 _ _ _ _ _ _ _ | F#5 _ _ _ B5 _ F#5 _ | G5 _ _ D5 B4 _ _ _ | E5 _ _ F#5 A5 _ E5 _ | C#5 _ _ _ _ _ . .',
    },
  },
  order: 'street lanterns street',
} satisfies SoundRecipe;
