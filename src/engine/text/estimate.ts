import type { TextMeasurer } from './TextStyle';

/** The widths of the letters in the game's font, as percentages of the font size. */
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

/** Measures letters without a canvas. The result is the same on every machine. */
export const estimate: TextMeasurer = {
  width(text, style) {
    let width = 0;
    // Chinese letters and punctuation are as wide as they are high.
    for (const letter of text) width += (widths.get(letter) ?? (letter < '\u2000' ? 0.6 : 1)) * style.size + style.spacing;
    return width;
  },
};
