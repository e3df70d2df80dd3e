import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { drifting, kelpBand } from '../../../../tools/sound/bands/kelp';

/** Music for the second room, a forest of kelp: four notes that sound like a question, and an echo of them. */
export default {
  volume: 0.44,
  tempo: 88,
  swing: 0.12,
  room: 3.2,
  instruments: kelpBand,
  sections: {
    question: {
      ...drifting,
      chords: 'Em7 | Em7 | A7 | Em7 | Cmaj7 | Bm7 | A7 | Bm7',
      bass: '1 _ . 1 . 3 4 . | 1 _ . . . 3 1 .',
      vibes: '. . * . . . *, . | . . *, . . * . .',
      kalimba:
        'E5 G5 . F#5 . B4 . . | . | E5 G5 . F#5 . C#5 . . | . | E5 G5 . B5 . G5 . . | F#5 D5 . B4 . . . . | E5 . C#5 . A4 . C#5 . | D5 . . . . . . .',
      reed: '. | . . . . E4, G4, _ F#4, | C#4, _ _ _ . . . . | . . . . E4, G4, _ F#4, | E4, _ _ _ . . . . | . . . . F#4, A4, _ F#4, | E4, _ _ _ . . . . | .',
      drops: '. | . | . | . . . . . . E6 . | . | . | . | . . . D6 . . . .',
    },
    glade: {
      ...drifting,
      chords: 'Cmaj7 | D | Bm7 | Em7 | Cmaj7 | D | A7/C# | Bm7',
      mist: '*',
      bass: '1 _ _ _ . . 3 _ | 1 _ _ _ . . 1 _',
      kalimba: '1, 3, 4, 5, 4, 3, 4, 3,',
      flute:
        'B4 _ _ E5 G5 _ _ _ | F#5 _ _ E5 D5 _ _ _ | D5 _ _ F#5 A5 _ _ F#5 | G5 _ _ _ _ _ . . |' +
        'G5 _ _ B5 E5 _ _ _ | F#5 _ _ A5 D5 _ _ _ | E5 _ G5 _ C#5 _ E5 _ | D5 _ _ _ F#5 _ . .',
    },
    answer: {
      ...drifting,
      chords: 'Em7 | Em7 | A7 | Em7 | Cmaj7 | Bm7 | A7 | Em7',
      bass: '1 _ . 1 . 3 4 . | 1 _ . . . 3 1 .',
      vibes: '. . * . . . *, . | . . *, . . * . .',
      reed:
        'E4 G4 _ F#4 _ B3 _ _ | _ _ . . . . . . | E4 G4 _ F#4 _ C#4 _ _ | _ _ . . . . . . |' +
        'E4 G4 _ B4 _ G4 _ _ | F#4 D4 _ B3 _ _ _ _ | C#4 _ E4 _ G4 _ A4 _ | B4 _ _ _ E4 _ . .',
      kalimba: '. | . . E5 G5 . F#5 . B5 | . | . . E5 G5 . F#5 . E5 | . | . . . . B4 D5 . F#5 | . | . . . . E5 G5 B5 .',
      drops: '. | . | . | . | . . . . . . D6 . | . | . . A5 . . . . . | .',
    },
    deep: {
      chords: 'Am7 | Em7/G | F#m7 | Bm7',
      mist: '*',
      bass: '1 _ _ _ _ _ _ _',
      heart: 'x . . x, . . . .',
      vibes: 'C5 . E5, . G5 . A5, . | G5 . E5, . D5 . B4, . | A4 . C#5, . E5 . F#5, . | D5 . F#5, . A5 . . .',
      drops: '. . . . . E6 . . | . | . . . A5 . . . . | . . . . . . . D6',
      wood: '. . . . . x, . .',
    },
  },
  order: 'question glade answer deep',
} satisfies SoundRecipe;
