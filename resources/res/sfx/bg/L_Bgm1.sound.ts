import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, march, palaceBand } from '../../../../tools/sound/band';

/** Music for the sleeping dragon god: deep brass, and bright notes like shining scales. */
export default {
  volume: 0.68,
  tempo: 96,
  instruments: { ...palaceBand, brass: { ...battleBand.brass, attack: 0.08, lowpass: [500, 1800, 1100], volume: 0.17 } },
  sections: {
    scales: {
      ...march,
      chords: 'Bm | G | Em | F#m | Bm | G | A | A',
      strings: '*',
      bass: '1 _ 1 _ 3 _ 1 _',
      zheng: '1 2 3 4 5 4 3 2',
      brass:
        'B3 _ _ _ F#4 _ _ _ | D4 _ _ _ B3 _ D4 _ | E4 _ _ _ G4 _ B4 _ | A4 _ _ _ F#4 _ C#4 _ |' +
        'B3 _ _ _ F#4 _ B4 _ | D5 _ _ _ B4 _ G4 _ | A4 _ _ _ C#5 _ E5 _ | E5 _ _ _ _ _ . .',
      gong: 'x | . | . | .',
    },
    pearl: {
      ...march,
      chords: 'G | D | Em | Bm | G | D | Em | F#m',
      strings: '*',
      bass: '1 _ _ _ 3 _ _ _',
      zheng: '1 . 3 . 5 . 3 .',
      erhu:
        'D5 _ _ _ B5 _ _ _ | A5 _ _ F#5 D5 _ _ _ | E5 _ _ _ G5 _ B5 _ | F#5 _ _ _ _ _ _ _ |' +
        'G5 _ _ _ D5 _ B4 _ | A4 _ _ D5 F#5 _ _ _ | G5 _ _ E5 B4 _ _ _ | C#5 _ _ _ _ _ . .',
    },
  },
  order: 'scales pearl',
} satisfies SoundRecipe;
