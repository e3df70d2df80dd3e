import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { palaceBand } from '../../../../tools/sound/band';

/** The fourth room, before the dragon's palace: strings are plucked and bowed over drums from the deep. */
export default {
  volume: 0.43,
  tempo: 88,
  instruments: palaceBand,
  sections: {
    gate: {
      chords: 'Bm7 | Gmaj7 | D | A | Bm7 | Gmaj7 | A7sus4 | Bm7',
      strings: '*',
      bass: '1 _ _ _ 1 _ 3 _',
      zheng:
        'B4 . D5 E5 F#5 . . . | E5 D5 B4 . A4 . B4 . | A4 . D5 . F#5 . E5 D5 | E5 . . . . . . . |' +
        'B4 . D5 E5 F#5 . A5 . | B5 A5 F#5 . E5 . D5 . | E5 . D5 . B4 . A4 . | B4 . . . . . . .',
      drum: 'x . . . x . x . | x . . . . . x x',
      block: '. . x . . . x .',
      gong: 'x | . | . | . | . | . | . | .',
    },
    throne: {
      chords: 'G | A | Bm7 | Bm7 | G | A | D | F#m7',
      strings: '*',
      bass: '1 _ _ 1 3 _ _ _',
      zheng: '1 2 3 4 5 4 3 2',
      erhu:
        'B4 _ D5 _ G5 _ F#5 _ | E5 _ _ _ C#5 _ E5 _ | F#5 _ _ _ _ _ E5 D5 | B4 _ _ _ _ _ _ _ |' +
        'D5 _ G5 _ B5 _ A5 _ | A5 _ _ _ E5 _ _ _ | F#5 _ _ E5 D5 _ A4 _ | C#5 _ _ _ _ _ _ _',
      drum: 'x . . x . . x . | x . . x . x x .',
      block: '. . x . . . x .',
    },
    feast: {
      chords: 'Bm7 | A | G | F#m7 | Em7 | Bm7 | A7sus4 | Bm7',
      strings: '*',
      bass: '1 _ _ 1 3 _ _ _',
      zheng:
        'F#5 . F#5 E5 D5 . B4 . | E5 . E5 D5 C#5 . A4 . | D5 . B4 D5 G5 . F#5 D5 | C#5 . . . A4 . C#5 . |' +
        'E5 . G5 . B5 . A5 G5 | F#5 . . D5 B4 . . . | D5 . E5 . A5 . E5 D5 | B4 . . . . . . .',
      flute: '. | . | . | . . E5 C#5 | . | . . F#5 D5 | . | D5 _ F#5 _',
      drum: 'x . . x . . x . | x . . x . x x .',
      block: '. . x . x . x .',
    },
    garden: {
      chords: 'Em7 | Bm7 | Em7 | Bm7 | G | D | A7sus4 | A',
      strings: '*',
      bass: '1 _ _ _',
      zheng: '1 . 3 . 5 . 3 . | 5 . 4 . 3 . 1 .',
      flute:
        'B5 _ _ A5 G5 _ E5 _ | F#5 _ _ _ D5 _ B4 _ | E5 _ _ F#5 G5 _ B5 _ | F#5 _ _ _ _ _ _ _ |' +
        'B5 _ _ A5 G5 _ D5 _ | F#5 _ _ _ A5 _ _ _ | D5 _ _ E5 G5 _ E5 _ | E5 _ _ _ C#5 _ _ _',
      block: '. . . . . . x .',
    },
  },
  order: 'gate throne garden feast',
} satisfies SoundRecipe;
