import { flute, marimba, strings, vibes } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { handDrums } from '../band';
import { deepBass, eight } from './common';

/** The band of the kelp forest: wood and glass that seem to answer each other from far away. */
export const kelpBand: Record<'reed' | 'kalimba' | 'vibes' | 'flute' | 'bass' | 'mist' | 'drops' | 'brush' | 'heart' | 'wood', Voice> = {
  reed: {
    wave: 'square',
    lowpass: [700, 1300, 900],
    vibrato: { hertz: 4.5, semitones: 0.12 },
    attack: 0.06,
    decay: 0.5,
    sustain: 0.8,
    release: 0.2,
    volume: 0.135,
    pan: -0.1,
    reverb: 0.4,
  },
  kalimba: {
    wave: 'sine',
    note: 'B3',
    fm: { ratio: 5.9, depth: 0.35, decay: 0.06 },
    decay: 0.8,
    volume: 0.32,
    pan: 0.35,
    echo: { after: 0.75, fade: 0.35 },
    reverb: 0.3,
  },
  vibes: { ...vibes, note: 'D4', decay: 1.4, volume: 0.16, pan: -0.35, reverb: 0.35 },
  flute: { ...flute, attack: 0.12, volume: 0.115, pan: 0.2, reverb: 0.55 },
  bass: { ...deepBass, decay: 0.7, volume: 0.16 },
  mist: { ...strings, note: 'G3', lowpass: [300, 1000, 400], volume: 0.037, reverb: 0.5 },
  drops: { wave: 'sine', bend: [-10, 4], decay: 0.09, volume: 0.24, pan: 0.5, echo: { after: 0.5, fade: 0.5 }, reverb: 0.5 },
  brush: { wave: 'noise', bandpass: [3500, 5500], attack: 0.03, decay: 0.12, volume: 0.28, pan: 0.25, reverb: 0.15 },
  heart: { ...handDrums.kick, decay: 0.3, volume: 0.28 },
  wood: { ...marimba, note: 'E5', decay: 0.1, volume: 0.3, pan: -0.5, reverb: 0.35 },
};

/** A slow heartbeat with brushes, and now and then a knock. */
export const drifting = {
  heart: eight('x . . x, . . x . | x . . x, . . . .', 'x . x, x . x x, x,'),
  brush: 'x, . x x, x, . x .',
  wood: '. . . x, . . . . | . x, . . . . x .',
};
