/*
 * Checks the runs that `parseRichText` makes from tags, pictures and entities, and that escaped
 * text comes through unchanged. `parse` fixes the base style, a picture height of 24 and a lookup
 * that knows a single picture. `runs` reduces each style to what differs from `base`, so a row
 * lists just what its tags changed.
 */
import { expect, test } from 'vitest';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { escapeRichText, parseRichText } from './parseRichText';
import type { TextStyle } from './TextStyle';

const base: TextStyle = {
  size: 20,
  bold: false,
  italic: false,
  underline: false,
  spacing: 0,
  color: null,
  outline: 0,
  outlineColor: 0,
  shadow: 0,
};
/**
 * Twice as wide as high, so a picture that is given one measure must get the other from this
 * shape.
 */
const coin = SpriteFrame.whole(new Texture(null, 60, 30), 1, 'coin');
const parse = (text: string) => parseRichText(text, base, 24, (name) => (name === 'res/coin' ? coin : null));

/** The runs as [text, differences from the base style]. */
const runs = (text: string) =>
  parse(text).map(({ text, style }) => [
    text,
    Object.fromEntries(Object.entries(style).filter(([key, value]) => value !== base[key as keyof TextStyle])),
  ]);

const red = { color: 0xff0000 };
const lined = { outline: 2, outlineColor: 0x274194 };

// Neighbouring runs aren't joined even if their styles are equal, which is why a tag without
// effect still leaves two runs in the expected lists.
test.each<[string, string, unknown[]]>([
  [
    'a colour closed by its short form',
    '<color=#ff0000>a</c>b',
    [
      ['a', red],
      ['b', {}],
    ],
  ],
  [
    'a colour without #, in quotes, in capitals',
    `<color=ff0000>a</color><COLOR='#FF0000'>b</C>`,
    [
      ['a', red],
      ['b', red],
    ],
  ],
  [
    'outline',
    '<outline color=#274194 width=2>a</outline>b',
    [
      ['a', lined],
      ['b', {}],
    ],
  ],
  [
    'nested tags',
    '<color=#ff0000><size=27>a</size>b</c>',
    [
      ['a', { ...red, size: 27 }],
      ['b', red],
    ],
  ],
  [
    'tags that overlap',
    '<color=#ff0000>a<size=27>b</c>c</size>d',
    [
      ['a', red],
      ['b', { ...red, size: 27 }],
      ['c', { size: 27 }],
      ['d', {}],
    ],
  ],
  [
    'the inner colour ends first',
    '<color=#00ff00><color=#ff0000>a</c>b</c>',
    [
      ['a', red],
      ['b', { color: 0xff00 }],
    ],
  ],
  [
    'a tag that is never closed',
    'a<color=#ff0000>b',
    [
      ['a', {}],
      ['b', red],
    ],
  ],
  [
    'a tag that was never opened',
    'a</c></size>b',
    [
      ['a', {}],
      ['b', {}],
    ],
  ],
  [
    'an invalid colour also needs a closing tag',
    '<color=#ff0000>a<color=12,3>b</c>c</c>',
    [
      ['a', red],
      ['b', red],
      ['c', red],
    ],
  ],
  [
    'invalid sizes',
    '<size=-3>a</size><size=big>b</size>',
    [
      ['a', {}],
      ['b', {}],
    ],
  ],
  [
    'unknown tags are removed',
    'a<div fontcolor=1>b</div>',
    [
      ['a', {}],
      ['b', {}],
    ],
  ],
  ['text that only looks like a tag is kept', '1 < 2 <3 > <color=#ff0000', [['1 < 2 <3 > <color=#ff0000', {}]]],
  [
    'bold, italic and underlined letters',
    '<b>a</b><i>b</i><u>c</u>',
    [
      ['a', { bold: true }],
      ['b', { italic: true }],
      ['c', { underline: true }],
    ],
  ],
  [
    'a line break',
    'a<br/>b',
    [
      ['a', {}],
      ['\n', {}],
      ['b', {}],
    ],
  ],
  ['entities are only decoded once', '&lt;b&gt; &amp;lt; &quot;&copy;', [['<b> &lt; "&copy;', {}]]],
])('parses %s', (_, text, expected) => {
  expect(runs(text)).toEqual(expected);
});

// With no size in the tag, the height is the 24 from `parse` and the width twice that. The slash
// at the end of `src=res/coin/` belongs to the tag, not to the name.
test.each([
  ["<img src='res/coin' />", { width: 48, height: 24 }],
  ['<img src=res/coin/>', { width: 48, height: 24 }],
  ['<img src="res/coin" height=10>', { width: 20, height: 10 }],
  ['<img width=30 src="res/coin">', { width: 30, height: 15 }],
])('the picture of %s has the right size', (text, expected) => {
  expect(parse(text).map((run) => run.picture)).toEqual([{ frame: coin, ...expected }]);
});

test('an unknown picture is left out', () => {
  expect(runs("a<img src='nothing' />b")).toEqual([
    ['a', {}],
    ['b', {}],
  ]);
});

test('an escaped text is shown exactly as it was written', () => {
  // The name holds a tag, a picture and an entity. A single run at size 27 shows that none of them
  // took effect.
  const name = `<color=#ff0000>"&lt;'&</c><img src='res/coin'/>`;
  expect(runs(`<size=27>${escapeRichText(name)}</size>`)).toEqual([[name, { size: 27 }]]);
});

test('a malicious text doesn’t take long to parse', () => {
  const start = performance.now();
  // Long texts in which a tag has no end or an attribute no equals sign. Patterns that tried each
  // shorter name or each later start again would need time that grows with the square of the
  // length.
  for (const text of ['<'.repeat(1e5), `<${'a'.repeat(1e5)}`, `<img ${'a'.repeat(1e5)}>`, `<img ${'/ '.repeat(5e4)}x>`]) parse(text);
  expect(performance.now() - start).toBeLessThan(1000);
});
