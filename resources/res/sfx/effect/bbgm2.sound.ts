import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** Music for a boss: a beast with claws comes closer, step by step. */
export default {
  volume: 0.67,
  tempo: 126,
  instruments: battleBand,
  sections: {
    steps: {
      ...charge,
      chords: 'Bm | Bm | G | A | Bm | Bm | Em | A',
      kick: 'x . x . x . x x',
      brass:
        'B3 _ D4 _ F#4 _ _ _ | E4 D4 B3 _ _ _ _ _ | B3 _ D4 _ G4 _ _ _ | E4 _ C#4 _ A3 _ _ _ |' +
        'F#4 _ B4 _ D5 _ _ _ | C#5 B4 F#4 _ _ _ _ _ | G4 _ B4 _ E5 _ _ _ | C#5 _ _ _ E5 _ _ _',
    },
    claws: { ...charge, chords: 'G | A | Bm | Bm', brass: 'D5 _ B4 _ | E5 _ C#5 _ | F#5 _ _ _ | _ _ _ _', crash: 'x | . | x | .' },
    hides: {
      chords: 'Em | G | Bm | F#m | Em | G | A | A',
      strings: '*',
      bass: '1 . . 1 . . 1 .',
      pulse: '1 . 3 . 2 . 3 .',
      kick: 'x . . x, . . . .',
      hat: '. . x, . . . x, .',
      snare: '. | . | . | . | . | . | . | . . . . x x x x',
      brass:
        '. . . . G4 _ B4 _ | D5 _ _ _ _ _ . . | F#4 _ _ _ B4 _ D5 _ | C#5 _ _ _ _ _ . . |' +
        'G4 _ B4 _ E5 _ _ _ | D5 _ _ B4 G4 _ _ _ | A4 _ C#5 _ E5 _ _ _ | _ _ _ _ E4 F#4 A4 C#5',
    },
  },
  order: 'steps claws hides claws',
} satisfies SoundRecipe;
