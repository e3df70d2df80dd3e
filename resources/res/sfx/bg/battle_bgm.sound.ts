import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, march, palaceBand, parade } from '../../../../tools/sound/band';

/** Music for a war of the old kingdoms: drums, and a melody to march to. */
export default {
  volume: 0.54,
  tempo: 108,
  instruments: { ...palaceBand, brass: battleBand.brass },
  sections: {
    banners: {
      ...march,
      chords: 'Em | G | D | Em | C | G | D | Em',
      strings: '*',
      bass: '1 . 1 1 3 . 1 .',
      zheng: '1 3 2 3 4 3 2 3',
      brass:
        'B3 _ E4 _ G4 _ _ A4 | B4 _ _ _ G4 _ D4 _ | A4 _ _ B4 A4 _ F#4 _ | E4 _ _ _ _ _ _ _ |' +
        'G4 _ _ A4 C5 _ E5 _ | D5 _ _ _ B4 _ G4 _ | F#4 _ A4 _ D5 _ A4 _ | B4 _ _ _ _ _ _ _',
    },
    horses: {
      ...parade,
      chords: 'Em | D | C | Bm | Em | G | D | Em',
      strings: '*',
      bass: '1 . 1 1 3 . 1 .',
      zheng:
        'E5 . G5 E5 B4 . E5 G5 | F#5 . A5 F#5 D5 . A4 D5 | E5 . G5 E5 C5 . G4 C5 | D5 . F#5 D5 B4 . . . |' +
        'G5 . B5 G5 E5 . B4 E5 | D5 . G5 . B5 . G5 D5 | F#5 . A5 . F#5 . D5 . | E5 . . . . . . .',
      brass: 'E4 _ _ _ | _ _ F#4 _ | G4 _ _ _ | F#4 _ _ _ | B4 _ _ _ | D5 _ B4 _ | A4 _ _ _ | B4 _ _ _',
    },
    night: {
      chords: 'C | D | Em | Em | C | D | G | Bm',
      strings: '*',
      bass: '1 _ _ _',
      zheng: '1 2 3 4 5 4 3 2',
      erhu: 'E5 _ _ _ G5 _ E5 _ | F#5 _ _ _ D5 _ _ _ | E5 _ _ D5 B4 _ _ _ | G4 _ _ _ B4 _ _ _ | E5 _ _ _ G5 _ C6 _ | A5 _ _ _ F#5 _ D5 _ | G5 _ _ F#5 D5 _ B4 _ | D5 _ _ _ _ _ _ _',
      drum: 'x . . . . . x x',
    },
  },
  order: 'banners night horses',
} satisfies SoundRecipe;
