import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rock, rockBand } from '../../../../../tools/sound/band';

/** Faster rock music for the last moments before the skeleton king is beaten. */
export default {
  volume: 0.75,
  tempo: 156,
  instruments: rockBand,
  sections: {
    rush: {
      ...rock,
      chords: 'Em | G | D | A | Em | G | C | D',
      organ: '*',
      lead:
        'E5 D5 B4 D5 E5 G5 E5 D5 | B4 _ D5 _ G5 _ _ _ | F#5 E5 D5 E5 F#5 A5 F#5 D5 | E5 _ C#5 _ A4 _ _ _ |' +
        'E5 D5 B4 D5 E5 G5 B5 G5 | D5 _ G5 _ B5 _ _ _ | C6 _ G5 _ E5 _ G5 _ | A5 _ _ _ F#5 _ _ _',
    },
    stop: { ...rock, chords: 'C | D | Em | Em', lead: 'G5 _ E5 _ | F#5 _ D5 _ | E5 _ _ _ | . . . .', crash: 'x | . | x | .' },
  },
  order: 'rush stop rush stop',
} satisfies SoundRecipe;
