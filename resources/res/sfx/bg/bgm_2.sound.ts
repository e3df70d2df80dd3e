import { bass, brass, flute, harp, strings } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { handDrums, swell, warDrum } from '../../../../tools/sound/band';

/** The third room, the open sea: a whistle dances in three over the swell. */
export default {
  volume: 0.43,
  tempo: 138,
  beats: 3,
  instruments: {
    strings: { ...strings, note: 'A3', attack: 0.3, release: 0.6, volume: 0.05, reverb: 0.3 },
    bass: { ...bass, decay: 0.6, volume: 0.26 },
    harp: { ...harp, note: 'D4', decay: 0.9, volume: 0.2, pan: -0.3, reverb: 0.25 },
    whistle: { ...flute, attack: 0.03, release: 0.12, volume: 0.18, pan: 0.15, reverb: 0.35 },
    horn: { ...brass, lowpass: [500, 1900, 1200], attack: 0.06, volume: 0.14, pan: -0.15, reverb: 0.4 },
    drum: { ...warDrum, volume: 0.4, reverb: 0.15 },
    shaker: handDrums.shaker,
    rim: handDrums.rim,
  },
  sections: {
    jig: {
      ...swell,
      chords: 'D | D | G | A | D | Bm7 | G A | D | D | D | G | A | Bm7 | F#m7 | Em7 A7 | D',
      bass: '1 _ 3 | 1 _ 3',
      harp: '. * *',
      whistle:
        'D5 _ F#5 _ A5 _ | A5 _ B5 A5 F#5 _ | G5 _ B5 _ G5 _ | E5 _ C#5 _ E5 _ |' +
        'F#5 _ A5 _ F#5 _ | D5 _ F#5 _ B4 _ | D5 _ E5 _ C#5 _ | D5 _ _ _ A4 _ |' +
        'D5 _ F#5 _ A5 _ | D6 _ B5 A5 F#5 _ | G5 _ B5 _ D6 _ | C#6 _ A5 _ E5 _ |' +
        'F#5 _ D6 _ B5 _ | A5 _ C#6 _ A5 _ | G5 _ E5 _ C#5 _ | D5 _ _ _ . .',
    },
    reel: {
      ...swell,
      chords: 'Bm7 | A | G | D | Bm7 | A | G A | D | G | A | F#m7 | Bm7 | G | D | Em7 A7 | D',
      bass: '1 _ 3 | 1 _ 3',
      harp: '. * *',
      whistle:
        'B5 _ F#5 _ D5 _ | A5 _ E5 _ C#5 _ | G5 A5 B5 A5 G5 _ | F#5 _ _ _ A4 _ |' +
        'B4 _ D5 _ F#5 _ | E5 _ A5 _ C#6 _ | B5 _ G5 E5 C#5 _ | D5 _ _ _ . . |' +
        'G5 _ B5 _ D6 _ | C#6 _ _ B5 A5 _ | A5 _ F#5 _ C#5 _ | D5 _ _ _ F#5 _ |' +
        'B5 _ A5 G5 D5 _ | A5 _ F#5 _ D5 _ | G5 _ E5 C#5 _ E5 | D5 _ _ _ . .',
    },
    swell: {
      ...swell,
      chords: 'Bm7 | Bm7 | G | G | D | D | A | A | Bm7 | Bm7 | G | G | Em7 | Em7 | A7sus4 | A',
      strings: '* | _',
      bass: '1 _ _ | 1 _ 3',
      harp: '1 2 3 4 3 2',
      horn:
        'F#4 _ _ | B4 _ A4 | D5 _ _ | B4 _ G4 | A4 _ _ | F#4 _ D4 | E4 _ _ | _ _ E4 |' +
        'F#4 _ _ | B4 _ D5 | G5 _ _ | D5 _ B4 | E5 _ _ | B4 _ D5 | D5 _ _ | C#5 _ _',
    },
  },
  order: 'jig swell reel swell',
} satisfies SoundRecipe;
