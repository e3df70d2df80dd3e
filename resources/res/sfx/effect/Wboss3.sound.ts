import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge, palaceBand } from '../../../../tools/sound/band';

/** Music while the white tiger has no armour: it crouches, and the drums pause. */
export default {
  volume: 0.68,
  tempo: 128,
  instruments: { ...battleBand, drum: palaceBand.drum },
  sections: {
    crouch: {
      ...charge,
      chords: 'Em | C | D | Bm | Em | C | Am | Bm',
      drum: 'x . . x . . x x',
      brass: 'E4 _ G4 B4 | C5 _ G4 _ | F#4 _ A4 D5 | B4 _ F#4 _ | G4 _ B4 E5 | E5 _ C5 _ | A4 _ C5 E5 | D5 _ _ _',
    },
    wait: {
      chords: 'C | D | Em | Em | C | D | Bm | Bm',
      strings: '*',
      bass: '1 . . 1 . . 1 .',
      pulse: '1 2 3 2 1 2 3 2',
      drum: 'x . . . x . x x',
      hat: '. x . x . x . x',
      brass: 'G4 _ _ _ | A4 _ _ _ | B4 _ _ _ | _ _ E4 G4 | C5 _ _ _ | D5 _ _ _ | F#5 _ _ _ | D5 _ B4 _',
    },
  },
  order: 'crouch wait',
} satisfies SoundRecipe;
