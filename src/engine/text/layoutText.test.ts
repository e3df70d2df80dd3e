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
    // A piece at x 0 starts a new line. This suits layouts aligned left; in a centred one, a
    // shorter line would be joined to the line before it.
    if (x === 0) found.push(shown);
    else found.push(`${found.pop()}${shown}`);
  }
  return found;
}

// A b is 6.6 wide, so four take 26.4 and fit into 27, and nine are cut into 4, 4 and 1. An emoji
// with a skin colour counts as two letters of 10, so 好 and one emoji fill 30 of 31.
test.each([
  ['spaces at the end of a line take no room', 'one two three', 43, ['one two', 'three']],
  ['Chinese texts may break after any letter', '恭喜发财大吉', 40, ['恭喜发财', '大吉']],
  ['no line begins with closing punctuation', '恭喜发财，大吉', 40, ['恭喜发', '财，大吉']],
  ['no line begins with several closing marks', '恭喜发财）！大吉', 50, ['恭喜发', '财）！大吉']],
  ['no line ends with an opening bracket', '恭喜发「大吉」', 40, ['恭喜发', '「大吉」']],
  ['straight quotes stay with the text that they enclose', '恭喜说"大吉"', 40, ['恭喜', '说"大', '吉"']],
  ['numbers and words aren’t cut in Chinese texts', '获得1000金币OK啦', 40, ['获得', '1000金', '币OK啦']],
  ['doubled words may break at their hyphen', 'hadiah-hadiah', 40, ['hadiah-', 'hadiah']],
  ['a minus stays with its number', 'a -500', 25, ['a', '-500']],
  ['a word that is too long begins a new line and is cut', 'a bbbbbbbbb', 27, ['a', 'bbbb', 'bbbb', 'b']],
  ['the space after a cut word doesn’t begin a line', 'bbbb cc', 26.5, ['bbbb', 'cc']],
  ['all kinds of line breaks work', 'a\r\nb\nc', 100, ['a', 'b', 'c']],
  ['a tab counts as four spaces', 'a\tb', 100, ['a    b']],
  ['a width smaller than a letter gives one letter per line', '大吉', 5, ['大', '吉']],
  ['emoji aren’t cut', '好👍🏽👍🏽', 31, ['好👍🏽', '👍🏽']],
])('wrapping: %s', (_, text, width, expected) => {
  expect(lines(lay(text, width))).toEqual(expected);
});

test('a text isn’t wrapped if its width is exactly enough', () => {
  for (const spacing of [0, 3]) {
    const style = { ...plain, spacing };
    // Without a greatest width this takes the fast way for plain lines, which leaves out the
    // spacing after the last letter. The next call wraps at exactly that width, so the text would
    // break if wrapping counted the last 3.
    const free = lay('Selamat datang, 恭喜', undefined, 'left', style);
    expect(lines(lay('Selamat datang, 恭喜', free.width, 'left', style))).toHaveLength(1);
  }
});

test('empty lines count for the height', () => {
  for (const width of [Number.POSITIVE_INFINITY, 50]) expect(lay('a\n\n\nb', width).height).toBe(48);
  expect(lay('').height).toBe(12);
  // Without runs no part can give the line a size, so the height is 0 and not 12.
  expect(lay([])).toEqual({ pieces: [], width: 0, height: 0, broken: false });
});

test('shorter lines are aligned with the longest one', () => {
  // The lines are 40 and 10 wide. The free 30 is measured from the longest line, and centring puts
  // half of it in front.
  const x = (align: TextAlign) => lay('大吉大利\n好', undefined, align).pieces.map((piece) => piece.x);
  expect([x('left'), x('center'), x('right')]).toEqual([
    [0, 0],
    [0, 15],
    [0, 30],
  ]);
});

// Six letters fit into 60, so seven aligned left become 6 and 1, while centred ones become 4 and
// 3.
test.each<[string, number, TextAlign, string[]]>([
  ['大吉大利好运来', 60, 'center', ['大吉大利', '好运来']],
  ['大吉大利好运来', 60, 'left', ['大吉大利好运', '来']],
  ['aaa aaa aaa b', 60, 'center', ['aaa aaa', 'aaa b']],
  ['大吉大利，好运自然来', 80, 'center', ['大吉大利，', '好运自然来']],
  ['好运，自然常常来到', 80, 'center', ['好运，自然', '常常来到']],
  ['大吉大利好运自然来到', 40, 'center', ['大吉大利', '好运自然', '来到']],
  ['a aaaaaaaa a', 50, 'center', ['a', 'aaaaaaaa', 'a']],
])('centred lines have about the same length: %s in %i, %s', (text, width, align, expected) => {
  expect(lay(text, width, align).pieces.map((piece) => piece.text)).toEqual(expected);
});

test('a text breaks at the same place in browsers that measure its letters slightly differently', () => {
  const breaks = [0.999, 1, 1.001].map((factor) => {
    // Lines of 4 and 3 letters are as good as 3 and 4, since the longer is 40 either way. With 大
    // at 10.01 the first way gives 40.02, so an exact comparison would choose differently from
    // browser to browser.
    const measurer = { width: (text: string) => [...text].reduce((sum, letter) => sum + (letter === '大' ? factor : 1) * plain.size, 0) };
    const { pieces } = layoutText([{ text: '大吉大利好运来', style: plain }], { maxWidth: 60, lineHeight: 1.2, align: 'center' }, measurer);
    return pieces.map((piece) => piece.text);
  });
  expect(breaks).toEqual(breaks.map(() => ['大吉大利', '好运来']));
});

test('a word with several styles isn’t broken, and letters of different sizes stand on the same base line', () => {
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

test('a picture in a text is placed like a letter, and makes its line higher', () => {
  const picture = { text: '', style: plain, picture: { width: 20, height: 30 } };
  const layout = lay([{ text: '大吉', style: plain }, picture, { text: '，好', style: plain }], 45);
  // The picture would still fit after 大吉, with 40 of 45, but the comma must not begin a line and
  // takes the picture along.
  expect(lines(layout)).toEqual(['大吉', '*，好']);
  expect(layout.height).toBe(12 + 30);
  expect(layout.pieces[1]).toMatchObject({ x: 0, y: 42, width: 20 });
});
