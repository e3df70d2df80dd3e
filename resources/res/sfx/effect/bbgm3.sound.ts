import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** Music for a boss: heroes leave for the fight, in a major key. */
export default {
  volume: 0.67,
  tempo: 144,
  instruments: battleBand,
  sections: {
    heroes: {
      ...charge,
      chords: 'D | A | Bm | G | D | A | G | A',
      brass:
        'D4 _ _ E4 F#4 _ A4 _ | E4 _ _ _ C#4 _ E4 _ | F#4 _ _ G4 F#4 _ D4 _ | B4 _ _ _ G4 _ _ _ |' +
        'A4 _ _ B4 A4 _ F#4 _ | E5 _ _ _ C#5 _ _ _ | D5 _ _ B4 G4 _ B4 _ | A4 _ _ _ C#5 _ E5 _',
    },
    danger: { ...charge, chords: 'Bm | F#m | G | A', brass: 'D5 _ B4 _ | C#5 _ A4 _ | B4 _ D5 _ | E5 _ _ _', crash: 'x | . | x | .' },
    oath: {
      chords: 'G | D | Em | Bm | G | D | A | A',
      strings: '*',
      bass: '1 _ _ _ 1 _ 3 _',
      pulse: '1 2 3 4 3 2 1 2',
      kick: 'x . . . . . x .',
      snare: '. . x . | . . x . | . . x . | . . x . | . . x . | . . x . | . . x . | . . x x, x x x x',
      hat: 'x . x, . x . x, .',
      brass:
        'B4 _ _ _ D5 _ _ _ | A4 _ _ _ F#4 _ A4 _ | G4 _ _ _ B4 _ _ _ | F#4 _ _ _ D4 _ F#4 _ |' +
        'B4 _ _ D5 G5 _ _ _ | F#5 _ _ _ D5 _ A4 _ | C#5 _ _ _ E5 _ _ _ | A4 _ C#5 _ E5 _ _ _',
    },
  },
  order: 'heroes danger oath danger',
} satisfies SoundRecipe;
