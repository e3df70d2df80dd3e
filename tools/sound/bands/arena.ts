import { brass, strings } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { drumKit } from '../band';
import { eight } from './common';

/** The contest: a show with a dance floor. */
export const arenaBand: Record<'lead' | 'hits' | 'pluck' | 'bass' | 'pad' | 'clap' | 'cowbell' | keyof typeof drumKit, Voice> = {
  lead: {
    wave: 'square',
    detune: 9,
    lowpass: [3200, 2000],
    vibrato: { hertz: 5.5, semitones: 0.1 },
    attack: 0.008,
    decay: 0.4,
    sustain: 0.6,
    release: 0.08,
    volume: 0.115,
    pan: 0.1,
    echo: { after: 0.75, fade: 0.25 },
    reverb: 0.15,
  },
  hits: { ...brass, note: 'D4', attack: 0.01, decay: 0.2, release: 0.08, volume: 0.09, pan: -0.2, reverb: 0.2 },
  pluck: {
    wave: 'saw',
    note: 'D4',
    lowpass: [3000, 600],
    decay: 0.18,
    volume: 0.3,
    pan: 0.35,
    echo: { after: 0.75, fade: 0.3 },
    reverb: 0.15,
  },
  bass: { wave: 'saw', note: 'D2', drive: 1.8, lowpass: [1400, 350], decay: 0.22, volume: 0.19 },
  pad: { ...strings, note: 'A3', attack: 0.15, release: 0.4, lowpass: [900, 1800], volume: 0.03, reverb: 0.25 },
  clap: { wave: 'noise', bandpass: [1500, 1100], resonance: 1.2, decay: 0.16, volume: 0.55, reverb: 0.25 },
  cowbell: { wave: 'square', note: 'A5', fm: { ratio: 1.48, depth: 0.5 }, bandpass: 1800, decay: 0.1, volume: 0.26, pan: -0.4 },
  ...drumKit,
  kick: { ...drumKit.kick, drive: 1.6, volume: 0.2 },
  hat: { ...drumKit.hat, decay: 0.05, volume: 0.34 },
};

/** Four to the floor. */
export const arena = {
  bass: '1 . 1, 1 . 1 . 4 1 . 1, 1 . 3 4 .',
  pluck: '1 . 3, . 4 . 3 . . 1 . 4 . 3 . 5',
  kick: 'x . . . x . . . x . . . x . . .',
  clap: '. . . . x . . . . . . . x . . .',
  snare: eight('.', '. . . . . . . . x x, x x, x x x x'),
  hat: '. x, x . . x, x . . x, x . . x, x x,',
  cowbell: '. . x . . . x, . . . x . . x, . .',
};
