const space = /[ \t\u3000]/u;
/** Letters of scripts whose lines may break anywhere, and emoji. Pictures in a text count as U+FFFC. */
const wide = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\u2600-\u27bf\u3000-\u303f\uff00-\uffef\ufffc\u{1f000}-\u{1faff}]/u;
/** Characters that never begin a line. Straight quotes both open and close, so they stay with both neighbours. */
const closing = /[。，、！？；：）」』》】〉〕”’…—·～％℃,.!?;:)\]}%'"]/u;
/** Characters that never end a line. */
const opening = /[（「『《【〈〔“‘￥¥$([{'"]/u;
/** Accents, and the characters that join emoji or change their skin colour. */
const joining = /\p{M}|\u200d|[\u{1f3fb}-\u{1f3ff}]/u;
const hyphenated = /\p{L}-$/u;
const letter = /\p{L}/u;

/** Splits a text at every place where a line may end. Spaces stay with the word before them. */
export function splitAtBreaks(text: string): string[] {
  const words: string[] = [];
  let word = '';
  let before = '';
  for (const after of text) {
    if (word && mayBreak(word, before, after)) {
      words.push(word);
      word = '';
    }
    word += after;
    before = after;
  }
  if (word) words.push(word);
  return words;
}

function mayBreak(word: string, before: string, after: string): boolean {
  if (space.test(after)) return false;
  if (space.test(before)) return true;
  if (closing.test(after) || opening.test(before) || joining.test(after) || before === '\u200d') return false;
  if (wide.test(before) || wide.test(after)) return true;
  return before === '-' && hyphenated.test(word) && letter.test(after);
}
