import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, whirl } from '../../../../tools/sound/band';

/** Music for a boss: a whirlpool, in triple time. */
export default {
  volume: 0.67,
  tempo: 168,
  beats: 3,
  instruments: battleBand,
  sections: {
    whirl: {
      ...whirl,
      chords: 'Em | Em | C | D | Em | Em | Am | Bm | G | D | Am | Em | C | D | Em | Em',
      brass:
        'E4 _ G4 | B4 _ _ | C5 _ G4 | A4 _ _ | B4 _ G4 | E5 _ _ | C5 _ E5 | D5 _ _ |' +
        'D5 _ B4 | A4 _ F#4 | A4 _ C5 | B4 _ _ | E5 _ C5 | F#5 _ D5 | E5 _ _ | _ _ .',
    },
    eye: {
      ...whirl,
      chords: 'C | C | G | G | Am | Am | Bm | Bm',
      brass: 'E5 _ _ | _ _ G4 | D5 _ _ | _ _ G4 | C5 _ _ | E5 _ C5 | B4 _ _ | _ _ _',
    },
    undertow: {
      chords: 'Am | Am | Em | Em | C | C | G | D | Am | Am | Em | Em | C | D | Bm | Bm',
      strings: '*',
      bass: '1 _ _',
      pulse: '1 . 3 . 2 .',
      kick: 'x . . | x . x,',
      hat: '. x, x,',
      brass:
        'C5 _ B4 | A4 _ _ | B4 _ G4 | E4 _ _ | E5 _ D5 | C5 _ _ | D5 _ B4 | A4 _ _ |' +
        'C5 _ E5 | A5 _ _ | G5 _ E5 | B4 _ _ | C5 _ G4 | D5 _ A4 | F#5 _ _ | _ _ _',
    },
  },
  order: 'whirl eye undertow eye',
} satisfies SoundRecipe;
