/*
 * Describes a piece of five sections with eight chords each, all built on the calypso pattern,
 * whose keys give way to those written after the spread. Lines may cut a bar into different
 * numbers of steps: the pans use sixteen and the whistle of finale eight, so one whistle step
 * lasts as long as two of the pans. The lead moves between instruments: in street the pans play
 * the odd bars and the marimba answers in the even ones, until the pans take the last bar too.
 */
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { calypso, islandBand } from '../../../../tools/sound/bands/island';

/**
 * Used as a section and again inside finale, which only adds a whistle, so edits here change both.
 * The thirds strike on the same steps as the pans, a third or a fourth lower, and a note moved in
 * one line must move in the other. In bar 1 both strike on steps 1, 4, 7, 9, 13 and 15, with gaps
 * of 3, 3, 2, 4, 2 and 2 that fill the sixteen steps. The marimba enters only after the pans have
 * struck their last note of a bar: in bar 6 that is step 9, and it begins on step 11.
 */
const together = {
  ...calypso,
  chords: 'D | G | A7 | D | Bm7 | Em7 | A7 | D',
  pans:
    'F#5 . . F#5 . . A5 . F#5 . . . D5 . E5 . | G5 . . G5 . . B5 . G5 . . . . . B5 . |' +
    'A5 . . A5 . . G5 . E5 . . . C#5 . E5 . | F#5 . . . A5 . . . D6 . . . A5 . . . |' +
    'B5 . . B5 . . D6 . B5 . . . F#5 . A5 . | G5 . . G5 . . B5 . E5 . . . . . . . |' +
    'C#5 . . E5 . . G5 . A5 . . G5 . . E5 . | D5 . . D5 . . D5 . . . . . . . . .',
  thirds:
    'D5 . . D5 . . F#5 . D5 . . . A4 . C#5 . | D5 . . D5 . . G5 . D5 . . . . . G5 . |' +
    'E5 . . E5 . . E5 . C#5 . . . A4 . C#5 . | D5 . . . F#5 . . . A5 . . . F#5 . . . |' +
    'F#5 . . F#5 . . B5 . F#5 . . . D5 . F#5 . | E5 . . E5 . . G5 . B4 . . . . . . . |' +
    'A4 . . C#5 . . E5 . E5 . . E5 . . C#5 . | A4 . . A4 . . A4 . . . . . . . . .',
  marimba: '. | . | . | . | . | . . . . . . . . . . B4, . E5 . G5 . | . | . . . . . . . . D5 . B4 . A4 . F#4 .',
};

/** Music for the first room, a sunny reef: a steel band. Its melody has groups of three notes over an even rhythm. */
export default {
  volume: 0.42,
  tempo: 108,
  instruments: islandBand,
  sections: {
    tune: {
      ...calypso,
      chords: 'D | G | A7 | D | D | G | A7 | D',
      pans:
        'F#5 . . F#5 . . A5 . F#5 . . . D5 . E5 . | G5 . . G5 . . B5 . G5 . . . . . . . |' +
        'E5 . . E5 . . G5 . E5 . . . C#5 . D5 . | F#5 . . . E5 . . . D5 . . . A4 . . . |' +
        'F#5 . . F#5 . . A5 . F#5 . . . D5 . E5 . | G5 . . G5 . . B5 . D6 . . . B5 . . . |' +
        'A5 . . G5 . . E5 . C#5 . . E5 . . G5 . | F#5 . . D5 . . D5 . . . . . . . . .',
      marimba:
        '. | . . . . . . . . . . D5, . B4, . G4 . | . | . . . . . . . . . . F#4, . A4, . D5 . | . | . | . | . . . . . . . . A4 . . D5 . . F#5 .',
    },
    together,
    finale: {
      ...together,
      whistle:
        'A5 _ _ _ F#5 _ _ _ | B5 _ _ _ D6 _ _ _ | C#6 _ _ _ A5 _ _ _ | A5 _ _ _ _ _ . . | F#5 _ _ _ B5 _ _ _ | B5 _ _ _ G5 _ _ _ | A5 _ _ _ C#6 _ _ _ | D6 _ _ _ _ _ . .',
    },
    lagoon: {
      ...calypso,
      chords: 'G | A | F#m7 | Bm7 | G | D/F# | Em7 | A7sus4',
      whistle:
        'B4 _ _ _ _ _ D5 _ G5 _ _ _ _ _ F#5 _ | E5 _ _ _ _ _ C#5 _ A4 _ _ _ _ _ . . |' +
        'A4 _ _ _ _ _ C#5 _ E5 _ _ _ _ _ F#5 _ | D5 _ _ _ _ _ _ _ _ _ _ _ . . . . |' +
        'B4 _ _ _ _ _ D5 _ B5 _ _ _ _ _ A5 _ | A5 _ _ _ _ _ F#5 _ D5 _ _ _ _ _ . . |' +
        'G5 _ _ F#5 _ _ E5 _ D5 _ _ _ B4 _ _ _ | D5 _ _ _ _ _ _ _ E5 _ _ _ _ _ . .',
      pans: '. | . . . . . . . . . . E5, . A5, . E5 . | . | . . . . . . . . F#5 . . D5 . . B4 . | . | . . . . . . . . . . A4, . D5, . F#5 . | . | . . . . . . . . A5 . . G5 . . E5 .',
      conga: '. . D4, . D4 . . A3, . . D4, . D4 . . .',
    },
    street: {
      ...calypso,
      chords: 'D | D | G | D | D | D | Em7 | A7',
      strum: '.',
      pans:
        'D5 . . D5 . . D5 . . . . . . . . . | . | B5 . . A5 . . G5 . . . . . . . . . | . |' +
        'D5 . . D5 . . D5 . . . . . . . . . | . | B4 . . D5 . . E5 . . . . . . . . . | C#5 . E5 . G5 . A5 . B5 . A5 . G5 . E5 .',
      marimba:
        '. | F#5 . . F#5 . . F#5 . . . . . . . . . | . | A5 . . F#5 . . D5 . . . . . . . . . |' +
        '. | F#5 . . A5 . . F#5 . . . . . . . . . | . | .',
      conga: 'A3 . D4, D4 . D4, D4 . A3 A3, D4 . D4, D4 . D4',
    },
  },
  order: 'tune together lagoon street finale',
} satisfies SoundRecipe;
