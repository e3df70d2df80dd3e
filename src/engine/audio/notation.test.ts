/*
 * Checks how notation text becomes pitches, chord tones and step times, and which tokens and
 * chords are refused.
 */
import { expect, it } from 'vitest';
import { readBars, readNote, readToken, readTouch } from './notation';

it.each([
  ['A4', 69],
  ['C4', 60],
  ['F#5', 78],
  ['Bb3', 58],
])('reads the note %s', (text, pitch) => {
  expect(readNote(text)).toBe(pitch);
});

/**
 * Chord roots are placed at or above this pitch: G lands on 55, D on 50 itself.
 */
const D3 = 50;
// `*` drops the root of a four-tone chord. After a slash, tones count up from the bass: `2` over
// D/F# is 57.
it.each([
  ['x', 'G', [D3]],
  ['D4+A4', 'G', [62, 69]],
  ['1', 'G', [55]],
  ['1', 'D', [50]],
  ['3', 'Bm7', [66]],
  ['5', 'Gmaj7', [67]],
  ['4', 'Gsus4', [67]],
  ['*', 'D', [50, 54, 57]],
  ['*', 'G', [55, 59, 50]],
  ['*', 'Gmaj7', [59, 50, 54]],
  ['1', 'D/F#', [54]],
  ['2', 'D/F#', [57]],
  ['*', 'G/A', [59, 50, 55]],
])('plays %s over the chord %s', (token, chord, pitches) => {
  expect(readToken(token, D3, chord)).toEqual(pitches);
});

it('recognises soft notes by their comma', () => {
  expect(readTouch('D4+A4,')).toEqual({ played: 'D4+A4', soft: true });
  expect(readTouch('x')).toEqual({ played: 'x', soft: false });
});

it('divides each bar evenly among its steps', () => {
  const { steps, length } = readBars('C4 . | E4 _ G4 _', 2);
  expect(length).toBe(4);
  expect(steps.map(({ at }) => at)).toEqual([0, 1, 2, 2.5, 3, 3.5]);
});

// `0` fails because chord tones count from 1.
it.each([
  ['H4', 'C'],
  ['0', 'C'],
  ['1', 'Cfoo'],
])('refuses %s over %s', (token, chord) => {
  expect(() => readToken(token, D3, chord)).toThrow();
});
