/*
 * Checks how server tags become rich-text tags, which texts pass as phone numbers, and how texts
 * are padded.
 */
import { expect, test } from 'vitest';
import { verifyPhoneNum } from '#rules/typed';
import { colorChange, translateRichText } from './richText';
import { padStart } from './texts';

// Tags match in any case, and a colour that mode 2 doesn't list, such as 1,2,3, stays as it is. In
// mode 3, the `</div>` before a yellow tag is replaced together with that tag. Mode 4 has no
// replacements, so its text comes back unchanged.
test.each([
  [1, '<div fontcolor=#fff>a</div><DIV FontColor=#000>b</DIV>', '<color=#fff>a</c><color=#000>b</c>'],
  [2, '<color=255,215,0>a</c><color=255,215,0>b<color=1,2,3>', '<color=#FFD700>a</c><color=#FFD700>b<color=1,2,3>'],
  [
    3,
    '<div fontcolor=#ffffff outline=2,#163C74>a</div><div fontcolor=#ffde00 outline=2,#163c74>b',
    '</outline></color><color=#FFFFFF> <outline color=#163c74 width=2>a</outline></color><color=#ffde00> <outline color=#163c74 width=2>b',
  ],
  [4, '<div fontcolor=#fff>a</div>', '<div fontcolor=#fff>a</div>'],
])('replaces the tags of mode %i', (mode, text, expected) => {
  expect(translateRichText(text, mode)).toBe(expected);
});

test('replaces the tags of older texts', () => {
  expect(colorChange('<div fontcolor=#fff><outcolor=#000>a</div>')).toBe('<color=#fff><outline color=#000>a</color>');
});

// A separator or a line break at the end is refused even if eleven digits are there.
test.each([
  ['13123456789', true],
  ['19999999999', true],
  ['12123456789', false],
  ['131234567890', false],
  ['1312345678', false],
  ['13,23456789', false],
  ['13 23456789', false],
  ['13123456789\n', false],
])('whether %j is a phone number: %s', (text, expected) => {
  expect(verifyPhoneNum(text)).toBe(expected);
});

test('pads texts', () => {
  // 42 lacks three characters and gets three zeros; a longer text isn't cut. Without a fill,
  // nothing is added.
  expect([padStart(42, 5, '0'), padStart('123456', 5, '0'), padStart('1', 3)]).toEqual(['00042', '123456', '1']);
});
