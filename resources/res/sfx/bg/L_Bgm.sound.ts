/*
 * Describes a piece in four sections, played in the sequence that order gives. The players are the
 * storm band, with zheng and gong taken from the court band. Chords and melodies are separate
 * strings that run side by side, so each bar of a melody must suit the chord at the same place.
 */
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { courtBand } from '../../../../tools/sound/bands/court';
import { storm, stormBand } from '../../../../tools/sound/bands/storm';

/**
 * Two sections share this part, so a change here is heard in both: flight spreads it and sets only
 * strings, choir and horns anew. For five bars the brass follows the horns of bed an octave
 * higher: B3 to F#4 becomes B4 to F#5.
 */
const rise = {
  ...storm,
  chords: 'Bm | G | Em | F#m | Bm | G | A | A',
  strings: '*',
  zheng: '1 2 3 4 5 4 3 2',
  brass:
    'B4 _ _ B4, F#5 _ _ _ | D5 _ _ _ B4 _ D5 _ | E5 _ _ E5, G5 _ B5 _ | A5 _ _ _ F#5 _ C#5 _ |' +
    'B4 _ _ B4, F#5 _ B5 _ | B5 _ _ _ G5 _ D5 _ | E5 _ _ E5, A5 _ C#6 _ | C#6 _ _ _ A5 _ E5 _',
  crash: 'x | . | . | . | x | . | . | .',
};

/** Music for the dragon god when he wakes up. His melody begins deep, and more and more instruments join it. */
export default {
  volume: 0.62,
  tempo: 104,
  room: 3,
  instruments: { ...stormBand, zheng: courtBand.zheng, gong: courtBand.gong },
  sections: {
    bed: {
      chords: 'Bm | G | Em | F#m | Bm | G | A | A',
      growl: '1 _ _ _ _ _ _ .',
      choir: '*',
      taiko: 'x . . x, . . x . x . . . . . x, x,',
      zheng: '. . 3, . 4, . 5, . | . . 5, . 4, . 3, .',
      horns:
        'B3 _ _ _ F#4 _ _ _ | D4 _ _ _ B3 _ D4 _ | E4 _ _ _ G4 _ B4 _ | A4 _ _ _ F#4 _ C#4 _ |' +
        'B3 _ _ _ F#4 _ B4 _ | D5 _ _ _ B4 _ G4 _ | A4 _ _ _ C#5 _ E5 _ | E5 _ _ _ _ _ . .',
      gong: 'x | . | . | . | x | . | . | .',
    },
    rise,
    pearl: {
      ...storm,
      chords: 'G | D/F# | Em | Bm | G | D/F# | Em | F#m',
      choir: '*',
      snare: '. . . . . . x .',
      horns:
        'D4 _ _ _ G4 _ B4 _ | A4 _ _ _ F#4 _ _ _ | G4 _ _ _ E4 _ G4 _ | F#4 _ _ _ _ _ . . |' +
        'B4 _ _ _ D5 _ G4 _ | A4 _ _ _ D5 _ _ _ | B4 _ _ _ G4 _ E4 _ | F#4 _ _ _ C#5 _ _ _',
      zheng: '5 . 4 . 3 . 4 . | 3 . 4 . 5 . 4 .',
      gong: 'x | . | . | .',
    },
    flight: { ...rise, strings: '.', choir: '*,', horns: '3, _ _ _ 2, _ _ .' },
  },
  order: 'bed rise pearl flight',
} satisfies SoundRecipe;
