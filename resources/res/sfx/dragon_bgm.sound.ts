import { bass, flute, harp, strings, vibes } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';

/** Music for the deep sea: calm, with a harp, strings and slow melodies with long pauses. */
export default {
  volume: 0.49,
  tempo: 80,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.06, reverb: 0.35 },
    bass: { ...bass, volume: 0.24 },
    harp: { ...harp, note: 'D3', volume: 0.2, pan: -0.3, echo: { after: 1.5, fade: 0.35 }, reverb: 0.3 },
    vibes: { ...vibes, volume: 0.3, pan: 0.15, reverb: 0.4 },
    flute: { ...flute, volume: 0.18, pan: 0.2, reverb: 0.5 },
    waves: { wave: 'noise', lowpass: [250, 1200, 250], detune: 50, attack: 4, sustain: 1, release: 4, volume: 0.16 },
    bubbles: { wave: 'sine', bend: [-10, 4], decay: 0.09, volume: 0.2, pan: 0.4, echo: { after: 0.2, fade: 0.5 }, reverb: 0.5 },
  },
  sections: {
    drift: {
      chords: 'Dmaj7 | Bm7 | Gmaj7 | A7sus4 | Dmaj7 | F#m7 | Gmaj7 | A7sus4',
      strings: '*',
      bass: '1 _ _ 1 | 1 _ _ _',
      harp: '1 3 4 6 7 6 4 3',
      vibes: 'F#5 _ _ A5 | D5 _ _ _ | B4 _ D5 _ | E5 _ _ . | F#5 _ A5 B5 | A5 _ E5 _ | D5 _ B4 _ | D5 _ E5 _',
      waves: 'x | _ | . | .',
      bubbles: '. | . | . D6 . . A6 . . . | .',
    },
    glow: {
      chords: 'Gmaj7 | F#m7 | Em7 | Dmaj7 | Gmaj7 | F#m7 | Em7 | A7sus4',
      strings: '*',
      bass: '1 _ _ _ | 1 _ 3 _',
      harp: '1 4 6 4 7 4 6 4',
      flute: 'B4 _ D5 _ | C#5 _ _ E5 | D5 _ B4 _ | A4 _ _ . | B4 _ D5 F#5 | E5 _ C#5 _ | G5 _ F#5 E5 | D5 _ E5 _',
      waves: 'x | _ | . | .',
    },
    deep: {
      chords: 'Bm7 | Gmaj7 | D | A | Bm7 | Gmaj7 | Em7 | A7sus4',
      strings: '*',
      bass: '1 _ _ _',
      harp: '1 . 3 . 6 . 7 . | 6 . 4 . 3 . 4 .',
      vibes: '. | . . F#5 D5 B4 . . . | A4 _ _ . | . | . | . . D5 F#5 A5 . . . | G5 _ _ . | .',
      waves: 'x | _ | . | .',
      bubbles: '. | . . A5 . . D6 . . | . | . . . . . . E6 .',
    },
  },
  order: 'drift glow deep',
} satisfies SoundRecipe;
