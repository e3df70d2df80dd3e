import { flute, harp, marimba } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { handDrums } from '../band';
import { deepBass, eight } from './common';

/** A steel drum that plays notes. */
const steelPan: Voice = {
  wave: 'sine',
  fm: { ratio: 1, depth: 1.1, decay: 0.5 },
  vibrato: { hertz: 6.5, semitones: 0.05 },
  detune: 5,
  attack: 0.003,
  decay: 0.75,
};

/** The steel band of the sunny reef. */
export const islandBand: Record<
  'pans' | 'thirds' | 'marimba' | 'whistle' | 'strum' | 'bass' | 'conga' | 'iron' | keyof typeof handDrums,
  Voice
> = {
  pans: { ...steelPan, volume: 0.32, pan: 0.1, reverb: 0.18 },
  thirds: { ...steelPan, volume: 0.2, pan: -0.35, reverb: 0.2 },
  marimba: { ...marimba, volume: 0.42, pan: -0.2, reverb: 0.15 },
  whistle: { ...flute, attack: 0.04, release: 0.15, volume: 0.2, pan: 0.25, reverb: 0.3 },
  strum: { ...harp, note: 'A3', fm: { ratio: 2, depth: 0.8, decay: 0.1 }, decay: 0.22, volume: 0.28, pan: 0.4, reverb: 0.1 },
  bass: { ...deepBass, note: 'D2', volume: 0.21 },
  conga: { wave: 'triangle', note: 'A3', bend: [5, 0, -1], lowpass: 1500, decay: 0.16, volume: 0.38, pan: -0.4, reverb: 0.15 },
  iron: { wave: 'square', note: 'E6', fm: { ratio: 1.47, depth: 0.8 }, bandpass: 2600, decay: 0.06, volume: 0.17, pan: 0.45 },
  kick: handDrums.kick,
  rim: { ...handDrums.rim, volume: 0.38 },
  shaker: { ...handDrums.shaker, decay: 0.05, volume: 0.34 },
};

/** A dancing rhythm with a kick on every beat. */
export const calypso = {
  bass: '1 _ _ 1 _ . 3 _ . . 1 _ 3 _ . .',
  strum: '. . * . . . * *, . . * . . . * .',
  kick: 'x . . . x, . . . x . . . x, . . .',
  rim: eight('. . . x . . x . . . . x . . x .', '. . . x . . x . x . x, x x . x x'),
  conga: eight('. . D4, . D4 . . A3, . . D4, . D4 . A3 A3', 'A3 . D4 D4, . D4 D4, . A3 A3, A3 . D4 D4, D4 D4'),
  iron: 'x . x, . x . x, x, . x, x . x . x, .',
  shaker: 'x, x, x x, x, x, x x, x, x, x x, x, x, x x',
};
