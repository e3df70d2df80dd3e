/*
 * Plays one singable tune in several settings, with a duel and a countdown between them. The arena
 * pattern lies under each section except clock, which writes its own bass, cowbell and kick. That
 * kick tightens from two hits in the first bar to four, then eight, then thirteen on a grid of
 * sixteen steps, and the three empty steps left over make a gap before cheer. In cheer, Em7 and A
 * share bar seven to leave the last bar for D, so pad has two marks there.
 */
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { arena, arenaBand } from '../../../../tools/sound/bands/arena';

/**
 * Used directly as a section and spread into encore, which keeps this tune, adds a pad and
 * replaces the hits; cheer has its own version of the tune and does not follow changes made here.
 * The hits are placed in the holes of the lead: in bar four they fall on steps eleven and
 * thirteen, while the notes start on five, seven, nine, twelve and fifteen. Moving a note means
 * checking the hits here and in encore.
 */
const chant = {
  ...arena,
  chords: 'D | D | G | A | Bm | G | Em7 | A',
  lead:
    'D5 . D5 . F#5 . . A5 . . F#5 . D5 . . . | . . . . D5 . E5 . F#5 . . E5 . . D5 . |' +
    'B4 . B4 . D5 . . G5 . . D5 . B4 . . . | . . . . C#5 . E5 . A5 . . G5 . . E5 . |' +
    'F#5 . F#5 . B5 . . F#5 . . D5 . B4 . . . | . . . . B4 . D5 . G5 . . F#5 . . D5 . |' +
    'E5 . G5 . B5 . . G5 . . E5 . G5 . . . | A5 . . E5 . . C#5 . E5 . . . . . . .',
  hits: '. | . | . | . . . . . . . . . . * . * . . .',
  crash: 'x | . | . | . | x | . | . | .',
};

/** A contest: the crowd claps, the clock runs, and everybody can sing the tune after one round. */
export default {
  volume: 0.5,
  tempo: 126,
  instruments: arenaBand,
  sections: {
    enter: {
      ...arena,
      chords: 'D | D | G | A',
      lead: '.',
      hits: '* . . . . . * . . . . . . . . . | . . . . . . . . . . *, . * . * .',
      crash: 'x | . | . | .',
    },
    chant,
    encore: { ...chant, pad: '*', hits: '. . . . . . * . . . . . . . * . | . . . * . . . . . . . . * . * .' },
    duel: {
      ...arena,
      chords: 'G | A | F#m7 | Bm7 | G | A | Bm7 | A',
      pad: '*',
      lead:
        'B5 _ _ A5 _ _ G5 _ D5 _ _ _ . . . . | . | A5 _ _ F#5 _ _ E5 _ C#5 _ _ _ . . . . | . |' +
        'B5 _ _ A5 _ _ G5 _ D5 _ _ _ . . . . | . | F#5 _ _ A5 _ _ B5 _ D6 _ _ _ . . . . | C#6 _ _ _ A5 _ _ _ E5 _ _ _ . . . .',
      pluck:
        '. | C#5 . E5 . A5 . . E5 . . C#5 . E5 . A5 . | . | D5 . F#5 . B5 . . F#5 . . D5 . F#5 . A5 . |' +
        '. | C#5 . E5 . A5 . . E5 . . C#5 . E5 . A5 . | . | 1 . 3, . 4 . 3 . . 1 . 4 . 3 . 5',
      crash: 'x | . | . | .',
    },
    clock: {
      chords: 'Em7 | Em7 | A7sus4 | A',
      bass: '1 . . . 1 . . . 1 . . . 1 . . .',
      cowbell: 'x . . . x, . . . x . . . x, . . . | x . x, . x . x, . x . x, . x . x, .',
      kick: 'x . . . x . . . | x . x . x . x . | x x, x x, x x, x x, | x, x, x, x, x, x, x, x, x x, x, x, x . . .',
      pad: '*',
      pluck:
        'B4 . E5, . G5 . E5, . B4 . E5, . G5 . E5, . | D5 . G5, . B5 . G5, . D5 . G5, . B5 . G5, . | D5 . E5, . A5 . E5, . D5 . E5, . A5 . E5, . | C#5 . E5, . A5 . E5, . C#5 . E5 . A5 . C#6 .',
    },
    cheer: {
      ...arena,
      chords: 'D | D | G | A | Bm | G | Em7 A | D',
      pad: '* | * | * | * | * | * | * * | *',
      lead:
        'D5 . D5 . F#5 . . A5 . . F#5 . D5 . . . | . . . . D5 . E5 . F#5 . . A5 . . D6 . |' +
        'B5 . B5 . D6 . . B5 . . G5 . D5 . . . | . . . . C#5 . E5 . A5 . . B5 . . C#6 . |' +
        'D6 . D6 . B5 . . F#5 . . D5 . F#5 . . . | . . . . B4 . D5 . G5 . . B5 . . A5 . |' +
        'G5 . . E5 . . B4 . C#5 . . E5 . . A5 . | D5 . D5 . D5 . . . . . . . . . . .',
      hits: '* . . . . . . . . . . . . . . . | . . . . . . . . . . . . * . * . | * . . . . . . . . . . . . . . . | . . . . . . . . . . . . * . * . | * . . . . . . . . . . . . . . . | . . . . . . . . . . . . * . * . | * . . . . . . . * . . . . . . . | * . * . * . . . . . . . . . . .',
      crash: 'x | . | . | . | x | . | . | .',
    },
  },
  order: 'enter chant duel clock cheer encore',
} satisfies SoundRecipe;
