import type { Voice } from './SoundRecipe';

/** Instruments that several recipes share. A recipe can change one: `{ ...harp, volume: 0.5 }`. */

/** Soft and plucked. For arpeggios. */
export const harp: Voice = {
  wave: 'triangle',
  fm: { ratio: 3, depth: 0.5, decay: 0.12 },
  lowpass: [4500, 900],
  attack: 0.004,
  decay: 1.4,
};

/** Wide strings as a background for everything else. */
export const strings: Voice = {
  wave: 'saw',
  detune: 14,
  lowpass: [500, 1100, 700],
  attack: 0.9,
  decay: 1.5,
  sustain: 0.8,
  release: 1.6,
};

/** Round, with enough overtones to be heard on a phone's speaker. */
export const bass: Voice = {
  wave: 'triangle',
  note: 'E2',
  fm: { ratio: 1, depth: 0.6, decay: 0.4 },
  lowpass: [900, 350],
  attack: 0.02,
  decay: 0.9,
  sustain: 0.5,
  release: 0.18,
};

/** A soft metal bar hit with a mallet. For melodies that are repeated often. */
export const vibes: Voice = {
  wave: 'sine',
  fm: { ratio: 4, depth: 0.45, decay: 0.25 },
  vibrato: { hertz: 4.5, semitones: 0.06 },
  attack: 0.004,
  decay: 2.2,
};

/** Wood: short and dry. */
export const marimba: Voice = {
  wave: 'sine',
  fm: { ratio: 4, depth: 0.9, decay: 0.07 },
  attack: 0.002,
  decay: 0.6,
};

/** Sounds breathy. For long notes. */
export const flute: Voice = {
  wave: 'triangle',
  lowpass: 2200,
  vibrato: { hertz: 5, semitones: 0.14 },
  attack: 0.09,
  decay: 0.5,
  sustain: 0.75,
  release: 0.25,
};

export const brass: Voice = {
  wave: 'saw',
  detune: 8,
  lowpass: [700, 3600, 2400, 1200],
  attack: 0.025,
  decay: 0.3,
  sustain: 0.7,
  release: 0.15,
};

/** A small coin or bell. Its overtones fit no chord, but fade before they disturb the music. */
export const metal: Voice = {
  wave: 'sine',
  fm: { ratio: 2.76, depth: 1.1, decay: 0.18 },
  attack: 0.001,
  decay: 0.5,
};
