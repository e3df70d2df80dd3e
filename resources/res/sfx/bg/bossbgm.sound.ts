/*
 * Sets out the parts as bars of text and names their playing order, with chords and melody lines
 * for each section. All sections but stalk start from the storm pattern, and a key written after
 * the spread replaces storm's key of the same name. The stalk section takes nothing from storm, so
 * its drums and bass are spelled out in place. The order string picks sections by key and plays
 * summit twice. In again and summit the horns have the same tune, written with eight and sixteen
 * steps a bar, so each note fills half a bar in both.
 */
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { storm, stormBand } from '../../../../tools/sound/bands/storm';

/**
 * Shared by two sections: used as it is under its own name, and spread into again, which adds
 * horns and growl but keeps this brass. A change here reaches both, while summit has its own copy
 * of the chords and must be edited by hand. Bar seven holds two chords, so strings needs two marks
 * there, and the brass follows: of its sixteen steps, E5 starts the Em half and A5, on step nine,
 * starts the F#m half.
 */
const blows = {
  ...storm,
  chords: 'Bm | G | D | A | Bm | G | Em F#m | Bm',
  strings: '* | * | * | * | * | * | * * | *',
  brass:
    'B4 . B4 B4 . . D5 . F#5 _ _ _ _ _ . . | G5 _ _ _ _ _ F#5 _ D5 _ _ _ B4 _ _ _ |' +
    'A4 . A4 A4 . . D5 . F#5 _ _ _ _ _ . . | E5 _ _ _ C#5 _ _ _ A4 _ _ _ _ _ . . |' +
    'B4 . B4 B4 . . D5 . F#5 _ _ _ _ _ A5 _ | B5 _ _ _ A5 _ _ _ G5 _ _ _ D5 _ _ _ |' +
    'E5 _ _ G5 _ _ B5 _ A5 _ _ F#5 _ _ C#5 _ | B4 . B4 B4 . . B4 . B4 . . . . . . .',
  crash: 'x | . | . | . | x | . | . | .',
};

/** Music for a boss: three loud chords and a cry, over fast strings. */
export default {
  volume: 0.62,
  tempo: 150,
  instruments: stormBand,
  sections: {
    alarm: {
      ...storm,
      chords: 'Bm | Bm | G | A',
      growl: '1 _ _ _ | _ _ _ .',
      horns:
        'F#4 _ _ _ _ _ _ _ _ _ _ _ _ _ . . | . . . . . . . . . . B3 . D4 . F#4 . | G4 _ _ _ _ _ _ _ _ _ _ _ B4 _ _ _ | A4 _ _ _ _ _ _ _ E5 _ _ _ C#5 _ _ _',
      crash: 'x | . | . | .',
    },
    blows,
    again: {
      ...blows,
      horns:
        'F#4 _ _ _ D4 _ _ _ | G4 _ _ _ B4 _ _ _ | A4 _ _ _ F#4 _ _ _ | E4 _ _ _ C#4 _ _ _ | D4 _ _ _ F#4 _ _ _ | G4 _ _ _ B4 _ _ _ | G4 _ _ _ A4 _ _ _ | F#4 _ _ _ . . . .',
      growl: '1 _ _ _ _ _ _ .',
    },
    chase: {
      ...storm,
      chords: 'Em | Em | Bm | Bm | G | A | F#m | F#m',
      strings: '*',
      horns:
        'E4 _ _ _ _ _ G4 _ B4 _ _ _ _ _ . . | . | F#4 _ _ _ _ _ B4 _ D5 _ _ _ _ _ . . | . |' +
        'D5 _ _ _ _ _ B4 _ G4 _ _ _ _ _ . . | E5 _ _ _ _ _ C#5 _ A4 _ _ _ _ _ . . | F#4 _ _ _ A4 _ _ _ C#5 _ _ _ _ _ . . | .',
      brass:
        '. | . . . . E5 . E5, E5 . . G5 . E5 . B4 . | . | . . . . F#5 . F#5, F#5 . . B5 . F#5 . D5 . |' +
        '. | . | . | . . . . C#5 . C#5, C#5 . . F#5 . A5 . F#5 .',
      crash: 'x | . | . | . | x | . | . | .',
    },
    summit: {
      ...storm,
      chords: 'Bm | G | D | A | Bm | G | Em F#m | Bm',
      choir: '* | * | * | * | * | * | * * | *',
      growl: '1 _ _ _ | 1 _ _ _ | 1 _ _ _ | 1 _ _ _ | 1 _ _ _ | 1 _ _ _ | 1 _ 1 _ | 1 _ _ _',
      brass:
        'B4+F#5 . B4+F#5 B4+F#5 . . D5+B5 . F#5+B5 _ _ _ _ _ . . | G5+B5 _ _ _ D5+A5 _ _ _ D5+G5 _ _ _ B4+D5 _ _ _ |' +
        'A4+F#5 . A4+F#5 A4+F#5 . . D5+A5 . F#5+A5 _ _ _ _ _ . . | E5+A5 _ _ _ C#5+E5 _ _ _ A4+C#5 _ _ _ _ _ . . |' +
        'B4+F#5 . B4+F#5 B4+F#5 . . D5+B5 . F#5+B5 _ _ _ _ _ A5 _ | D5+B5 _ _ _ A5 _ _ _ B4+G5 _ _ _ D5 _ _ _ |' +
        'B4+E5 _ _ G5 _ _ B5 _ C#5+A5 _ _ F#5 _ _ C#5 _ | B4+F#5 . B4+F#5 B4+F#5 . . B4+F#5 . B4+F#5 . . . . . . .',
      horns:
        'F#4 _ _ _ _ _ _ _ D4 _ _ _ _ _ _ _ | G4 _ _ _ _ _ _ _ B4 _ _ _ _ _ _ _ | A4 _ _ _ _ _ _ _ F#4 _ _ _ _ _ _ _ | E4 _ _ _ _ _ _ _ C#4 _ _ _ _ _ _ _ |' +
        'D4 _ _ _ _ _ _ _ F#4 _ _ _ _ _ _ _ | G4 _ _ _ _ _ _ _ B4 _ _ _ _ _ _ _ | G4 _ _ _ _ _ _ _ A4 _ _ _ _ _ _ _ | F#4 _ _ _ _ _ _ _ . . . . . . . .',
      crash: 'x | . | . | . | x | . | . | .',
    },
    stalk: {
      chords: 'Bm | Bm | G | F#m',
      growl: '1 _ _ _ _ _ . .',
      bass: '1 . . . . . 1, 1 | 1 . . . . . 3 1',
      taiko: 'x . . x . . x . x . . . . . x, x, | x . . x . . x . x . x, x, x x, x x',
      choir: '. | * _ _ _ | . | * _ _ _',
      hammers: '. | . . . . . . . . . . . . 1 3, 4, 3',
    },
  },
  order: 'alarm blows chase summit stalk again summit',
} satisfies SoundRecipe;
