import { bass, flute, harp, strings, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { bossa, handDrums } from '../../../../tools/sound/band';

/** Music for the lobby: the game's theme as a bossa nova. */
export default {
  volume: 0.54,
  tempo: 104,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.04, reverb: 0.3 },
    bass: { ...bass, decay: 0.7, volume: 0.27 },
    guitar: { ...harp, note: 'C4', decay: 0.7, volume: 0.16, pan: -0.3, reverb: 0.2 },
    vibes: { ...vibes, volume: 0.32, pan: 0.1, reverb: 0.25 },
    flute: { ...flute, volume: 0.17, pan: 0.25, reverb: 0.35 },
    ...handDrums,
  },
  sections: {
    theme: {
      ...bossa,
      chords: 'Dmaj7 | Dmaj7 | Em7 | A7 | Em7 | A7 | Dmaj7 | D6',
      bass: '1 _ _ 3 3 _ _ 1',
      guitar: '* . * . . * . . | . * . . * . * .',
      vibes:
        '. F#5 _ E5 F#5 _ A5 _ | _ _ F#5 _ E5 _ D5 _ | . G5 _ F#5 G5 _ B5 _ | _ _ G5 _ E5 _ C#5 _ |' +
        'B4 _ D5 _ E5 _ G5 _ | E5 _ _ C#5 _ _ E5 _ | F#5 _ _ D5 _ _ A4 _ | B4 _ D5 _ _ _ . .',
    },
    terrace: {
      ...bossa,
      chords: 'Gmaj7 | F#m7 | Em7 | Dmaj7 | Gmaj7 | F#m7 | Em7 | A7sus4',
      strings: '*',
      bass: '1 _ _ 3 3 _ _ 1',
      guitar: '* . * . . * . . | . * . . * . * .',
      flute:
        'B5 _ _ _ A5 _ G5 _ | A5 _ _ _ E5 _ _ _ | G5 _ _ _ F#5 _ E5 _ | F#5 _ _ _ A4 _ _ _ |' +
        'B4 _ D5 _ F#5 _ B5 _ | A5 _ _ F#5 _ _ E5 _ | G5 _ F#5 _ E5 _ D5 _ | E5 _ _ _ _ _ . .',
    },
    evening: {
      ...bossa,
      chords: 'Bm7 | Em7 | A7 | Dmaj7 | Bm7 | Em7 | A7sus4 | A7',
      strings: '*',
      bass: '1 _ _ _ 3 _ _ _',
      guitar: '1 3 4 5 . 4 3 .',
      vibes:
        'D6 _ _ B5 _ _ F#5 _ | _ _ G5 _ B5 _ _ _ | C#6 _ _ A5 _ _ E5 _ | _ _ F#5 _ A5 _ _ _ |' +
        'D5 E5 F#5 _ A5 _ B5 _ | G5 _ E5 _ B4 _ _ _ | D5 _ E5 _ G5 _ A5 _ | E5 _ C#5 _ _ _ . .',
    },
  },
  order: 'theme terrace theme evening',
} satisfies SoundRecipe;
