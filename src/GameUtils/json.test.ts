/*
 * Runs the hand-written-JSON parser on accepted and refused texts, then the record reader, which
 * also turns texts into numbers.
 */
import { expect, test } from 'vitest';
import { decode, readRecord } from './json';

test.each<[string, unknown]>([
  ['', []],
  [' // nothing', []],
  ['{"a": [1, -2.5e3, true, null], "b": {}}', { a: [1, -2500, true, null], b: {} }],
  [`{'it\\'s': 'say "hi"\\n', "no": "it's"}`, { "it's": 'say "hi"\n', no: "it's" }],
  ['[1, /* two, */ 3] // "four"', [1, 3]],
  ['["http://a.b/*c*/", \'//\']', ['http://a.b/*c*/', '//']],
])('parses %s', (text, value) => {
  expect(decode(text)).toEqual(value);
});

test.each(['{', "['a]", 'alert(1)'])('refuses %s', (text) => {
  expect(() => decode(text)).toThrow(SyntaxError);
});

test('records are read even if a server writes numbers as texts, or an empty record as a list', () => {
  // A text becomes a number only if `String` gives the same text back: "-2.5" does, while "007",
  // "2.10", "1e5" and the 20-digit id would come back changed.
  const text = '{"on": "1", "rows": [["-2.5", "007", "", "2.10", "1e5", "NaN"]], "id": "12345678901234567890"}';
  expect(readRecord(text, 'test')).toEqual({ on: 1, rows: [[-2.5, '007', '', '2.10', '1e5', 'NaN']], id: '12345678901234567890' });
  expect(readRecord('[]', 'test')).toEqual({});
});
