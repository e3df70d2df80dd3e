import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, march, palaceBand, parade } from '../../../../tools/sound/band';

/** Music for the empress when she fights herself. */
export default {
  volume: 0.6,
  tempo: 134,
  instruments: { ...palaceBand, brass: { ...battleBand.brass, volume: 0.13 } },
  sections: {
    throne: {
      ...march,
      chords: 'Em | Em | C | D | Em | G | Am | Bm',
      strings: '*',
      bass: '1 1 . 1 3 . 1 1',
      zheng: '1 3 2 3 1 3 2 3',
      brass:
        'E4 _ _ . E4 . G4 . | B4 _ _ _ A4 _ G4 _ | E4 _ _ . G4 . C5 . | A4 _ _ _ F#4 _ _ _ |' +
        'E4 _ _ . E4 . G4 . | B4 _ _ _ D5 _ B4 _ | C5 _ _ A4 E4 _ A4 _ | F#4 _ _ _ _ _ . .',
      gong: 'x | . | . | . | x | . | . | .',
    },
    fury: {
      ...parade,
      chords: 'C | D | Em | G | C | D | Bm | Em',
      strings: '*',
      bass: '1 1 1 1 1 1 3 1',
      zheng: '1 2 3 1 2 3 1 2',
      erhu: 'G5 _ _ E5 C6 _ B5 _ | A5 _ _ F#5 D5 _ F#5 _ | G5 _ B5 _ E6 _ D6 _ | B5 _ _ _ _ _ G5 _ | C6 _ _ B5 G5 _ E5 _ | F#5 _ A5 _ D6 _ _ _ | B5 _ _ F#5 D5 _ F#5 _ | E5 _ _ _ _ _ . .',
      brass: 'C4 _ _ _ _ _ . . | D4 _ _ _ _ _ . . | E4 _ _ _ _ _ . . | D4 _ _ _ _ _ . .',
    },
  },
  order: 'throne fury throne fury',
} satisfies SoundRecipe;
