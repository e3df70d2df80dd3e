import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass, palaceBand } from '../../../../tools/sound/band';

/** Calm music for the weaver girl and her starry sky. */
export default {
  volume: 0.53,
  tempo: 72,
  beats: 3,
  instruments: { ...palaceBand, glass: { ...glass, volume: 0.09, pan: -0.3, reverb: 0.5 } },
  sections: {
    loom: {
      chords: 'G | D | Em | Bm | C | G | Am | D',
      strings: '*',
      bass: '1 _ _',
      zheng: '1 2 3 4 3 2',
      erhu: 'B4 _ _ D5 G5 _ | F#5 _ _ _ D5 _ | E5 _ _ G5 B5 _ | F#5 _ _ _ _ _ | G5 _ _ E5 C5 _ | B4 _ _ _ D5 _ | E5 _ _ C5 A4 _ | D5 _ _ _ _ _',
      glass: '. | . . . . A6 . | . | . . . F#6 . D7',
    },
    stars: {
      chords: 'C | D | Bm | Em | C | D | G | G',
      strings: '*',
      bass: '1 _ 3',
      zheng: '1 2 3 4 5 4',
      flute:
        'G5 _ _ E5 G5 _ | A5 _ _ F#5 A5 _ | B5 _ _ _ F#5 _ | G5 _ _ _ E5 _ | E5 _ G5 _ C6 _ | B5 _ A5 _ F#5 _ | G5 _ _ _ _ _ | _ _ _ _ . .',
      glass: '. . . D7 . B6 | .',
    },
  },
  order: 'loom stars loom stars',
} satisfies SoundRecipe;
