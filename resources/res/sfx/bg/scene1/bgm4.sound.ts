import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rockBand } from '../../../../../tools/sound/band';

/** Music for the time after the concert, while the prize is counted up. */
export default {
  volume: 0.59,
  tempo: 120,
  instruments: rockBand,
  sections: {
    count: {
      chords: 'Em | D | C | D | Em | D | C | Bm',
      bass: '1 . 1 . 1 . 3 .',
      organ: '*',
      kick: 'x . x .',
      hat: '. x . x . x . x',
      snare: '. . . x | . x . x',
      guitar: '. . . . . . . 1',
      lead: 'B4 _ _ _ | A4 _ F#4 _ | G4 _ E4 _ | F#4 _ A4 _ | B4 _ E5 _ | D5 _ A4 _ | E5 _ C5 _ | B4 _ _ _',
    },
    beat: {
      chords: 'C | G | D | Em | C | G | D | D',
      bass: '1 . 1 . 1 . 3 .',
      organ: '. * . * . * . *',
      kick: 'x . x .',
      hat: 'x x x x x x x x',
      snare: '. x . x | . x . x x x . x',
      lead: 'E5 _ _ _ | D5 _ B4 _ | A4 _ F#4 _ | G4 _ _ _ | G4 _ C5 E5 | D5 _ _ B4 | A4 _ D5 _ | F#5 _ _ _',
    },
  },
  order: 'count beat',
} satisfies SoundRecipe;
