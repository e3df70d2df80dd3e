import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge, palaceBand } from '../../../../tools/sound/band';

/** Music while the white tiger runs in its last form. */
export default {
  volume: 0.76,
  tempo: 164,
  instruments: { ...battleBand, drum: palaceBand.drum },
  sections: {
    run: {
      ...charge,
      chords: 'Em | C | D | Bm | Em | C | Am | Bm',
      drum: 'x . x x . x x .',
      brass:
        'E4 _ G4 _ B4 _ E5 _ | E5 _ _ C5 G4 _ _ _ | F#4 _ A4 _ D5 _ F#5 _ | F#5 _ _ D5 B4 _ _ _ |' +
        'G4 _ B4 _ E5 _ G5 _ | G5 _ _ E5 C5 _ _ _ | A4 _ C5 _ E5 _ A5 _ | F#5 _ _ _ D5 _ B4 _',
      crash: 'x | . | . | .',
    },
    leap: { ...charge, chords: 'G | D | Em | Em', brass: 'D5 _ B4 _ | A5 _ F#5 _ | G5 _ _ E5 | B4 _ _ _', crash: 'x | . | x | .' },
  },
  order: 'run leap run leap',
} satisfies SoundRecipe;
