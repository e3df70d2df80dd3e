import type { TextMeasurer } from './TextStyle';

/** Widths of the house font's letters, in hundredths of its size. */
const letters: Record<number, string> = {
  23: ' ',
  31: "'|,.:;ijl",
  37: '!-()[]{}/\\If',
  43: 'rt',
  50: '*?csz',
  57: '"FJLY_evxy',
  59: '0123456789#$+<=>^a~',
  63: '`ESTVXZgko',
  66: 'ABCPbdhnpqu',
  72: '&DGKNRU',
  77: 'HOQ',
  88: '%MWmw',
};

const widths = new Map<string, number>();
for (const [width, group] of Object.entries(letters)) for (const letter of group) widths.set(letter, Number(width) / 100);

/** Measures without a screen: the same result on every machine. */
export const estimate: TextMeasurer = {
  width(text, style) {
    let width = 0;
    // Chinese letters, and the punctuation of Chinese texts, fill a square.
    for (const letter of text) width += (widths.get(letter) ?? (letter < '\u2000' ? 0.6 : 1)) * style.size + style.spacing;
    return width;
  },
};
