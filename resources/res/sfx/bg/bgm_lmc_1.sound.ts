import { bass, flute, harp, strings } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { glass, handDrums, lazy } from '../../../../tools/sound/band';

/** Music for a treasure hunt, quiet and careful. */
export default {
  volume: 0.53,
  tempo: 92,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.05, reverb: 0.35 },
    bass: { ...bass, decay: 0.4, volume: 0.28 },
    harp: { ...harp, note: 'B3', decay: 0.6, volume: 0.22, pan: -0.3, reverb: 0.3 },
    glass: { ...glass, volume: 0.1, pan: 0.3, echo: { after: 0.75, fade: 0.4 }, reverb: 0.4 },
    flute: { ...flute, volume: 0.19, reverb: 0.4 },
    ...handDrums,
  },
  sections: {
    steps: {
      ...lazy,
      chords: 'Bm7 | Bm7 | Em7 | Em7 | G | A | Bm7 | Bm7',
      strings: '*',
      bass: '1 . . 3 . . 4 .',
      harp: '. 3 . 4 . 3 . 2',
      flute:
        'F#5 _ _ E5 D5 _ _ _ | B4 _ _ _ . . . . | G5 _ _ F#5 E5 _ _ _ | B4 _ _ _ . . . . | D5 _ _ _ G5 _ B5 _ | A5 _ _ _ E5 _ _ _ | F#5 _ _ _ _ _ _ _ | . . . . . . . .',
      glass: '. | . . . . D6 . F#6 . | . | . . . . E6 . B6 . | . | . | . | . . D7 . B6 . F#6 .',
    },
    glint: {
      ...lazy,
      chords: 'G | D | Em7 | Bm7 | G | D | A7sus4 | A',
      strings: '*',
      bass: '1 . . 3 . . 1 .',
      harp: '1 2 3 4 5 4 3 2',
      flute:
        'B4 _ D5 _ G5 _ _ _ | F#5 _ _ _ A4 _ _ _ | B4 _ E5 _ G5 _ _ _ | F#5 _ _ _ _ _ D5 _ | B5 _ _ _ G5 _ D5 _ | A5 _ _ F#5 D5 _ _ _ | E5 _ _ _ G5 _ E5 _ | E5 _ _ _ _ _ . .',
      glass: 'D7 . B6 . . . . . | . | . . . . E7 . B6 . | .',
    },
  },
  order: 'steps glint',
} satisfies SoundRecipe;
