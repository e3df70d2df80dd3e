import { bass, flute, marimba, strings, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { handDrums, lazy } from '../../../../tools/sound/band';

/** The second room, a forest of kelp: a lazy bass walks below, and mallets answer each other in the shadow. */
export default {
  volume: 0.44,
  tempo: 96,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.045, reverb: 0.35 },
    bass: { ...bass, lowpass: [1400, 400], decay: 0.6, volume: 0.3 },
    keys: { ...vibes, note: 'B3', decay: 1.1, volume: 0.14, pan: -0.3, reverb: 0.2 },
    marimba: { ...marimba, volume: 0.38, pan: 0.2, echo: { after: 0.75, fade: 0.3 }, reverb: 0.2 },
    flute: { ...flute, volume: 0.17, pan: -0.1, reverb: 0.4 },
    ...handDrums,
  },
  sections: {
    walk: {
      ...lazy,
      chords: 'Em7 | A7 | Em7 | A7 | Cmaj7 | Bm7 | Em7 | Em7',
      bass: '1 . 1 . . 3 4 . | 1 . . 1 . 3 . 4',
      keys: '. . * . . . * . | . . * . . * . .',
      marimba:
        'B4 . D5 E5 . . G5 . | E5 . . . . . . . | B4 . D5 E5 . . A5 . | G5 . E5 . . . . . |' +
        'G5 . E5 . D5 . B4 . | D5 . . F#5 . . . . | E5 . . D5 . B4 . . | . . . . . . . .',
    },
    light: {
      ...lazy,
      chords: 'Cmaj7 | D | Bm7 | Em7 | Cmaj7 | D | Em7 | Em7',
      strings: '*',
      bass: '1 . 1 . . 3 . 1',
      keys: '. . * . . . * .',
      flute:
        'G5 _ _ _ E5 _ _ _ | F#5 _ _ E5 D5 _ _ _ | D5 _ _ _ F#5 _ A5 _ | G5 _ _ _ _ _ B4 D5 |' +
        'E5 _ _ _ G5 _ B5 _ | A5 _ _ F#5 D5 _ _ _ | E5 _ _ _ _ _ _ _ | . . . . . . . .',
    },
    shade: {
      ...lazy,
      chords: 'Em7 | A7 | Em7 | A7 | Cmaj7 | Bm7 | Em7 | Em7',
      bass: '1 . 1 . . 3 4 . | 1 . . 1 . 3 . 4',
      keys: '. . * . . . * . | . . * . . * . .',
      marimba:
        'B5 . A5 G5 E5 . . . | G5 . E5 . C#5 . . . | B4 . D5 . E5 . G5 A5 | G5 . E5 . . . . . |' +
        'E5 . G5 . B5 . G5 . | A5 . F#5 . D5 . . . | E5 . . . G5 . F#5 . | E5 . . . . . . .',
    },
    deep: {
      chords: 'Am7 | Em7 | Am7 | Em7 | Cmaj7 | Bm7 | Am7 | Bm7',
      strings: '*',
      bass: '1 _ _ _ 1 _ 3 _',
      keys: '1 3 4 5 4 3 4 .',
      marimba: '. . . . E5 . G5 . | B5 . . . . . . . | . . . . D5 . E5 . | G5 . . . . . . .',
      shaker: '. . x . . . x .',
    },
  },
  order: 'walk light shade deep',
} satisfies SoundRecipe;
