import { bass, flute, harp, strings } from '#engine/audio/instruments';
import type { SoundRecipe } from '#engine/audio/SoundRecipe';
import { handDrums, island } from '../../../../../tools/sound/band';

/** Music for the idle fleet: somebody whistles on a long journey. */
export default {
  volume: 0.53,
  tempo: 108,
  instruments: {
    strings: { ...strings, note: 'A3', volume: 0.04, reverb: 0.3 },
    bass: { ...bass, decay: 0.45, volume: 0.27 },
    harp: { ...harp, note: 'C4', decay: 0.5, volume: 0.2, pan: -0.3, reverb: 0.2 },
    whistle: { ...flute, vibrato: { hertz: 6, semitones: 0.2 }, attack: 0.05, volume: 0.18, pan: 0.1, reverb: 0.35 },
    ...handDrums,
  },
  sections: {
    sail: {
      ...island,
      chords: 'D | G | D | A | D | G | A | D',
      bass: '1 . . 3 . . 1 .',
      harp: '. * . * . * . *',
      whistle:
        'F#5 _ A5 _ F#5 E5 D5 _ | B4 _ D5 _ G5 _ _ _ | F#5 _ A5 _ D6 _ A5 _ | E5 _ _ _ _ _ . . |' +
        'F#5 _ A5 _ F#5 E5 D5 _ | B5 _ G5 _ D5 _ _ _ | C#5 _ E5 _ A5 G5 E5 _ | D5 _ _ _ _ _ . .',
    },
    gulls: {
      ...island,
      chords: 'Bm | G | D | A | G | D | Em | A',
      strings: '*',
      bass: '1 . . 3 . . 1 .',
      harp: '1 2 3 4 3 2 3 2',
      whistle: 'B5 _ F#5 _ | G5 _ D5 _ | F#5 _ _ A5 | E5 _ _ _ | D5 _ G5 B5 | A5 _ F#5 _ | G5 _ E5 _ | C#5 _ E5 .',
    },
  },
  order: 'sail gulls sail gulls',
} satisfies SoundRecipe;
