import { bass, marimba, strings, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { handDrums, island, lazy } from '../../../../tools/sound/band';

/** Music for the temple's machine, with ticking wheels of wood and brass. */
export default {
  volume: 0.47,
  tempo: 112,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.045, reverb: 0.3 },
    bass: { ...bass, decay: 0.4, volume: 0.28 },
    wheel: { ...marimba, note: 'B4', decay: 0.25, volume: 0.25, pan: -0.3, reverb: 0.15 },
    cog: { ...marimba, note: 'B3', decay: 0.3, volume: 0.25, pan: 0.3, reverb: 0.15 },
    vibes: { ...vibes, volume: 0.28, reverb: 0.3 },
    ...handDrums,
  },
  sections: {
    turn: {
      ...island,
      chords: 'Bm7 | G | D | A | Bm7 | G | Em7 | A7sus4',
      bass: '1 . . 1 . . 1 .',
      wheel: '1 2 3 1 2 3 1 2',
      cog: '1 . 3 . 2 . 3 .',
      vibes: 'F#5 _ _ D5 | B4 _ D5 _ | F#5 _ _ A5 | E5 _ _ _ | F#5 _ _ B5 | G5 _ D5 _ | E5 _ G5 _ | E5 _ D5 _',
    },
    gears: {
      ...lazy,
      chords: 'G | A | Bm7 | Bm7 | G | A | D | D',
      strings: '*',
      bass: '1 . . 1 . . 1 .',
      wheel: '3 . 2 . 1 . 2 .',
      cog: '1 2 3 2 1 2 3 2',
      vibes: 'B5 _ G5 D5 | A5 _ E5 C#5 | D5 _ F#5 _ | _ _ _ . | B4 D5 G5 _ | C#5 E5 A5 _ | F#5 _ _ D5 | A4 _ _ .',
    },
    spring: {
      ...island,
      chords: 'F#m7 | Bm7 | Em7 | A | F#m7 | Bm7 | G | A7sus4',
      bass: '1 . . 1 . . 3 .',
      wheel: '1 . 3 2 . 1 3 .',
      cog: '. 2 . 1 . 3 . 2',
      vibes: 'C#5 _ A4 C#5 | D5 _ _ _ | B4 _ G4 B4 | C#5 _ _ . | E5 _ C#5 E5 | F#5 _ _ D5 | B4 D5 G5 _ | E5 _ _ .',
    },
    chime: {
      chords: 'G | D/F# | Em7 | D | G | A | Bm7 | A7sus4',
      strings: '*',
      bass: '1 _ _ _ _ _ 3 _',
      wheel: '1 . . . 3 . . . | 1 . 2 . 3 . 2 .',
      cog: '. . 2 . . . 3 .',
      vibes: 'B5 _ _ _ | A5 _ _ F#5 | G5 _ _ B4 | F#5 _ _ _ | D5 _ G5 B5 | C#6 _ _ A5 | B5 _ F#5 _ | E5 _ D5 .',
      rim: '. . x . . . . . | . . x . . . x .',
      shaker: 'x . x, . x . x, .',
    },
  },
  order: 'turn gears spring chime',
} satisfies SoundRecipe;
