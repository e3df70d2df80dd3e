import { bass, brass, flute, harp, strings } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drumKit, glass, warDrum } from '../../../../tools/sound/band';

/** The game's theme music, for the login. */
export default {
  volume: 0.57,
  tempo: 92,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.07, reverb: 0.35 },
    bass: { ...bass, volume: 0.25 },
    harp: { ...harp, note: 'D4', volume: 0.2, pan: -0.3, reverb: 0.3 },
    flute: { ...flute, volume: 0.2, pan: 0.15, reverb: 0.4 },
    horn: { ...brass, lowpass: [500, 2200, 1500], attack: 0.06, volume: 0.17, pan: -0.1, reverb: 0.4 },
    bells: { ...glass, volume: 0.1, pan: 0.35, reverb: 0.5 },
    drum: { ...warDrum, volume: 0.45, reverb: 0.2 },
    cymbal: { ...drumKit.crash, attack: 0.9, decay: 1.4 },
  },
  sections: {
    dawn: {
      chords: 'D | Gmaj7 | D | Gmaj7',
      strings: '*',
      bass: '1 _ _ _',
      harp: '1 2 3 4 5 4 3 2',
      bells: 'A6 . F#6 . E6 . D6 . | . . . . . . . .',
    },
    theme: {
      chords: 'D | Bm7 | G | A | D | F#m7 | G A | D',
      strings: '* | * | * | * | * | * | * * | *',
      bass: '1 _ _ 1 | 1 _ 3 _',
      harp: '1 2 3 4 5 4 3 2',
      flute:
        'D5 _ _ E5 F#5 _ A5 _ | B5 _ _ A5 F#5 _ _ _ | D5 _ _ E5 G5 _ B5 _ | A5 _ _ _ _ _ E5 F#5 |' +
        'A5 _ _ F#5 D5 _ E5 F#5 | E5 _ _ C#5 A4 _ _ _ | B4 _ D5 _ E5 _ C#5 _ | D5 _ _ _ _ _ . .',
    },
    sail: {
      chords: 'G | A | F#m7 | Bm7 | Em7 | F#m7 | G | A7sus4 A',
      strings: '*',
      bass: '1 _ 1 _ | 1 _ 3 1',
      harp: '1 3 5 3 6 5 3 2',
      horn:
        'D5 _ _ _ B4 _ _ G4 | A4 _ _ _ C#5 _ E5 _ | C#5 _ _ _ A4 _ F#4 _ | B4 _ _ _ F#4 _ _ _ |' +
        'G4 _ _ A4 B4 _ D5 _ | C#5 _ _ B4 A4 _ F#4 _ | G4 _ B4 _ D5 _ G5 _ | E5 _ _ _ _ _ _ _',
      drum: 'x . . x | x . x x',
      cymbal: '. | . | . | . | . | . | . | . . x .',
    },
    full: {
      chords: 'D | Bm7 | G | A | D | F#m7 | G A | D',
      strings: '* | * | * | * | * | * | * * | *',
      bass: '1 _ 1 _ | 1 _ 3 1',
      harp: '1 3 5 3 6 5 3 2',
      horn:
        'D4 _ _ E4 F#4 _ A4 _ | B4 _ _ A4 F#4 _ _ _ | D4 _ _ E4 G4 _ B4 _ | A4 _ _ _ _ _ E4 F#4 |' +
        'A4 _ _ F#4 D4 _ E4 F#4 | E4 _ _ C#4 A3 _ _ _ | B3 _ D4 _ E4 _ C#4 _ | D4 _ _ _ _ _ _ _',
      flute: 'F#5 _ _ _ | D5 _ _ _ | B5 _ _ G5 | E5 _ _ _ | F#5 _ A5 _ | C#5 _ E5 _ | G5 _ E5 _ | F#5 _ _ _',
      drum: 'x . x . | x . x x',
      bells: 'A6 . F#6 . D6 . . . | . . . . . . . .',
    },
  },
  order: 'dawn theme sail full',
} satisfies SoundRecipe;
