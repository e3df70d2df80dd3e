import { brass, strings } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { drumKit, warDrum } from '../band';
import { deepBass, eight } from './common';

/** The band for bosses, in which everything hammers. */
export const stormBand: Record<
  'brass' | 'horns' | 'strings' | 'hammers' | 'choir' | 'bass' | 'growl' | 'taiko' | keyof typeof drumKit,
  Voice
> = {
  brass: { ...brass, drive: 1.4, volume: 0.15, pan: 0.1, reverb: 0.25 },
  horns: { ...brass, lowpass: [500, 1900, 1100], attack: 0.05, volume: 0.13, pan: -0.3, reverb: 0.35 },
  strings: { ...strings, note: 'A3', attack: 0.2, release: 0.4, volume: 0.05, reverb: 0.3 },
  hammers: { wave: 'saw', note: 'B3', lowpass: [3000, 800], decay: 0.17, volume: 0.36, pan: 0.3, reverb: 0.15 },
  choir: {
    wave: 'saw',
    note: 'B3',
    detune: 20,
    bandpass: [600, 900],
    resonance: 1.6,
    attack: 0.12,
    sustain: 0.9,
    release: 0.35,
    volume: 0.08,
    reverb: 0.4,
  },
  bass: { ...deepBass, note: 'B1', drive: 2.5, lowpass: [1900, 600], decay: 0.25, volume: 0.22 },
  growl: {
    wave: 'saw',
    note: 'B1',
    fm: { ratio: 0.5, depth: 0.6 },
    drive: 2,
    lowpass: [350, 1300, 500],
    attack: 0.03,
    sustain: 0.9,
    release: 0.1,
    volume: 0.11,
  },
  taiko: { ...warDrum, drive: 2, volume: 0.36, reverb: 0.2 },
  ...drumKit,
  kick: { ...drumKit.kick, drive: 1.6, volume: 0.36 },
  snare: { ...drumKit.snare, volume: 0.62 },
  hat: { ...drumKit.hat, volume: 0.34 },
};

/** The rhythm of a chase, with strings in sixteenth notes. */
export const storm = {
  bass: '1 1, 1 1, 1 1, 1 1 1 1, 1 1, 3 1, 4 3',
  hammers: '1 3, 4, 1 3, 4, 1 3, 4 3, 1 3, 4, 3, 1 3,',
  taiko: 'x . . x, . . x . . . x, . x . . . | x . . x, . . x . . . x, . x . x x',
  kick: 'x . . . . . x . . . x . . . . .',
  snare: eight('. . . . x . . . . . . . x . . x,', 'x . x, x . x, x . x x, x x, x x, x x'),
  hat: 'x . x, . x . x, . x . x, . x . x, x,',
};
