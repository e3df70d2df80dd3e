import { brass, flute, strings } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { gong, warDrum, zheng } from '../band';
import { deepBass, eight } from './common';

/** The band of the dragon king's court, with much brass. */
export const courtBand: Record<
  'trumpets' | 'horns' | 'strings' | 'violins' | 'zheng' | 'bells' | 'choir' | 'flute' | 'bass' | 'kettle' | 'drum' | 'gong' | 'cymbals',
  Voice
> = {
  trumpets: { ...brass, lowpass: [900, 3600, 2600], volume: 0.13, pan: 0.2, reverb: 0.35 },
  horns: { ...brass, lowpass: [400, 1500, 1000], attack: 0.06, volume: 0.13, pan: -0.25, reverb: 0.4 },
  strings: { ...strings, note: 'A3', attack: 0.25, release: 0.8, volume: 0.055, reverb: 0.35 },
  violins: { ...strings, lowpass: [1600, 2800, 2000], attack: 0.12, release: 0.35, volume: 0.11, reverb: 0.35 },
  zheng: { ...zheng, note: 'B3', volume: 0.25, pan: -0.35, reverb: 0.3 },
  bells: { wave: 'sine', note: 'D5', fm: { ratio: 3.5, depth: 0.7, decay: 0.5 }, decay: 1.8, volume: 0.17, pan: 0.4, reverb: 0.4 },
  choir: {
    wave: 'saw',
    note: 'D4',
    detune: 18,
    bandpass: [650, 850],
    resonance: 1.6,
    attack: 0.35,
    decay: 1,
    sustain: 0.85,
    release: 0.7,
    volume: 0.05,
    reverb: 0.5,
  },
  flute: { ...flute, volume: 0.2, pan: 0.25, reverb: 0.45 },
  bass: { ...deepBass, sustain: 0.6, volume: 0.15 },
  kettle: { wave: 'triangle', note: 'A2', bend: [3, 0, 0], lowpass: [1200, 300], decay: 0.7, volume: 0.24, pan: 0.1, reverb: 0.25 },
  drum: { ...warDrum, drive: 1.5, volume: 0.32, reverb: 0.2 },
  gong: { ...gong, volume: 0.22, reverb: 0.4 },
  cymbals: { wave: 'noise', bandpass: [5200, 3800], resonance: 1.5, decay: 0.35, volume: 0.3, pan: 0.25, reverb: 0.2 },
};

/** The rhythm to which the king's guard walks in. */
export const procession = {
  drum: eight('x . . . x, . x, . | x . . . x . x, x,', 'x . x, x, x x, x x'),
  kettle: '1 . . . 1, . . . | 1 . . . 3 . 1, 1',
};
