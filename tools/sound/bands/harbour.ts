import { brass, flute, harp, strings } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { warDrum } from '../band';
import { deepBass, eight } from './common';

/** The sailors' band, with an accordion, a fiddle, and boots that stamp on planks. */
export const harbourBand: Record<
  'box' | 'fiddle' | 'whistle' | 'horn' | 'strum' | 'bass' | 'strings' | 'drum' | 'boots' | 'tambourine',
  Voice
> = {
  box: {
    wave: 'square',
    detune: 17,
    lowpass: [1500, 2600, 2000],
    attack: 0.025,
    sustain: 0.85,
    release: 0.06,
    volume: 0.085,
    pan: -0.15,
    reverb: 0.2,
  },
  fiddle: {
    wave: 'saw',
    vibrato: { hertz: 5.8, semitones: 0.16 },
    highpass: 300,
    lowpass: [2000, 3400, 2600],
    attack: 0.035,
    decay: 0.3,
    sustain: 0.75,
    release: 0.08,
    volume: 0.17,
    pan: 0.25,
    reverb: 0.3,
  },
  whistle: { ...flute, lowpass: 3200, attack: 0.025, release: 0.08, volume: 0.2, pan: 0.35, reverb: 0.35 },
  horn: { ...brass, lowpass: [500, 2100, 1300], attack: 0.05, volume: 0.125, pan: -0.2, reverb: 0.4 },
  strum: { ...harp, note: 'F#3', fm: { ratio: 2, depth: 0.7, decay: 0.1 }, decay: 0.3, volume: 0.27, pan: -0.4, reverb: 0.15 },
  bass: { ...deepBass, note: 'B1', volume: 0.2 },
  strings: { ...strings, note: 'A3', attack: 0.25, release: 0.5, volume: 0.045, reverb: 0.3 },
  drum: { ...warDrum, drive: 1.5, volume: 0.3, reverb: 0.15 },
  boots: { wave: 'noise', lowpass: [1400, 300], decay: 0.12, volume: 0.55, pan: 0.2, reverb: 0.12 },
  tambourine: { wave: 'noise', highpass: 5000, attack: 0.006, decay: 0.09, volume: 0.3, pan: -0.3, reverb: 0.1 },
};

/** A swaying rhythm with two steps in a bar. */
export const shanty = {
  bass: '1 _ . 3 _ .',
  strum: '. * *, . * *,',
  drum: eight('x . . x, . . | x . . x, . x', 'x . x x x, x'),
  boots: '. . . x . .',
  tambourine: eight('x, . x, x . x,', 'x x, x x x, x'),
};
