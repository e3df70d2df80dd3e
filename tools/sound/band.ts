import { bass, brass, flute, strings } from '#engine/audio/instruments';
import type { Voice } from '#engine/audio/SoundRecipe';

/**
 * The instruments of this game's music and effects, in addition to the general ones of the engine. Below them are whole bands, which a
 * piece uses as its `instruments`, and the bands' rhythms, which are spread into a section.
 */

/** Glass that is touched lightly, for gems and ice. */
export const glass: Voice = { wave: 'sine', fm: { ratio: 5.4, depth: 0.35, decay: 0.3 }, attack: 0.001, decay: 0.7 };

/** A hanging disc of bronze. It grows louder after the stroke, and its pitch falls a little as it fades. */
export const gong: Voice = {
  wave: 'sine',
  note: 'D3',
  fm: { ratio: 1.41, depth: 1.6, decay: 1.8 },
  bend: [0.4, 0, -0.3],
  attack: 0.01,
  decay: 3,
};

/** A Chinese zither, the sound of the dragon's palace. */
export const zheng: Voice = {
  wave: 'saw',
  fm: { ratio: 2, depth: 0.25, decay: 0.08 },
  bend: [0.25, 0, 0, 0, 0, 0],
  lowpass: [5200, 1400, 700],
  attack: 0.002,
  decay: 1.3,
};

/** A Chinese fiddle with two strings, which sounds almost like a voice. */
export const erhu: Voice = {
  wave: 'saw',
  bend: [-0.5, 0, 0, 0, 0, 0],
  vibrato: { hertz: 5.6, semitones: 0.28 },
  lowpass: 2600,
  highpass: 350,
  attack: 0.07,
  decay: 0.4,
  sustain: 0.75,
  release: 0.2,
};

/** A distorted electric guitar. */
export const guitar: Voice = {
  wave: 'square',
  fm: { ratio: 1, depth: 0.35 },
  detune: 9,
  lowpass: [3800, 2400],
  highpass: 40,
  attack: 0.008,
  decay: 0.8,
  sustain: 0.7,
  release: 0.08,
};

/** A very large drum. Phones can't play its low tone, only the knock on its skin. */
export const warDrum: Voice = {
  wave: 'triangle',
  note: 'D2',
  fm: { ratio: 2.3, depth: 2, decay: 0.16 },
  bend: [14, 3, 0, -1],
  lowpass: [2400, 400],
  drive: 1.4,
  decay: 0.5,
};

/** Soft percussion for music of the islands. */
export const handDrums: Record<'kick' | 'rim' | 'shaker', Voice> = {
  kick: { wave: 'triangle', note: 'A1', bend: [22, 2, 0], lowpass: 1200, decay: 0.24, volume: 0.3 },
  rim: { wave: 'triangle', note: 'E5', bend: [5, 0], decay: 0.1, volume: 0.45, pan: -0.25, reverb: 0.25 },
  shaker: { wave: 'noise', highpass: 4500, attack: 0.012, decay: 0.07, volume: 0.28, pan: 0.3 },
};

/** A light rhythm with a stroke on every beat. */
export const island = { kick: 'x . x .', rim: '. x . x', shaker: 'x x x x x x x x' };
/** A swaying rhythm that never hurries. */
export const bossa = { kick: 'x . . x x . . x', rim: 'x . . x . . x . | . . x . x . . .', shaker: 'x x x x x x x x' };
/** A slow rhythm with long pauses between the strokes. */
export const lazy = { kick: 'x . . . . x . .', rim: '. . x . . . x .', shaker: 'x . x x x . x x' };

/** A drum kit for driving music. */
export const drumKit: Record<'kick' | 'snare' | 'hat' | 'crash', Voice> = {
  kick: { wave: 'triangle', note: 'A1', bend: [26, 3, 0], lowpass: 1800, decay: 0.26, volume: 0.45 },
  snare: { wave: 'noise', lowpass: [7500, 2500], highpass: 220, decay: 0.22, volume: 0.5, reverb: 0.12 },
  hat: { wave: 'noise', highpass: 6500, decay: 0.07, volume: 0.24, pan: 0.25 },
  crash: { wave: 'noise', note: 'D5', highpass: 3500, decay: 1.8, volume: 0.16, pan: -0.25, reverb: 0.2 },
};

