import { flute } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** Fast music for the escape with the treasure. */
export default {
  volume: 0.6,
  tempo: 148,
  instruments: { ...battleBand, flute: { ...flute, volume: 0.17, reverb: 0.3 } },
  sections: {
    run: {
      ...charge,
      chords: 'D | D | G | A | Bm | F#m | G | A',
      flute:
        'D5 _ F#5 _ A5 _ F#5 _ | D6 _ _ A5 F#5 _ _ _ | B5 _ G5 _ D5 _ G5 _ | A5 _ _ _ E5 _ _ _ |' +
        'D5 _ F#5 _ B5 _ F#5 _ | A5 _ _ F#5 C#5 _ _ _ | D5 _ G5 _ B5 _ D6 _ | C#6 _ _ _ A5 _ _ _',
    },
    jump: {
      ...charge,
      chords: 'G | A | D | Bm | Em | G | A | A',
      brass: 'B4 _ D5 _ | C#5 _ E5 _ | F#5 _ _ D5 | B4 _ _ _ | G4 _ B4 _ | D5 _ G5 _ | E5 _ _ _ | _ _ . .',
    },
  },
  order: 'run jump run',
} satisfies SoundRecipe;
