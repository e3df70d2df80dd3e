import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { battleBand, march, palaceBand, parade } from '../../../../tools/sound/band';

/** The white tiger comes down from the mountain: drums that get louder, and a horn. */
export default {
  volume: 0.68,
  tempo: 112,
  instruments: { ...palaceBand, brass: battleBand.brass },
  sections: {
    mountain: {
      ...march,
      chords: 'Em | Em | C | D | Em | G | D | Em',
      strings: '*',
      bass: '1 _ 1 _ 1 _ 3 _',
      brass:
        'E4 _ _ _ B4 _ _ _ | E5 _ _ _ _ _ D5 B4 | C5 _ _ _ G4 _ _ _ | A4 _ _ _ F#4 _ A4 _ | B4 _ _ _ E5 _ _ _ | G5 _ _ _ D5 _ B4 _ | A4 _ _ _ F#4 _ _ _ | E4 _ _ _ _ _ _ _',
      cymbals: '. . . . . . . x',
      gong: 'x | . | . | .',
    },
    name: {
      ...parade,
      chords: 'C | D | Em | G | C | D | Em | Em',
      strings: '*',
      bass: '1 . 1 . 1 . 3 .',
      zheng: '1 3 2 3 4 3 2 3',
      brass: 'G4 _ C5 E5 | D5 _ A4 _ | B4 _ E5 G5 | D5 _ _ _ | E5 _ C5 G4 | F#4 _ A4 D5 | E5 _ _ _ | _ _ B4 _',
    },
  },
  order: 'mountain name',
} satisfies SoundRecipe;