/** The band for fights: driving strings, brass and a drum kit. */
export const battleBand: Record<'strings' | 'bass' | 'pulse' | 'brass' | keyof typeof drumKit, Voice> = {
  strings: { ...strings, note: 'A3', attack: 0.3, release: 0.5, volume: 0.055, reverb: 0.3 },
  bass: { ...bass, lowpass: [1600, 500], decay: 0.3, volume: 0.3 },
  pulse: { wave: 'saw', note: 'B3', lowpass: [3200, 700], decay: 0.24, volume: 0.24, pan: 0.25, reverb: 0.2 },
  brass: { ...brass, volume: 0.15, reverb: 0.3 },
  ...drumKit,
};

/** The rhythm for fights. The piece adds chords and a melody. */
export const charge = {
  strings: '*',
  bass: '1 1 1 1 1 1 3 1',
  pulse: '1 2 3 1 2 3 1 2 | 3 1 2 3 1 2 3 2',
  kick: 'x . . x x . x . | x . . x x . . x',
  snare: '. x . x',
  hat: 'x x x x x x x x',
};

/** A rhythm for fights with three beats in a bar. */
export const whirl = { strings: '*', bass: '1 1 1 1 1 1', pulse: '1 2 3 4 3 2', kick: 'x . x', snare: '. . x', hat: 'x x x x x x' };

/** The band for the dragon king's court and for characters of old legends. */
export const palaceBand: Record<'strings' | 'bass' | 'zheng' | 'erhu' | 'flute' | 'gong' | 'drum' | 'block' | 'cymbals', Voice> = {
  strings: { ...strings, note: 'A3', volume: 0.05, reverb: 0.35 },
  bass: { ...bass, volume: 0.27 },
  zheng: { ...zheng, note: 'B3', volume: 0.22, pan: -0.25, reverb: 0.3 },
  erhu: { ...erhu, volume: 0.22, pan: 0.15, reverb: 0.4 },
  flute: { ...flute, volume: 0.17, pan: 0.3, reverb: 0.4 },
  gong: { ...gong, volume: 0.16, reverb: 0.4 },
  drum: { ...warDrum, volume: 0.45, reverb: 0.2 },
  block: { ...handDrums.rim, note: 'B4' },
  cymbals: { wave: 'noise', bandpass: [5200, 3800], resonance: 1.5, decay: 0.3, volume: 0.2, pan: 0.2, reverb: 0.15 },
};

/** The rhythm of a heavy march. */
export const march = { drum: 'x . . x x . . . | x . . x x . x x', block: '. . x . . . x .' };

/** Drums and cymbals of a festival. */
export const parade = { drum: 'x . x x . x x . | x . x x x x x .', cymbals: '. . x . . . x x', block: 'x . x x x . x x' };

/** The skeleton king's rock band. */
export const rockBand: Record<'bass' | 'guitar' | 'fifth' | 'lead' | 'organ' | keyof typeof drumKit, Voice> = {
  bass: { ...bass, lowpass: [1800, 600], decay: 0.35, volume: 0.24 },
  guitar: { ...guitar, note: 'B2', volume: 0.13 },
  fifth: { ...guitar, note: 'B2', bend: [7], volume: 0.1 },
  lead: {
    ...guitar,
    lowpass: 3600,
    vibrato: { hertz: 5.5, semitones: 0.2 },
    volume: 0.16,
    echo: { after: 0.75, fade: 0.3 },
    reverb: 0.2,
  },
  organ: { wave: 'square', note: 'B3', lowpass: 1500, vibrato: { hertz: 6, semitones: 0.1 }, sustain: 0.9, volume: 0.05, reverb: 0.2 },
  ...drumKit,
};

const chug = '1 . 1 1 . 1 1 .';

/** A rock rhythm with four beats in a bar. */
export const rock = {
  bass: '1 1 1 1 1 1 1 1',
  guitar: chug,
  fifth: chug,
  kick: 'x . . x x . x .',
  snare: '. x . x',
  hat: 'x x x x x x x x',
};
