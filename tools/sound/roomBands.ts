/*
 * Holds plain data in pairs: a record of voices for each band, and beats whose keys name voices of
 * that band, as `calypso.conga` is played by `islandBand.conga`. Nothing here makes the compiler
 * compare the two, so a voice and its beat must be renamed together. Most voices spread a shared
 * instrument and then override some fields. The order matters, because later fields win:
 * `...drumKit` has to stand before a band's own `kick`, or the shared one would replace it.
 * `deepBass` and `steelPan` serve several voices, so a change to them reaches every voice that
 * doesn't override the field. Beats of eight bars come from `eight`, the others are written out.
 */
import { bass, brass, flute, harp, marimba, strings, vibes } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';
import { drumKit, gong, handDrums, warDrum, zheng } from './band';

/**
 * The bands of the four seas and of the contest, each with its beats, to be spread into a section. Shots and hits
 * sound between 300 and 2500 hertz and coins above that, so tunes are light and short, and rattles soft.
 */

/** A beat for eight bars, of which the last has its own: there a drummer tells that the tune comes round again. */
function eight(beat: string, last: string): string {
  // Bars are counted by `|` alone; what stands inside a bar is passed on as it is, with its
  // spaces, and its length isn't checked. A beat without `|` is one bar, such as the '.' of the
  // arena's snare, and then fills all seven places. The list is never empty, since even an empty
  // text splits into one part, so the remainder below never divides by zero. A beat may have up to
  // seven bars; an eighth or later one would be left out silently.
  const bars = beat.split('|');
  // The bars take turns for seven places, and `last` gets the eighth. With two bars A and B, as in
  // the shanty's drum, `bar % 2` runs 0 1 0 1 0 1 0, which gives A B A B A B A and then `last`. So
  // A is heard four times and B three times, and `last` stands where B would have come: it should
  // follow on from A. Three bars would give A B C A B C A and then `last`. The result has eight
  // bars only while `last` itself contains no `|`, because it is joined on without being split.
  return [...Array.from({ length: 7 }, (_, bar) => bars[bar % bars.length]), last].join('|');
}

/** A bass whose overtones can be heard on a phone. */
const deepBass: Voice = { ...bass, drive: 1.6, lowpass: [1500, 500], decay: 0.45, sustain: 0.45, volume: 0.18 };

/** An oil drum, hammered into a bowl of notes. */
const steelPan: Voice = {
  wave: 'sine',
  fm: { ratio: 1, depth: 1.1, decay: 0.5 },
  vibrato: { hertz: 6.5, semitones: 0.05 },
  detune: 5,
  attack: 0.003,
  decay: 0.75,
};

/** The sunny reef's steel band. */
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

/** Feet on every beat, sticks that dance around them. */
export const calypso = {
  bass: '1 _ _ 1 _ . 3 _ . . 1 _ 3 _ . .',
  strum: '. . * . . . * *, . . * . . . * .',
  kick: 'x . . . x, . . . x . . . x, . . .',
  rim: eight('. . . x . . x . . . . x . . x .', '. . . x . . x . x . x, x x . x x'),
  conga: eight('. . D4, . D4 . . A3, . . D4, . D4 . A3 A3', 'A3 . D4 D4, . D4 D4, . A3 A3, A3 . D4 D4, D4 D4'),
  iron: 'x . x, . x . x, x, . x, x . x . x, .',
  shaker: 'x, x, x x, x, x, x x, x, x, x x, x, x, x x',
};

/** Sailors on the quay: a squeeze-box, a fiddle, and boots on planks. */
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

/** Two swaying steps to a bar. */
export const shanty = {
  bass: '1 _ . 3 _ .',
  strum: '. * *, . * *,',
  drum: eight('x . . x, . . | x . . x, . x', 'x . x x x, x'),
  boots: '. . . x . .',
  tambourine: eight('x, . x, x . x,', 'x x, x x x, x'),
};

/** In the kelp: wood and glass that answer each other from far away. */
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

/** A slow heart, brushes, and a knock somewhere. */
export const drifting = {
  heart: eight('x . . x, . . x . | x . . x, . . . .', 'x . x, x . x x, x,'),
  brush: 'x, . x x, x, . x .',
  wood: '. . . x, . . . . | . x, . . . . x .',
};

/** The dragon king's court, with all its bronze. */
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

/** The king's guard walks in. */
export const procession = {
  drum: eight('x . . . x, . x, . | x . . . x . x, x,', 'x . x, x, x x, x x'),
  kettle: '1 . . . 1, . . . | 1 . . . 3 . 1, 1',
};

/** A boss: everything that can hammer does. */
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

/** The chase: strings in sixteenths over a beat that never lets go. */
export const storm = {
  bass: '1 1, 1 1, 1 1, 1 1 1 1, 1 1, 3 1, 4 3',
  hammers: '1 3, 4, 1 3, 4, 1 3, 4 3, 1 3, 4, 3, 1 3,',
  taiko: 'x . . x, . . x . . . x, . x . . . | x . . x, . . x . . . x, . x . x x',
  kick: 'x . . . . . x . . . x . . . . .',
  snare: eight('. . . . x . . . . . . . x . . x,', 'x . x, x . x, x . x x, x x, x x, x x'),
  hat: 'x . x, . x . x, . x . x, . x . x, x,',
};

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
