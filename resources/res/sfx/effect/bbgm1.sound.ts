/*
 * Describes a looping-style score as plain data: a fixed band, four named sections and an order
 * string that plays horns and close twice. Three sections share one rhythm layer, and close is
 * hunt with choir and horns laid over it. The river section takes nothing from that layer, so
 * changes to the shared rhythm do not reach it.
 */
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { storm, stormBand } from '../../../../tools/sound/bands/storm';

/**
 * Four groups of four entries, each with its rest in second place. The hammers below rest in the
 * same places, so change both together.
 */
const gallop = '1 . 1, 1 1 . 1, 1 1 . 1, 1 1 . 3 4';
/**
 * The spread comes first so that these three parts replace any of the same name in storm.
 */
const hooves = { ...storm, bass: gallop, hammers: '4 . 3, 4 1 . 3, 1 4 . 3, 4 3 . 1, 3', snare: '. . . . x . . x, . . . . x . x, x' };

/**
 * Also the base of close, so an edit here changes both sections. Chords, brass and crash each have
 * eight bars, with crashes on bars 1 and 5. Every joined brass string but the last ends in a bar
 * line; without it, two bars would run together.
 */
const hunt = {
  ...hooves,
  chords: 'Em | C | D | Bm | Em | C | D | Em',
  strings: '*',
  brass:
    'B4 _ _ E5 _ _ F#5 _ G5 _ _ _ F#5 _ E5 _ | G5 _ _ E5 _ _ C5 _ E5 _ _ _ _ _ . . |' +
    'A4 _ _ D5 _ _ E5 _ F#5 _ _ _ E5 _ D5 _ | F#5 _ _ D5 _ _ B4 _ D5 _ _ _ _ _ . . |' +
    'B4 _ _ E5 _ _ F#5 _ G5 _ _ _ A5 _ B5 _ | C6 _ _ G5 _ _ E5 _ G5 _ _ _ _ _ . . |' +
    'A5 _ _ F#5 _ _ D5 _ F#5 _ _ _ D5 _ F#5 _ | E5 _ _ _ _ _ B4 _ E5 . . . . . . .',
  crash: 'x | . | . | . | x | . | . | .',
};

/** Music for a boss: a hunt on horseback. */
export default {
  volume: 0.62,
  tempo: 136,
  instruments: stormBand,
  sections: {
    hunt,
    close: {
      ...hunt,
      choir: '*',
      horns:
        'E4 _ _ _ B4 _ _ _ | C5 _ _ _ G4 _ _ _ | A4 _ _ _ F#4 _ _ _ | F#4 _ _ _ D4 _ _ _ | E4 _ _ _ G4 _ _ _ | G4 _ _ _ C5 _ _ _ | A4 _ _ _ D5 _ _ _ | B4 _ _ _ _ _ . .',
    },
    horns: {
      ...hooves,
      chords: 'G | D/F# | Em | Bm | C | G/B | Am7 | Bm',
      choir: '*',
      horns:
        'D4 . D4, D4 G4 _ _ _ B4 _ _ _ _ _ . . | A4 . A4, A4 D5 _ _ _ F#4 _ _ _ _ _ . . |' +
        'E4 . E4, E4 G4 _ _ _ B4 _ _ _ _ _ . . | F#4 . F#4, F#4 B4 _ _ _ D5 _ _ _ _ _ . . |' +
        'E4 . E4, E4 G4 _ _ _ C5 _ _ _ _ _ . . | D4 . D4, D4 G4 _ _ _ B4 _ _ _ _ _ . . |' +
        'C5 _ _ _ _ _ A4 _ E4 _ _ _ G4 _ _ _ | F#4 _ _ _ B4 _ _ _ D5 _ _ _ _ _ . .',
      brass:
        '. | . . . . . . . . . . A4, . D5 . F#5 . | . | . . . . . . . . . . B4, . D5 . F#5 . | . | . . . . . . . . . . B4, . D5 . G5 . | . | . . . . . . . . . . F#5 . B5 . A5 .',
      crash: 'x | . | . | .',
    },
    river: {
      chords: 'Em | Em | C | D',
      growl: '1 _ _ _ _ _ _ .',
      taiko: 'x . x, x . . x . x . x, x . . x x, | x . x, x . . x . x x, x x, x x x x',
      bass: '1 . . . . . . . 1 . 1, 1 1 . . .',
      horns:
        'B3 _ _ _ _ _ _ _ E4 _ _ _ _ _ _ _ | G4 _ _ _ _ _ _ _ F#4 _ _ _ _ _ _ _ | E4 _ _ _ _ _ _ _ G4 _ _ _ _ _ _ _ | A4 _ _ _ _ _ _ _ D5 _ _ _ F#5 _ _ _',
      hat: 'x . x, . x . x, .',
    },
  },
  order: 'hunt horns close river horns close',
} satisfies SoundRecipe;
