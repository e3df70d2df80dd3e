import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { palaceBand } from '../../../../tools/sound/band';

/** Music for the white-bone lady: a bowed string over a cold deep tone, and wood that clicks like bones. */
export default {
  volume: 0.6,
  tempo: 84,
  instruments: palaceBand,
  sections: {
    mist: {
      chords: 'Em | Em | C | Bm | Em | Em | C | Bm',
      strings: '*',
      bass: '1 _ _ _',
      zheng: '1 . . 3 . . 2 . | . . 5 . 4 . . .',
      erhu:
        'B4 _ _ _ E5 _ _ _ | G5 _ F#5 E5 B4 _ _ _ | C5 _ _ _ E5 _ _ _ | D5 _ _ _ F#4 _ _ _ |' +
        'B4 _ _ _ E5 _ G5 _ | B5 _ _ A5 G5 _ E5 _ | E5 _ _ _ C5 _ _ _ | B4 _ _ _ _ _ . .',
      block: 'x . x x . . x . | . . x . x x . .',
      drum: 'x . . .',
      gong: 'x | . | . | .',
    },
    bones: {
      chords: 'C | D | Em | Em | Am | Em | C | Bm',
      strings: '*',
      bass: '1 _ _ 1 3 _ _ _',
      zheng: '1 2 3 4 5 4 3 2',
      erhu:
        'E5 _ _ _ G5 _ _ _ | F#5 _ _ _ D5 _ A4 _ | B4 _ _ _ _ _ E5 F#5 | G5 _ _ _ E5 _ _ _ |' +
        'A5 _ _ _ C6 _ A5 _ | G5 _ _ _ E5 _ B4 _ | C5 _ _ E5 G5 _ _ _ | F#5 _ _ _ _ _ . .',
      block: 'x x . x . . x . | . . x . x x . x',
      drum: 'x . . x',
    },
  },
  order: 'mist bones',
} satisfies SoundRecipe;
