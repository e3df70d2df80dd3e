import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, march, palaceBand } from '../../../../tools/sound/band';

/** Music while the white tiger walks in its armour: iron steps and a horn. */
export default {
  volume: 0.6,
  tempo: 104,
  instruments: { ...battleBand, drum: palaceBand.drum, block: palaceBand.block },
  sections: {
    armour: {
      ...march,
      chords: 'Em | Em | D | D | C | C | Bm | Bm',
      strings: '*',
      bass: '1 . 1 . 1 . 3 .',
      pulse: '1 . 3 . 2 . 3 .',
      snare: '. . . . . . x .',
      brass: 'E4 _ _ _ | B4 _ G4 _ | F#4 _ _ _ | A4 _ D4 _ | E4 _ G4 _ | C5 _ _ _ | B4 _ _ _ | F#4 _ _ _',
    },
    prowl: {
      ...march,
      chords: 'G | D | Am | Em | C | D | Bm | Bm',
      strings: '*',
      bass: '1 . 1 . 1 . 3 .',
      pulse: '1 2 3 2 1 2 3 2',
      snare: '. . . . . . x x',
      brass: 'D4 _ G4 B4 | A4 _ _ F#4 | E4 _ A4 C5 | B4 _ _ _ | E5 _ C5 G4 | F#4 _ A4 D5 | D5 _ B4 _ | F#4 _ _ _',
    },
  },
  order: 'armour prowl',
} satisfies SoundRecipe;
