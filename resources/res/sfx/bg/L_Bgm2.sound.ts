import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, charge, palaceBand } from '../../../../tools/sound/band';

/** Music for the angry dragon god: the same melody, twice as fast. */
export default {
  volume: 0.76,
  tempo: 150,
  instruments: { ...battleBand, drum: palaceBand.drum, gong: palaceBand.gong },
  sections: {
    wrath: {
      ...charge,
      chords: 'Bm | G | Em | F#m | Bm | G | A | A',
      drum: 'x . x x . x x .',
      brass:
        'B3 _ _ _ F#4 _ _ _ | D4 _ _ _ B3 _ D4 _ | E4 _ _ _ G4 _ B4 _ | A4 _ _ _ F#4 _ C#4 _ |' +
        'B4 _ _ _ F#5 _ B4 _ | D5 _ _ _ B4 _ G4 _ | A4 _ _ _ C#5 _ E5 _ | E5 _ _ _ A5 _ E5 _',
      gong: 'x | . | . | .',
    },
    storm: {
      ...charge,
      chords: 'G | D | Em | Bm | G | D | Em | F#m',
      brass: 'B4 _ D5 _ | A4 _ F#4 _ | G4 _ B4 _ | F#4 _ _ _ | D5 _ G5 _ | F#5 _ D5 _ | E5 _ B4 _ | C#5 _ _ _',
      crash: 'x | . | . | .',
    },
    lightning: {
      ...charge,
      chords: 'Em | F#m | Bm | Bm | Em | F#m | G | A',
      drum: 'x . x x . x x .',
      brass: 'G5 _ E5 _ | F#5 _ C#5 _ | D5 _ B4 F#4 | B4 _ _ _ | B4 _ E5 G5 | A5 _ F#5 _ | D5 _ G5 B5 | A5 _ E5 _',
      crash: 'x | . | . | .',
    },
  },
  order: 'wrath storm wrath lightning',
} satisfies SoundRecipe;
