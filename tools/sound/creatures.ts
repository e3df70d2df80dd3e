import { brass, marimba } from '#engine/audio/instruments';
import type { EffectRecipe, Layer } from '#engine/audio/SoundRecipe';
import { guitar, zheng } from './band';
import { type More, round } from './effects';

/** For each vowel, the two frequencies in hertz that make a sung tone sound like it. */
const VOWELS = { a: [800, 1250], o: [480, 850], u: [330, 700], e: [480, 1900], i: [320, 2400] } as const;

/** A voice that sings a vowel. */
export function sing(vowel: keyof typeof VOWELS, more: More): Layer[] {
  const [low, high] = VOWELS[vowel];
  const voice: Layer = { wave: 'saw', vibrato: { hertz: 5.5, semitones: 0.25 }, attack: 0.05, sustain: 0.8, release: 0.15, ...more };
  const { volume = 1 } = more;
  return [
    { ...voice, bandpass: low, resonance: 3, volume },
    { ...voice, bandpass: high, resonance: 4, volume: round(volume * 0.5) },
  ];
}

/**
 * A beast's roar. The lower the note, the bigger the beast. `mouth` is the sound's main frequency in hertz, which rises as the mouth opens
 * and falls as it closes.
 */
export function roar(note: string, seconds: number, mouth: number[] = [300, 900, 700, 300]): Layer[] {
  const length: More = {
    step: round(seconds * 0.65),
    attack: round(seconds * 0.15),
    decay: round(seconds * 0.4),
    sustain: 0.5,
    release: round(seconds * 0.35),
  };
  return [
    {
      wave: 'saw',
      note,
      bend: [-3, 3, 1, -2, -7],
      vibrato: { hertz: 27, semitones: 1.4 },
      fm: { ratio: 0.5, depth: 0.9 },
      highpass: 160,
      bandpass: mouth,
      resonance: 1.6,
      detune: 24,
      reverb: 0.25,
      ...length,
    },
    { wave: 'noise', bandpass: mouth.map((hertz) => hertz * 2), volume: 0.4, ...length },
  ];
}

/** A call from far away, like the song of a whale. Phones can't play its deepest tone, only the ones above it. `bend` is in semitones. */
export function whale(note: string, bend: number[], seconds: number): Layer[] {
  const call: Layer = {
    wave: 'triangle',
    note,
    bend,
    vibrato: { hertz: 4, semitones: 0.3 },
    attack: round(seconds * 0.3),
    decay: seconds,
    reverb: 0.6,
  };
  const above = (by: number) => bend.map((semitones) => semitones + by);
  return [
    { ...call, volume: 0.7 },
    { ...call, bend: above(12), volume: 0.8 },
    { ...call, bend: above(19), volume: 0.55 },
    { ...call, bend: above(24), volume: 0.4 },
  ];
}

/** The cry of a phoenix. */
export function cry(note: string, seconds: number): Layer {
  return {
    wave: 'saw',
    note,
    bend: [-5, 4, 2, 3, -2, -9],
    vibrato: { hertz: 13, semitones: 0.6 },
    bandpass: [1800, 3200, 1500],
    attack: round(seconds * 0.15),
    decay: seconds,
    reverb: 0.4,
  };
}

/** The White Bone Lady sighs, and her bones click. */
export function whiteBone(notes: string): EffectRecipe {
  return {
    volume: 0.6,
    room: 2.4,
    layers: [
      ...sing('u', {
        notes,
        step: 0.28,
        bend: [-2, 0, 0, -1],
        vibrato: { hertz: 6, semitones: 0.5 },
        attack: 0.12,
        release: 0.4,
        reverb: 0.5,
      }),
      { ...marimba, note: 'B5', notes: 'x x . x . . x x . x', step: 0.07, at: 0.1, decay: 0.05, volume: 0.35, reverb: 0.2 },
    ],
  };
}

/** The pig marshal grunts. */
export function pig(notes: string): EffectRecipe {
  return {
    volume: 0.85,
    room: 0.8,
    layers: [
      ...sing('o', {
        notes,
        step: 0.13,
        bend: [-4, 1, -5],
        vibrato: { hertz: 23, semitones: 1.3 },
        attack: 0.02,
        release: 0.06,
        reverb: 0.1,
      }),
      { wave: 'noise', bandpass: 750, notes: strokes(notes), step: 0.13, attack: 0.02, decay: 0.1, volume: 0.35 },
    ],
  };
}

/** The monkey king chatters. */
export function monkey(notes: string): EffectRecipe {
  return {
    volume: 0.5,
    room: 0.8,
    layers: [
      ...sing('e', { notes, step: 0.075, bend: [-3, 3, -2], attack: 0.01, release: 0.04, reverb: 0.15 }),
      { ...marimba, note: 'E6', notes: strokes(notes), step: 0.075, decay: 0.05, volume: 0.2 },
    ],
  };
}

/** The bull king sounds like a horn. */
export function bull(notes: string): EffectRecipe {
  return {
    volume: 0.95,
    room: 1.8,
    layers: [
      ...sing('a', {
        notes,
        step: 0.2,
        highpass: 180,
        bend: [-5, 0, 0, -3],
        vibrato: { hertz: 17, semitones: 0.8 },
        attack: 0.08,
        release: 0.2,
        reverb: 0.2,
      }),
      { ...brass, notes, step: 0.2, lowpass: [700, 2200, 1500], volume: 0.65, reverb: 0.3 },
    ],
  };
}

/** The empress of the dragon palace speaks, together with a zither. */
export function empress(notes: string): EffectRecipe {
  return {
    volume: 0.65,
    room: 2,
    layers: [
      ...sing('a', { notes, step: 0.16, bend: [-1, 0, 0, 0], attack: 0.06, release: 0.2, reverb: 0.35 }),
      { ...zheng, notes: notes.replaceAll('_', '.'), step: 0.16, volume: 0.5, reverb: 0.3 },
    ],
  };
}

/** The skeleton king answers with his guitar. */
export function skeleton(notes: string): EffectRecipe {
  return {
    volume: 0.6,
    layers: [
      { ...guitar, notes, step: 0.1, bend: [-2, 0, 0, 0], lowpass: 3600, reverb: 0.2 },
      { ...guitar, notes, step: 0.1, bend: [-17, -12], volume: 0.6 },
      { ...marimba, note: 'B5', notes: 'x . x x . x', step: 0.05, decay: 0.05, volume: 0.3 },
    ],
  };
}

/** Marks where the notes begin, without their pitch. */
function strokes(notes: string): string {
  return notes.replaceAll('_', '.').replace(/[A-G]#?\d/g, 'x');
}
