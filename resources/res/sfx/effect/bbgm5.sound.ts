import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** Music for a boss: first only drums, and then all instruments. */
export default {
  volume: 0.67,
  tempo: 138,
  instruments: battleBand,
  sections: {
    drums: {
      chords: 'Em | Em | Em | Em',
      bass: '1 . . 1 . . 1 .',
      kick: 'x x . x x . x x',
      snare: '. . x . . x . x',
      crash: 'x | . | . | .',
    },
    giant: {
      ...charge,
      chords: 'Em | D | C | D | Em | D | C | Bm',
      brass:
        'E4 _ _ _ B4 _ _ _ | A4 _ F#4 _ D4 _ _ _ | G4 _ _ _ E5 _ _ _ | D5 _ A4 _ F#4 _ _ _ |' +
        'G4 _ _ A4 B4 _ E5 _ | D5 _ _ _ F#4 _ A4 _ | G4 _ C5 _ E5 _ G5 _ | F#5 _ _ _ D5 _ _ _',
    },
    shadow: {
      chords: 'Am | Em | C | G | Am | Em | C | D',
      strings: '*',
      bass: '1 . . 1 . . 1 .',
      kick: 'x . . . x . . x,',
      snare: '. . . x',
      brass:
        'A3 _ _ _ E4 _ _ _ | G4 _ _ _ _ _ . . | C4 _ _ _ G4 _ _ _ | B4 _ _ _ _ _ . . |' +
        'A4 _ _ _ C5 _ E5 _ | B4 _ _ _ G4 _ _ _ | C5 _ _ _ E5 _ _ _ | D5 _ F#5 _ A5 _ _ _',
    },
  },
  order: 'drums giant shadow giant',
} satisfies SoundRecipe;
