import { bass, flute, harp, marimba, strings } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { handDrums, island } from '../../../../tools/sound/band';

/** The first room, a sunny reef: marimba over an island beat, light enough to leave room for shots and coins. */
export default {
  volume: 0.42,
  tempo: 116,
  instruments: {
    strings: { ...strings, note: 'A3', attack: 0.4, release: 0.7, volume: 0.045, reverb: 0.3 },
    bass: { ...bass, decay: 0.5, volume: 0.27 },
    marimba: { ...marimba, volume: 0.4, pan: -0.1, reverb: 0.2 },
    flute: { ...flute, volume: 0.17, pan: 0.25, reverb: 0.35 },
    harp: { ...harp, note: 'B3', decay: 0.5, volume: 0.2, pan: 0.3, reverb: 0.2 },
    ...handDrums,
  },
  sections: {
    reef: {
      ...island,
      chords: 'G | D | Em7 | C | G | D | C | D',
      bass: '1 _ . 1 _ . 3 _',
      harp: '. * . * . * . *',
      marimba:
        'D5 . B4 D5 . G5 . D5 | A4 . D5 A4 . F#5 . E5 | G5 . E5 G5 . B5 . G5 | E5 . G5 E5 . D5 . C5 |' +
        'D5 . B4 D5 . G5 . D5 | F#5 . A5 F#5 . D5 . A4 | E5 . D5 C5 . E5 . G5 | F#5 . . D5 . . A4 .',
    },
    wave: {
      ...island,
      chords: 'C | D | Bm7 | Em7 | C | D | G | G',
      strings: '*',
      bass: '1 _ . 1 _ . 3 _',
      harp: '1 2 3 4 3 2 3 2',
      flute: 'E5 _ G5 _ | F#5 _ A5 _ | D5 _ F#5 _ | E5 _ _ G5 | G5 _ E5 _ | A5 _ F#5 _ | B5 _ _ A5 | G5 _ _ .',
    },
    play: {
      ...island,
      chords: 'Em7 | Bm7 | C | D | Em7 | Am7 | D7 | G',
      bass: '1 _ . 1 _ . 3 _',
      harp: '. * . * . * . *',
      marimba:
        'E5 . G5 . B5 . G5 E5 | F#5 . D5 . B4 . . . | E5 . G5 . C6 . B5 G5 | A5 . F#5 . D5 . . . |' +
        'G5 . G5 F#5 E5 . B4 . | C5 . E5 . A5 . G5 E5 | F#5 . A5 . C6 . A5 F#5 | G5 . . D5 . . . .',
      flute: '. | . . A5 F#5 | . | . . D5 F#5 | . | . | . | . . B5 D6',
    },
    calm: {
      chords: 'Em7 | C | G | D | Em7 | C | D | D',
      strings: '*',
      bass: '1 _ _ _',
      marimba: '1 . 3 4 . 3 . 2',
      shaker: '. x . x . x . x',
    },
  },
  order: 'reef wave play calm wave',
} satisfies SoundRecipe;
