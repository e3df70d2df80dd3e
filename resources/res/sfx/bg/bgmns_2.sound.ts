import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, march, palaceBand, parade } from '../../../../tools/sound/band';

/** Music for the fight with the year beast, with the drums of the parade. */
export default {
  volume: 0.68,
  tempo: 140,
  instruments: { ...palaceBand, brass: battleBand.brass },
  sections: {
    beast: {
      ...parade,
      chords: 'Bm | Bm | A | Bm | G | A | Bm | Bm',
      strings: '*',
      bass: '1 1 . 1 1 . 1 .',
      zheng: '1 3 2 3 1 3 2 3',
      brass:
        'B3 _ _ _ F#4 _ _ _ | B4 _ A4 _ F#4 _ _ _ | E4 _ _ _ A4 _ C#5 _ | B4 _ _ _ _ _ _ _ |' +
        'D5 _ B4 _ G4 _ _ _ | E5 _ C#5 _ A4 _ _ _ | F#5 _ D5 _ B4 _ F#4 _ | B4 _ _ _ _ _ _ _',
      gong: 'x | . | . | .',
    },
    crackers: {
      ...parade,
      chords: 'Em | G | A | Bm',
      bass: '1 1 1 1',
      zheng: 'B5 G5 E5 G5 B5 G5 E5 B4 | D5 G5 B5 G5 D5 B4 D5 G5 | E5 A5 C#6 A5 E5 C#5 E5 A5 | F#5 . B4 . F#5 . B4 .',
    },
    stalks: {
      ...march,
      chords: 'Em | Em | G | G | A | A | Bm | Bm',
      strings: '*',
      bass: '1 _ _ 1 _ _ 3 _',
      zheng: '1 . 3 . 2 . 3 .',
      erhu: 'B4 _ _ E5 G5 _ F#5 E5 | B4 _ _ _ _ _ . . | D5 _ _ G5 B5 _ A5 G5 | D5 _ _ _ _ _ . . | C#5 _ _ E5 A5 _ G5 E5 | C#5 _ _ _ E5 _ _ _ | F#5 _ _ D5 B4 _ D5 _ | F#5 _ _ _ _ _ _ _',
    },
  },
  order: 'beast crackers stalks crackers',
} satisfies SoundRecipe;
