import { brass } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { palaceBand } from '../../../../tools/sound/band';

/** Music for the black tortoise, slow and heavy. */
export default {
  volume: 0.69,
  tempo: 76,
  instruments: { ...palaceBand, horn: { ...brass, lowpass: [400, 1500, 900], attack: 0.1, volume: 0.2, reverb: 0.4 } },
  sections: {
    walk: {
      chords: 'Em | Em | C | D | Em | G | Am | Bm',
      strings: '*',
      bass: '1 _ _ _ 1 _ _ _',
      drum: 'x . . x x . . .',
      gong: 'x | . | . | .',
      zheng: '. . 3 . . . 4 . | . . 5 . 4 . 3 .',
      horn: 'E4 _ _ G4 | B4 _ _ _ | G4 _ E4 _ | F#4 _ _ _ | E4 _ _ B4 | D5 _ _ _ | C5 _ A4 _ | B4 _ _ _',
    },
    shell: {
      chords: 'C | G | D | Em | C | G | Am | Bm',
      strings: '*',
      bass: '1 _ _ 1 3 _ _ _',
      drum: 'x . . x x . x .',
      zheng: '1 2 3 4 5 4 3 2',
      flute: 'E5 _ _ G5 | D5 _ _ _ | F#5 _ A5 _ | G5 _ E5 _ | E5 _ C5 _ | B4 _ D5 _ | E5 _ _ C5 | D5 _ _ _',
      block: '. . x . . . x .',
    },
  },
  order: 'walk shell',
} satisfies SoundRecipe;
