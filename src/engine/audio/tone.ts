import { peakOf, scale } from './levels';
import { pseudoRandom } from './pseudoRandom';
import type { Voice } from './SoundRecipe';
import { PERIOD, type Wave, waveTable } from './waves';

/** Pitch and filters change every 32 samples, which is less than a millisecond, so the steps can't be heard. */
const CONTROL = 32;

const ATTACK = 0.002;
const DECAY = 0.3;
const RELEASE = 0.1;

/** A sound has faded when it is 60 dB weaker than at its start: e to the power of −6.9. */
const FADED = 6.9;

/** How many seconds a note sounds if it is held for `length` seconds. */
export function toneSeconds({ attack = ATTACK, decay = DECAY, sustain, release = RELEASE }: Voice, length: number): number {
  return sustain ? length + release : attack + decay;
}

/** Renders one note of a voice, with a peak of 1. `pitch` is in semitones (A4 is 69). `length` is how many seconds the note is held. */
export function renderTone(voice: Voice, pitch: number, length: number, sampleRate: number): Float32Array {
  const out = new Float32Array(Math.ceil(toneSeconds(voice, length) * sampleRate));
  const { wave } = voice;
  if (wave === 'noise') hiss(out, pitch);
  else oscillate(out, wave, voice, pitch, sampleRate);
  const { resonance = 0.7 } = voice;
  if (voice.lowpass) filter(out, 'low', voice.lowpass, resonance, sampleRate);
  if (voice.highpass) filter(out, 'high', voice.highpass, resonance, sampleRate);
  if (voice.bandpass) filter(out, 'band', voice.bandpass, resonance, sampleRate);
  shape(out, voice, length, sampleRate);
  scale([out], 1 / (peakOf([out]) || 1));
  if (voice.drive) press(out, voice.drive);
  return out;
}

/** Makes everything below the peaks louder. The peaks stay as they are. */
function press(samples: Float32Array, drive: number): void {
  const peak = Math.tanh(drive);
  for (let i = 0; i < samples.length; i++) samples[i] = Math.tanh((samples[i] as number) * drive) / peak;
}

function hiss(out: Float32Array, seed: number): void {
  const random = pseudoRandom(Math.round(seed * 100));
  for (let i = 0; i < out.length; i++) out[i] = random();
}

function oscillate(out: Float32Array, wave: Wave, voice: Voice, pitch: number, sampleRate: number): void {
  const { bend, vibrato, fm } = voice;
  const sine = waveTable('sine', 0.5);
  let phase = 0;
  let shake = 0;
  for (let start = 0; start < out.length; start += CONTROL) {
    const end = Math.min(start + CONTROL, out.length);
    const time = start / sampleRate;
    let semitones = pitch - 69;
    if (bend) semitones += along(bend, start / out.length);
    if (vibrato) semitones += vibrato.semitones * Math.sin(2 * Math.PI * vibrato.hertz * time);
    const step = (440 * 2 ** (semitones / 12)) / sampleRate;
    const table = waveTable(wave, step);
    const ratio = fm?.ratio ?? 0;
    const depth = fm ? fm.depth * ratio * (fm.decay ? Math.exp((-FADED * time) / fm.decay) : 1) : 0;
    for (let i = start; i < end; i++) {
      out[i] = look(table, phase);
      phase += depth ? step * (1 + depth * look(sine, shake)) : step;
      phase -= Math.floor(phase);
      shake += step * ratio;
      shake -= Math.floor(shake);
    }
  }
}

/** Reads a wave table at a `phase` from 0 to 1. */
function look(table: Float32Array, phase: number): number {
  const place = phase * PERIOD;
  const index = place | 0;
  const before = table[index] as number;
  return before + ((table[index + 1] as number) - before) * (place - index);
}

/** A state variable filter in its trapezoidal form. It stays stable while its frequency changes. */
function filter(
  samples: Float32Array,
  kind: 'low' | 'high' | 'band',
  hertz: number | number[],
  resonance: number,
  sampleRate: number,
): void {
  const octaves = [hertz].flat().map(Math.log2);
  const damping = 1 / resonance;
  const [low, band, direct] = { low: [1, 0, 0], band: [0, damping, 0], high: [-1, -damping, 1] }[kind] as number[];
  let first = 0;
  let second = 0;
  for (let start = 0; start < samples.length; start += CONTROL) {
    const end = Math.min(start + CONTROL, samples.length);
    const frequency = Math.min(2 ** along(octaves, start / samples.length), sampleRate * 0.45);
    const g = Math.tan((Math.PI * frequency) / sampleRate);
    const a = 1 / (1 + g * (g + damping));
    for (let i = start; i < end; i++) {
      const input = samples[i] as number;
      const rest = input - second;
      const bandOut = a * (first + g * rest);
      const lowOut = second + g * bandOut;
      first = 2 * bandOut - first;
      second = 2 * lowOut - second;
      samples[i] = (low as number) * lowOut + (band as number) * bandOut + (direct as number) * input;
    }
  }
}

function shape(samples: Float32Array, voice: Voice, length: number, sampleRate: number): void {
  const { attack = ATTACK, decay = DECAY, sustain = 0, release = RELEASE } = voice;
  const strengthAt = (time: number) => (time < attack ? time / attack : sustain + (1 - sustain) * fade((time - attack) / decay));
  const strengthAtEnd = strengthAt(length);
  const strength = (time: number) => (sustain && time > length ? strengthAtEnd * fade((time - length) / release) : strengthAt(time));
  let level = 0;
  for (let start = 0; start < samples.length; start += CONTROL) {
    const end = Math.min(start + CONTROL, samples.length);
    const slope = (strength(end / sampleRate) - level) / (end - start);
    for (let i = start; i < end; i++) {
      samples[i] = (samples[i] as number) * level;
      level += slope;
    }
  }
}

/** Falls exponentially, as sounds fade in nature: from 1 at 0 to exactly 0 at 1. */
function fade(share: number): number {
  if (share >= 1) return 0;
  const rest = Math.exp(-FADED);
  return (Math.exp(-FADED * share) - rest) / (1 - rest);
}

/** Returns the value at a part of the way through evenly spread points. */
function along(points: number[], share: number): number {
  const place = share * (points.length - 1);
  const index = Math.floor(place);
  const from = points[index] ?? 0;
  return from + ((points[index + 1] ?? from) - from) * (place - index);
}
