import { addReverb } from './reverb';
import type { Note, Part, Score } from './Score';
import type { Voice } from './SoundRecipe';
import { renderTone, toneSeconds } from './tone';

/** Echoes weaker than this can't be heard and are left out. */
const FAINTEST = 0.03;

/** The number of different noises that a voice of noise uses in turn. */
const TAKES = 5;

/** How far to the left and right the two halves of a detuned voice are. */
const SIDE = 0.6;

/** Mixes all parts, with reverb. Returns two channels, or one if both would be the same. */
export function mix({ parts, beat }: Score, room: number, sampleRate: number): Float32Array[] {
  const wet = parts.some(({ voice }) => voice.reverb);
  const wide = wet || parts.some(({ voice }) => voice.pan || voice.detune);
  const seconds = Math.max(0, ...parts.map((part) => partSeconds(part, beat)));
  const length = Math.ceil((seconds + (wet ? room : 0)) * sampleRate) + 1;
  const left = new Float32Array(length);
  const right = wide ? new Float32Array(length) : left;
  const send = wet ? new Float32Array(length) : undefined;
  const track = new Float32Array(length);
  for (const { voice, notes } of parts) {
    for (const { pan, semitones } of stand(voice)) {
      track.fill(0);
      play(track, voice, notes, semitones, sampleRate);
      if (voice.echo) repeat(track, Math.round(voice.echo.after * beat * sampleRate), voice.echo.fade);
      // With these factors, a voice at the side is as loud as one in the middle.
      const angle = ((pan + 1) * Math.PI) / 4;
      add(left, track, 0, wide ? Math.cos(angle) : 1);
      if (wide) add(right, track, 0, Math.sin(angle));
      if (send && voice.reverb) add(send, track, 0, voice.reverb);
    }
  }
  if (send) addReverb(left, right, send, room, sampleRate);
  return wide ? [left, right] : [left];
}

/** The time until the last note and its echoes have faded. */
function partSeconds({ voice, notes }: Part, beat: number): number {
  const end = Math.max(0, ...notes.map(({ at, length }) => at + toneSeconds(voice, length)));
  if (!voice.echo) return end;
  const { after, fade } = voice.echo;
  return end + after * beat * Math.ceil(Math.log(FAINTEST) / Math.log(fade));
}

/** The position of a voice between left and right, and how far it is out of tune. A detuned voice has two. */
function stand({ pan = 0, detune }: Voice): { pan: number; semitones: number }[] {
  if (!detune) return [{ pan, semitones: 0 }];
  return [
    { pan: Math.max(pan - SIDE, -1), semitones: -detune / 200 },
    { pan: Math.min(pan + SIDE, 1), semitones: detune / 200 },
  ];
}

function play(track: Float32Array, voice: Voice, notes: Note[], semitones: number, sampleRate: number): void {
  // Music often repeats notes, so each different note is rendered only once.
  const tones = new Map<string, Float32Array>();
  for (const [index, { at, length, pitch: written, strength }] of notes.entries()) {
    // For noise, the pitch is only a seed. A rattle that is always exactly the same would sound like a machine.
    const pitch = voice.wave === 'noise' ? written + (index % TAKES) : written;
    const key = voice.sustain ? `${pitch} ${length.toFixed(4)}` : `${pitch}`;
    const tone = tones.get(key) ?? renderTone(voice, pitch + semitones, length, sampleRate);
    tones.set(key, tone);
    add(track, tone, Math.round(at * sampleRate), strength * (voice.volume ?? 1));
  }
}

function repeat(track: Float32Array, after: number, fade: number): void {
  for (let i = after; i < track.length; i++) track[i] = (track[i] as number) + fade * (track[i - after] as number);
}

function add(to: Float32Array, samples: Float32Array, start: number, gain: number): void {
  const target = to.subarray(start, start + samples.length);
  for (let i = 0; i < target.length; i++) target[i] = (target[i] as number) + gain * (samples[i] as number);
}
