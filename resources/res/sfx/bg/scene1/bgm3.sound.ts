import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rock, rockBand } from '../../../../../tools/sound/band';

/** The skeleton king's guitar solo. */
export default {
  volume: 0.75,
  tempo: 144,
  instruments: rockBand,
  sections: {
    solo: {
      ...rock,
      chords: 'Bm | G | D | A | Bm | G | Em | A',
      organ: '*',
      lead:
        'F#5 _ _ E5 D5 _ B4 _ | D5 _ _ B4 G4 _ B4 D5 | F#5 _ _ _ A5 _ F#5 _ | E5 _ _ _ C#5 _ A4 _ |' +
        'B4 D5 F#5 B5 F#5 D5 F#5 B5 | D6 _ _ B5 G5 _ D5 _ | E5 G5 B5 G5 E5 G5 B5 D6 | C#6 _ _ _ A5 _ _ _',
      crash: 'x | . | . | .',
    },
    call: { ...rock, chords: 'G | A | Bm | Bm', lead: 'D5 _ G5 _ | C#5 _ A5 _ | B5 _ _ _ | _ _ . .' },
  },
  order: 'solo call solo call',
} satisfies SoundRecipe;
