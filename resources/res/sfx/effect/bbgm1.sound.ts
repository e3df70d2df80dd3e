import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** A boss's music: a hunt at full speed. */
export default {
  volume: 0.67,
  tempo: 160,
  instruments: battleBand,
  sections: {
    hunt: {
      ...charge,
      chords: 'Em | G | D | A | Em | G | Bm | Bm',
      brass:
        'E4 _ _ G4 B4 _ _ _ | D5 _ _ B4 G4 _ _ _ | F#4 _ _ A4 D5 _ _ _ | C#5 _ _ _ A4 _ _ _ |' +
        'E4 _ _ G4 B4 _ _ _ | D5 _ _ E5 G5 _ _ _ | F#5 _ _ D5 B4 _ D5 _ | F#4 _ _ _ _ _ _ _',
    },
    hide: { ...charge, chords: 'C | D | Em | Em', brass: 'G4 _ E4 _ | A4 _ F#4 _ | B4 _ _ _ | . . . .', crash: 'x | . | . | .' },
  },
  order: 'hunt hide hunt hide',
} satisfies SoundRecipe;
