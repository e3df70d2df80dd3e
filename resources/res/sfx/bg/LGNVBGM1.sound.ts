import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { march, palaceBand, parade } from '../../../../tools/sound/band';

/** Music for the empress of the dragon palace: a dangerous dance. */
export default {
  volume: 0.6,
  tempo: 118,
  instruments: palaceBand,
  sections: {
    fans: {
      ...march,
      chords: 'Em | C | D | Em | G | D | C | Bm',
      strings: '*',
      bass: '1 _ . 1 3 _ 1 _',
      zheng:
        'E5 . B4 E5 G5 . E5 . | G5 E5 C5 . G4 . C5 . | A5 . F#5 A5 D5 . F#5 . | E5 . . . B4 . . . |' +
        'B5 . G5 B5 D6 . B5 . | A5 F#5 D5 . A4 . D5 . | G5 . E5 G5 C6 . B5 A5 | F#5 . . . . . . .',
    },
    knives: {
      ...parade,
      chords: 'C | D | Em | Em | C | D | Bm | Bm',
      strings: '*',
      bass: '1 1 . 1 1 . 1 .',
      zheng: '1 3 2 3 1 3 2 3',
      erhu: 'E5 _ _ _ G5 _ C6 _ | A5 _ _ _ F#5 _ D5 _ | B5 _ _ _ G5 _ E5 _ | B4 _ _ _ _ _ _ _ | E5 _ G5 _ C6 _ _ _ | D6 _ A5 _ F#5 _ _ _ | F#5 _ _ _ D5 _ B4 _ | F#5 _ _ _ _ _ . .',
    },
    veil: {
      chords: 'Am | Em | C | G | Am | Em | D | Bm',
      strings: '*',
      bass: '1 _ _ _ 3 _ _ _',
      zheng: '1 2 3 4 5 4 3 2',
      drum: 'x . . . . . x, .',
      block: '. . x . . . x, .',
      gong: 'x | . | . | .',
      flute:
        'E5 _ _ _ A5 _ C6 _ | B5 _ _ G5 E5 _ _ _ | G5 _ _ _ E5 _ C5 _ | D5 _ _ _ _ _ . . |' +
        'E5 _ A5 _ C6 _ B5 A5 | G5 _ _ _ B5 _ _ _ | A5 _ F#5 _ D5 _ F#5 _ | B4 _ _ _ _ _ . .',
    },
  },
  order: 'fans knives veil knives',
} satisfies SoundRecipe;
