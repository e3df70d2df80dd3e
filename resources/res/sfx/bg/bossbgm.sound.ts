import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge } from '../../../../tools/sound/band';

/** A boss: the game's theme in a minor key, on hammering strings. */
export default {
  volume: 0.67,
  tempo: 152,
  instruments: battleBand,
  sections: {
    alarm: { ...charge, chords: 'Bm | Bm | G | A', crash: 'x | . | . | .' },
    theme: {
      ...charge,
      chords: 'Bm | A | G | A | Bm | G | Em | F#m',
      brass:
        'B4 _ _ C#5 D5 _ F#5 _ | E5 _ _ C#5 A4 _ _ _ | B4 _ _ D5 G5 _ F#5 _ | E5 _ _ _ C#5 _ E5 _ |' +
        'F#5 _ _ E5 D5 _ B4 _ | D5 _ _ _ G5 _ _ _ | B5 _ _ A5 G5 _ E5 _ | F#5 _ _ _ C#5 _ _ _',
      crash: 'x | . | . | . | x | . | . | .',
    },
    chase: {
      ...charge,
      chords: 'Em | Bm | Em | Bm | G | D | A | F#m',
      brass: '. . E4 G4 | B4 _ _ F#4 | . . G4 B4 | D5 _ _ B4 | B4 _ D5 _ | A4 _ F#4 _ | E4 _ A4 _ | C#5 _ _ _',
      crash: 'x | . | . | . | x | . | . | .',
    },
  },
  order: 'alarm theme chase theme',
} satisfies SoundRecipe;
