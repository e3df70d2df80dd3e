/*
 * Describes a piece with two beats in a bar and six steps in its melodies, so three steps make a
 * beat. Where a bar has two chords, they share the steps: in bar 15 of quay, G5 and E5 fall on Em,
 * then C#5 and A4 on F#m. Sections that spread shanty put their own keys after it, because the
 * later key wins. The stamp section doesn't spread it and so writes out its own bass and
 * percussion.
 */
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { harbourBand, shanty } from '../../../../tools/sound/bands/harbour';

/**
 * Serves as a section of its own and as the ground of horizon, which lays a fiddle line over it,
 * so new chords here must also suit that fiddle. Horn and whistle have sixteen bars each, one for
 * each chord. Up to bar 14 the whistle rests in the odd bars and answers in the second half of the
 * even ones: in bar 2 the horn holds B4 while D6, B5 and G5 sound above it.
 */
const lookout = {
  ...shanty,
  chords: 'G | G | A | A | Bm | Bm | D/F# | D | G | G | Em7 | Em7 | A7sus4 | A7sus4 | A | A',
  strings: '*',
  horn:
    'D4 _ _ _ _ G4 | B4 _ _ _ _ _ | C#5 _ _ B4 _ A4 | E4 _ _ _ _ . |' +
    'F#4 _ _ _ _ B4 | D5 _ _ _ _ _ | A4 _ _ D5 _ F#5 | F#5 _ _ D5 _ . |' +
    'G5 _ _ _ _ D5 | B4 _ _ _ _ _ | E5 _ _ D5 _ B4 | G4 _ _ B4 _ . |' +
    'D5 _ _ _ _ _ | E5 _ _ D5 _ _ | C#5 _ _ _ _ _ | E5 _ _ _ _ .',
  whistle:
    '. | . . . D6, B5, G5, | . | . . . C#6, A5, E5, | . | . . . F#5, B5, D6, | . | . . . A5, F#5, D5, |' +
    '. | . . . B5, D6, B5, | . | . . . B5, G5, E5, | . | . . . A5 B5 D6 | C#6 _ A5 E5 _ A5 | C#6 _ _ _ _ .',
  boots: '. . . x, . .',
};

/** Music for the third room, an old harbour: a song of sailors, with a dramatic part in the middle. */
export default {
  volume: 0.43,
  tempo: 106,
  beats: 2,
  instruments: harbourBand,
  sections: {
    quay: {
      ...shanty,
      chords: 'Bm | Bm | A | A | Bm | G | A | Bm | D | D | A | A | G | D | Em F#m | Bm',
      box:
        'F#5 _ F#5 F#5 E5 D5 | B4 _ D5 F#5 _ . | E5 _ E5 E5 D5 C#5 | A4 _ C#5 E5 _ . |' +
        'F#5 _ F#5 F#5 E5 D5 | G5 _ F#5 D5 _ B4 | C#5 _ E5 A5 _ E5 | F#5 _ _ B4 _ . |' +
        'A5 _ A5 A5 G5 F#5 | D5 _ F#5 A5 _ . | A5 _ G5 E5 _ C#5 | E5 _ _ _ _ . |' +
        'B5 _ B5 B5 A5 G5 | F#5 _ A5 D5 _ F#5 | G5 _ E5 C#5 _ A4 | B4 _ _ B4 _ .',
    },
    fiddlers: {
      ...shanty,
      chords: 'Bm | Bm | A | A | Bm | G | A | Bm | D | D | A | A | G | D | Em F#m | Bm',
      fiddle:
        'F#5 _ F#5 F#5 E5 D5 | B4 D5 F#5 B5 _ A5 | E5 _ E5 E5 D5 C#5 | A4 C#5 E5 A5 _ G5 |' +
        'F#5 _ F#5 F#5 E5 D5 | G5 B5 G5 D5 _ B4 | C#5 E5 A5 C#6 _ A5 | B5 _ _ F#5 _ . |' +
        'A5 _ A5 A5 G5 F#5 | D5 F#5 A5 D6 _ . | C#6 _ A5 E5 _ C#5 | E5 _ _ A5 _ . |' +
        'B5 _ B5 B5 A5 G5 | F#5 A5 D6 A5 _ F#5 | G5 E5 B4 C#5 _ A4 | B4 _ _ B4 _ .',
      box: '*, _ _ *, _ .',
      horn: '. | . . . B3 _ D4 | E4 _ _ _ _ . | . | . | . . . B3 _ D4 | E4 _ _ _ _ . | D4 _ _ B3 _ .',
    },
    lookout,
    horizon: {
      ...lookout,
      fiddle:
        'B5 _ _ _ _ D6 | D6 _ _ B5 _ _ | C#6 _ _ _ _ _ | A5 _ _ _ _ . | F#5 _ _ _ _ B5 | B5 _ _ F#5 _ _ | A5 _ _ _ _ _ | D6 _ _ A5 _ . |' +
        'B5 _ _ _ _ _ | D6 _ _ _ _ _ | B5 _ _ _ _ _ | G5 _ _ B5 _ . | A5 _ _ _ _ _ | G5 _ _ _ _ _ | A5 _ _ _ _ _ | C#6 _ _ _ _ .',
    },
    stamp: {
      chords: 'Bm | Bm | A | A | G | G | F#m | F#m',
      bass: '1 _ . . . . | . . . 1 3 4',
      drum: 'x . . x . x | x . x x . .',
      boots: 'x . . x . . | x . x x . x',
      tambourine: '. . x . . x',
      box: 'F#5+D5 . F#5+D5 F#5+D5 . . | . | E5+C#5 . E5+C#5 E5+C#5 . . | . | D5+B4 . D5+B4 G5+D5 . . | . | C#5+A4 . C#5+A4 F#5+C#5 . . | .',
      fiddle: '. | . . . B4 C#5 D5 | . | . . . A4 B4 C#5 | . | . . . B4 D5 G5 | . | . . . C#5 E5 A5',
    },
  },
  order: 'quay lookout stamp fiddlers horizon',
} satisfies SoundRecipe;
