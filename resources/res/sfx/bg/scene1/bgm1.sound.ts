import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { rock, rockBand } from '../../../../../tools/sound/band';

/** Rock music for the skeleton king's first stage. */
export default {
  volume: 0.67,
  tempo: 132,
  instruments: rockBand,
  sections: {
    riff: {
      ...rock,
      chords: 'Em | Em | G | A | Em | Em | C | D',
      lead: '. | . . . . B4 _ D5 _ | E5 _ _ _ D5 _ B4 _ | A4 _ _ _ . . . . | . | . . . . B4 _ D5 _ | E5 _ G5 _ E5 _ _ _ | F#5 _ _ _ D5 _ _ _',
    },
    song: {
      ...rock,
      chords: 'G | D | Em | C | G | D | C | D',
      organ: '*',
      lead: 'D5 _ _ _ B4 _ D5 _ | A4 _ _ _ _ _ F#4 _ | G4 _ _ B4 E5 _ D5 _ | E5 _ _ _ _ _ _ _ | G5 _ _ _ D5 _ B4 _ | F#5 _ _ E5 D5 _ A4 _ | G4 _ C5 _ E5 _ G5 _ | F#5 _ _ _ _ _ _ _',
      crash: 'x | . | . | .',
    },
    jam: {
      chords: 'Am | Em | C | G | Am | Em | D | D',
      organ: '*',
      bass: '1 . . 1 . . 3 .',
      kick: 'x . . . . . x .',
      snare: '. . x . | . . x . | . . x . | . . x . | . . x . | . . x . | . . x . | . . x x, x x x x',
      hat: 'x x, x x, x x, x x,',
      lead:
        'E5 _ _ C5 A4 _ _ _ | B4 _ D5 _ E5 _ _ _ | G5 _ E5 _ C5 _ _ _ | D5 _ _ _ _ _ . . |' +
        'A5 _ _ G5 E5 _ C5 _ | B4 _ _ _ E5 _ G5 _ | F#5 _ A5 _ F#5 _ D5 _ | A4 _ D5 _ F#5 _ A5 _',
    },
  },
  order: 'riff song jam song',
} satisfies SoundRecipe;
