import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { courtBand, procession } from '../../../../tools/sound/bands/court';

/** Music for the fourth room, the dragon king's palace: the court walks in, and a hymn follows. */
export default {
  volume: 0.43,
  tempo: 92,
  room: 3,
  instruments: courtBand,
  sections: {
    gates: {
      ...procession,
      chords: 'D | G/B | A | D',
      strings: '*',
      bass: '1 _ _ _ 1 _ _ _',
      trumpets: 'A4+D5 . A4, A4+D5 _ _ F#5+A4 _ | G5+B4 _ _ _ D5+G4 _ _ _ | E5+A4 . E5+A4, E5+A4 _ _ A5+C#5 _ | F#5+A4 _ _ _ _ _ . .',
      bells: '. | . . . . G5 . D5 . | . | . . . . A5 . F#5 .',
      gong: 'x | . | . | .',
    },
    hymn: {
      ...procession,
      chords: 'D | A/C# | Bm | F#m | G | D/F# | Em7 | A',
      strings: '*',
      bass: '1 _ _ _ 1 _ _ _',
      horns:
        'D4 _ _ F#4 A4 _ _ _ | E4 _ _ A4 C#5 _ _ _ | D5 _ _ C#5 B4 _ F#4 _ | A4 _ _ _ _ _ . . |' +
        'B4 _ _ D5 G4 _ _ _ | A4 _ _ D5 F#4 _ _ _ | G4 _ B4 _ E4 _ G4 _ | A4 _ _ _ _ _ . .',
      zheng: '1, 3 4, 3 5, 4 3, 4',
      bells: '. | . | . | . . . . C#5 . F#5 . | . | . | . | . . . . E5 . A5 .',
    },
    garden: {
      chords: 'Bm7 | Em7 | A7 | D | Bm7 | G | Em7 | A7sus4',
      choir: '*',
      bass: '1 _ _ _ _ _ _ _',
      zheng:
        'B4 D5 F#5 B5, . . F#5, . | B4 E5 G5 B5, . . G5, . | C#5 E5 G5 A5, . . E5, . | A4 D5 F#5 A5, . . F#5, . |' +
        'B4 D5 F#5 B5, . . F#5, . | B4 D5 G5 B5, . . G5, . | B4 E5 G5 B5, . . G5, . | A4 D5 E5 A5, . . . .',
      flute:
        'F#5 _ _ _ _ E5 D5 _ | B4 _ _ _ _ _ D5 _ | E5 _ _ _ _ D5 C#5 _ | A4 _ _ _ _ _ . . |' +
        'D5 _ _ _ _ E5 F#5 _ | B5 _ _ _ A5 _ G5 _ | E5 _ _ _ G5 _ B5 _ | A5 _ _ _ _ _ . .',
      drum: 'x, . . . . . . .',
    },
    throne: {
      ...procession,
      chords: 'D | A/C# | Bm | F#m | G | D/F# | Em7 A7 | D',
      strings: '* | * | * | * | * | * | * * | *',
      choir: '* | * | * | * | * | * | * * | *',
      bass: '1 _ 1, _ 1 _ 3 _',
      violins:
        'D5 _ _ F#5 A5 _ _ _ | E5 _ _ A5 C#6 _ _ _ | D6 _ _ C#6 B5 _ F#5 _ | A5 _ _ _ _ _ F#5 _ |' +
        'B5 _ _ D6 G5 _ _ _ | A5 _ _ D6 F#5 _ _ _ | G5 _ B5 _ C#6 _ E5 _ | D5 _ _ _ _ _ . .',
      trumpets: '. | . . . . A4, E5, A5 _ | . | . . . . F#4, C#5, F#5 _ | . | . . . . A4, D5, F#5 _ | . | . . F#5 . D5+A4 _ _ _',
      horns:
        'D4 _ _ _ F#4 _ _ _ | E4 _ _ _ _ _ _ _ | F#4 _ _ _ D4 _ _ _ | C#4 _ _ _ _ _ _ _ | D4 _ _ _ B3 _ _ _ | D4 _ _ _ _ _ _ _ | E4 _ _ _ C#4 _ _ _ | D4 _ _ _ _ _ . .',
      zheng: '1, 3 4, 3 5, 4 3, 4',
      cymbals: 'x . . . . . . . | . . . . x, . . .',
      gong: 'x | . | . | . | x | . | . | .',
    },
  },
  order: 'gates hymn garden throne',
} satisfies SoundRecipe;
