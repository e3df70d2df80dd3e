/*
 * Checks the storage form of texts, the fallbacks when reading them, and the shortening of names.
 */
import { expect, test } from 'vitest';
import { storage } from '#engine/host/storage';
import { reportErrorsTo } from '#engine/report';
import { LS } from './LS';
import { Utils } from './Utils';

// Two of the same Chinese character here add up to half of a surrogate pair, which `encodeURI`
// would refuse. The longest text has more than 65535 characters, so its length overflows the first
// unit and has to wrap back when read.
test.each(['', 'ab', '5', 'a:1,b@2 %41', '玩家 é', '满满', '🐟满满满x', 'x'.repeat(70000)])(
  'a stored text can be read again: %.20s',
  (text) => {
    expect(LS.set('k', text)).toBe(true);
    expect(LS.get('k', 'fallback')).toBe(text);
  },
);

test('values are stored in the same form as in earlier releases', () => {
  // The first unit is 97 + 2 = 99, which is `c`; the second is 98 + 97 = 195, which is written as
  // two escaped bytes.
  expect(Utils.compileStr('ab')).toBe('c%C3%83');
  expect(Utils.compileStr('')).toBe('%00');
});

test('missing and unreadable values give the fallback', () => {
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  // A lone percent sign can't be decoded. That is the one error reported; a missing key gives the
  // fallback silently.
  storage.set('foreign', '100%');
  expect([LS.get('missing'), LS.get('missing', 'f'), LS.get('foreign', 'f'), errors.length]).toEqual([null, 'f', 'f', 1]);
  reportErrorsTo(before);
});

// An emoji counts as one character although it takes two units, so four of them are shortened like
// `abcd`.
test.each([
  ['abcdefg', 'ab***fg'],
  ['abcde', 'a***e'],
  ['abcd', 'a**d'],
  ['abc', 'a*c'],
  ['ab', 'ab'],
  ['🐟🐟🐟🐟', '🐟**🐟'],
])('the name %s is shown as %s', (name, shown) => {
  expect(Utils.getShortName(name)).toBe(shown);
});
