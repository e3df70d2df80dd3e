import { expect, test } from 'vitest';
import { decode } from './json';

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
