import { expect, test } from 'vitest';
import { estimate } from './estimate';
import { layoutText, type TextAlign, type TextLayout, type TextRun } from './layoutText';
import type { TextStyle } from './TextStyle';

const plain: TextStyle = {
  size: 10,
  bold: false,
  italic: false,
  underline: false,
  spacing: 0,
  color: null,
  outline: 0,
  outlineColor: 0,
  shadow: 0,
};

const lay = (runs: string | TextRun[], maxWidth = Number.POSITIVE_INFINITY, align: TextAlign = 'left', style = plain) =>
  layoutText(typeof runs === 'string' ? [{ text: runs, style }] : runs, { maxWidth, lineHeight: 1.2, align }, estimate);

/** The text on each line, without empty lines. A picture is shown as a star. */
function lines(layout: TextLayout): string[] {
  const found: string[] = [];
  for (const { x, text, run } of layout.pieces) {
    const shown = run.picture ? '*' : text;
    if (x === 0) found.push(shown);
    else found.push(`${found.pop()}${shown}`);
  }
  return found;
}

test.each([
  ['spaces end a line and take no room there', 'one two three', 43, ['one two', 'three']],
  ['Chinese breaks after any letter', '恭喜发财大吉', 40, ['恭喜发财', '大吉']],
  ['no line begins with closing punctuation', '恭喜发财，大吉', 40, ['恭喜发', '财，大吉']],
  ['nor with several', '恭喜发财）！大吉', 50, ['恭喜发', '财）！大吉']],
  ['no line ends with an opening bracket', '恭喜发「大吉」', 40, ['恭喜发', '「大吉」']],
  ['straight quotes stay with what they enclose', '恭喜说"大吉"', 40, ['恭喜', '说"大', '吉"']],
  ['numbers and words stay whole among Chinese', '获得1000金币OK啦', 40, ['获得', '1000金', '币OK啦']],
  ['doubled words break at their hyphen', 'hadiah-hadiah', 40, ['hadiah-', 'hadiah']],
  ['a minus stays with its number', 'a -500', 25, ['a', '-500']],
  ['a long word starts a line and is cut', 'a bbbbbbbbb', 27, ['a', 'bbbb', 'bbbb', 'b']],
  ['the space after a cut word begins no line', 'bbbb cc', 26.5, ['bbbb', 'cc']],
  ['line breaks of all kinds', 'a\r\nb\nc', 100, ['a', 'b', 'c']],
  ['a tab is four spaces', 'a\tb', 100, ['a    b']],
  ['a width smaller than a letter', '大吉', 5, ['大', '吉']],
  ['emoji stay whole', '好👍🏽👍🏽', 31, ['好👍🏽', '👍🏽']],
])('wrapping: %s', (_, text, width, expected) => {
  expect(lines(lay(text, width))).toEqual(expected);
});

test('a text has the same lines in the width that it takes unwrapped', () => {
  for (const spacing of [0, 3]) {
    const style = { ...plain, spacing };
    const free = lay('Selamat datang, 恭喜', undefined, 'left', style);
    expect(lines(lay('Selamat datang, 恭喜', free.width, 'left', style))).toHaveLength(1);
  }
});

test('empty lines count', () => {
  for (const width of [Number.POSITIVE_INFINITY, 50]) expect(lay('a\n\n\nb', width).height).toBe(48);
  expect(lay('').height).toBe(12);
  expect(lay([])).toEqual({ pieces: [], width: 0, height: 0, broken: false });
});

test('lines are aligned among each other', () => {
  const x = (align: TextAlign) => lay('大吉大利\n好', undefined, align).pieces.map((piece) => piece.x);
  expect([x('left'), x('center'), x('right')]).toEqual([
    [0, 0],
    [0, 15],
    [0, 30],
  ]);
});

test.each<[string, number, TextAlign, string[]]>([
  ['大吉大利好运来', 60, 'center', ['大吉大利', '好运来']],
  ['大吉大利好运来', 60, 'left', ['大吉大利好运', '来']],
  ['aaa aaa aaa b', 60, 'center', ['aaa aaa', 'aaa b']],
  ['大吉大利，好运自然来', 80, 'center', ['大吉大利，', '好运自然来']],
  ['好运，自然常常来到', 80, 'center', ['好运，自然', '常常来到']],
  ['大吉大利好运自然来到', 40, 'center', ['大吉大利', '好运自然', '来到']],
  ['a aaaaaaaa a', 50, 'center', ['a', 'aaaaaaaa', 'a']],
])('centred lines are about as long as each other: %s in %i, %s', (text, width, align, expected) => {
  expect(lay(text, width, align).pieces.map((piece) => piece.text)).toEqual(expected);
});

test('a word through several runs stays whole, and sizes share a base line', () => {
  const big = { ...plain, size: 20 };
  const layout = lay(
    [
      { text: 'aa b', style: plain },
      { text: 'b', style: big },
      { text: 'b cc', style: plain },
    ],
    35,
  );
  expect(lines(layout)).toEqual(['aa', 'bbb', 'cc']);
  const word = layout.pieces.filter((piece) => piece.text.startsWith('b'));
  expect(new Set(word.map((piece) => piece.y)).size).toBe(1);
  expect(layout.height).toBe(12 + 24 + 12);
});

test('a picture stands in the line like a letter and raises it', () => {
  const picture = { text: '', style: plain, picture: { width: 20, height: 30 } };
  const layout = lay([{ text: '大吉', style: plain }, picture, { text: '，好', style: plain }], 45);
  expect(lines(layout)).toEqual(['大吉', '*，好']);
  expect(layout.height).toBe(12 + 30);
  expect(layout.pieces[1]).toMatchObject({ x: 0, y: 42, width: 20 });
});
