import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** A boss's music: something with claws comes closer, step by step. */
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
  },
  order: 'steps claws steps claws',
} satisfies SoundRecipe;
