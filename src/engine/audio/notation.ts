/** A step of a pattern: what is played, when, and for how long. */
export interface Step {
  token: string;
  at: number;
  length: number;
}

const SCALE: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const OCTAVE = 12;

/** Semitones above the root, in ascending order. */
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

/** Splits a text into steps of the same length. */
export function readSteps(text: string, step: number, start = 0): Step[] {
  const tokens = text.split(/\s+/).filter(Boolean);
  return tokens.map((token, index) => ({ token, at: start + index * step, length: step }));
}

/** Splits a text with bar lines into steps. The steps between two lines share the bar evenly. */
export function readBars(text: string, bar: number): { steps: Step[]; length: number } {
  const bars = text.split('|').filter((part) => part.trim());
  if (!bars.length) throw new Error('A pattern needs at least one bar');
  const steps = bars.flatMap((part, index) => readSteps(part, bar / part.trim().split(/\s+/).length, index * bar));
  return { steps, length: bars.length * bar };
}

/** Returns a note's number in semitones; A4 is 69. Throws if the text isn't a note. */
export function readNote(text: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(text) ?? [];
  if (!letter) throw new Error(`"${text}" isn't a note`);
  return (SCALE[letter] ?? 0) + accidental(sign) + OCTAVE * (Number(octave) + 1);
}

/** Splits off the comma that marks a soft note. */
export function readTouch(token: string): { played: string; soft: boolean } {
  const soft = token.endsWith(',');
  return { played: soft ? token.slice(0, -1) : token, soft };
}

/** Returns the notes that a token plays. `own` is the voice's own note, and `chord` the name of the current chord. */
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
  if (tone === undefined) throw new Error('The first tone of a chord is 1, not 0');
  return atOrAbove(root, lowest) + tone + OCTAVE * Math.floor(index / tones.length);
}

/** All tones lie within an octave above `lowest`, so that the voices move little from chord to chord. */
function closeChord(name: string, lowest: number): number[] {
  const { root, tones } = readChord(name);
  const upper = tones.length > 3 ? tones.slice(1) : tones;
  return upper.map((tone) => atOrAbove(root + tone, lowest));
}

function readChord(name: string): { root: number; tones: number[] } {
  const [, letter, sign, kind, low, lowSign] = /^([A-G])([#b]?)([^/]*)(?:\/([A-G])([#b]?))?$/.exec(name) ?? [];
  const tones = CHORDS[kind ?? ''];
  if (!letter || !tones) throw new Error(`"${name}" isn't a known chord`);
  const root = (SCALE[letter] ?? 0) + accidental(sign);
  if (!low) return { root, tones };
  // If another note is in the bass, the tones are counted upwards from that note.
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
