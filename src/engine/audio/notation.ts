/** A step of a pattern: a token and the time it takes. */
export interface Step {
  token: string;
  at: number;
  length: number;
}

const SCALE: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const OCTAVE = 12;

/** Semitones above the root, from the bottom up. */
const CHORDS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  sus4: [0, 5, 7],
  '6': [0, 4, 7, 9],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  '7sus4': [0, 5, 7, 10],
};

/** Steps of the same length, one after another. */
export function readSteps(text: string, step: number, start = 0): Step[] {
  const tokens = text.split(/\s+/).filter(Boolean);
  return tokens.map((token, index) => ({ token, at: start + index * step, length: step }));
}

/** Steps of a text with bar lines; those between two lines share the bar evenly. */
export function readBars(text: string, bar: number): { steps: Step[]; length: number } {
  const bars = text.split('|').filter((part) => part.trim());
  if (!bars.length) throw new Error('A pattern needs at least one bar');
  const steps = bars.flatMap((part, index) => readSteps(part, bar / part.trim().split(/\s+/).length, index * bar));
  return { steps, length: bars.length * bar };
}

/** A note's number: semitones, with A4 at 69. */
export function readNote(text: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(text) ?? [];
  if (!letter) throw new Error(`"${text}" is no note`);
  return (SCALE[letter] ?? 0) + accidental(sign) + OCTAVE * (Number(octave) + 1);
}

/** A comma after a token asks for a soft stroke. */
export function readTouch(token: string): { played: string; soft: boolean } {
  const soft = token.endsWith(',');
  return { played: soft ? token.slice(0, -1) : token, soft };
}

/** The notes that a token plays. `own`: the voice's own note; `chord`: name of the chord of the moment. */
export function readToken(token: string, own: number, chord?: string): number[] {
  if (token === 'x') return [own];
  if (chord !== undefined && /^\d+$/.test(token)) return [chordTone(chord, Number(token), own)];
  if (chord !== undefined && token === '*') return closeChord(chord, own);
  return token.split('+').map(readNote);
}

function chordTone(name: string, number: number, lowest: number): number {
  const { root, tones } = readChord(name);
  const index = number - 1;
  const tone = tones[index % tones.length];
  if (tone === undefined) throw new Error('The tones of a chord count from 1');
  return atOrAbove(root, lowest) + tone + OCTAVE * Math.floor(index / tones.length);
}

/** Every tone lies within an octave of `lowest`, so that the voices hardly move from chord to chord. */
function closeChord(name: string, lowest: number): number[] {
  const { root, tones } = readChord(name);
  const upper = tones.length > 3 ? tones.slice(1) : tones;
  return upper.map((tone) => atOrAbove(root + tone, lowest));
}

function readChord(name: string): { root: number; tones: number[] } {
  const [, letter, sign, kind, low, lowSign] = /^([A-G])([#b]?)([^/]*)(?:\/([A-G])([#b]?))?$/.exec(name) ?? [];
  const tones = CHORDS[kind ?? ''];
  if (!letter || !tones) throw new Error(`"${name}" is no known chord`);
  const root = (SCALE[letter] ?? 0) + accidental(sign);
  if (!low) return { root, tones };
  // Over another bass the same tones are counted upwards from there.
  const lowest = (SCALE[low] ?? 0) + accidental(lowSign);
  const above = tones.map((tone) => atOrAbove(root + tone, lowest) - lowest).filter(Boolean);
  return { root: lowest, tones: [0, ...above.sort((a, b) => a - b)] };
}

function accidental(sign: string | undefined): number {
  if (sign === '#') return 1;
  return sign === 'b' ? -1 : 0;
}

function atOrAbove(pitch: number, lowest: number): number {
  return lowest + ((((pitch - lowest) % OCTAVE) + OCTAVE) % OCTAVE);
}
