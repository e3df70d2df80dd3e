import { readFileSync } from 'node:fs';
import { create, type Font } from 'fontkitten';
import type { FontSource } from '../tools/content/FontSource';
import { fontFiles } from '../tools/content/typefaces';
import { pair, picture, short } from './draw';

/** The look of letters. */
export interface Lettering {
  /** A colour, or a paint such as `down(...palette.gold)`, which runs over the height of the capital letters. */
  fill: string;
  /** The colour of the outline. */
  ink: string;
  /** The thickness of the outline compared with the font size. The default is 0.11. */
  outline?: number;
}

export interface TextPlace {
  size: number;
  x?: number;
  /** The height of the middle of the capital letters. */
  y?: number;
  align?: 'left' | 'middle' | 'right';
  /** The width, including the outline, into which the text must fit. A longer text is drawn smaller. */
  room?: number;
}

/** Draws a line of text. Its letters are outlines, so it needs no font and looks the same everywhere. */
export function text(words: string, place: TextPlace, { fill, ink, outline = 0.11 }: Lettering): string {
  const { x = 0, y = 0, align = 'middle', room = Number.POSITIVE_INFINITY } = place;
  const size = place.size * Math.min(1, room / textWidth(words, place.size, outline));
  const left = x - textWidth(words, size, 0) * { left: 0, middle: 0.5, right: 1 }[align];
  const base = y + (size * capitals) / 2;
  const d = outlineOf(words, size, left, base);
  const edge = `stroke="${ink}" stroke-width="${short(size * outline * 2, 2)}" stroke-linejoin="round" stroke-linecap="butt"`;
  return `<path d="${d}" fill="${ink}" ${edge}/><path d="${d}" fill="${fill}"/>`;
}

/** The width of a line with its outline. */
export function textWidth(words: string, size: number, outline = 0.11): number {
  const advances = Array.from(words, (letter) => glyphOf(letter).advance);
  return advances.reduce((sum, advance) => sum + advance, 2 * outline) * size;
}

/** A picture of a line of text, as large as it needs to be. */
export function textPicture(words: string, size: number, lettering: Lettering): string {
  const { outline = 0.11 } = lettering;
  const width = 2 * Math.ceil(textWidth(words, size, outline) / 2);
  return picture(width, lineHeightOf(size, outline), text(words, { size }, lettering));
}

/** Makes a bitmap font: `export default styledFont('0123456789,+-', 40, { fill: down('#fff', '#ffd85e'), ink: '#6b3208' })`. */
export function styledFont(characters: string, size: number, lettering: Lettering): FontSource {
  const { outline = 0.11 } = lettering;
  return {
    size,
    lineHeight: lineHeightOf(size, outline),
    // The outlines of neighbouring letters overlap.
    spacing: -1.4 * size * outline,
    glyphs: Object.fromEntries(Array.from(characters, (letter) => [letter, textPicture(letter, size, lettering)])),
  };
}

const lineHeightOf = (size: number, outline: number) => 2 * Math.ceil((size * (1.2 + 2 * outline)) / 2);

/** The height of capital letters compared with the font size. */
const capitals = 0.7;

let fonts: Font[] | undefined;

/** Finds a letter in the first font that has it. */
function glyphOf(letter: string) {
  fonts ??= fontFiles().map((file) => create(readFileSync(file)) as Font);
  const code = letter.codePointAt(0) as number;
  const font = fonts.find((font) => font.hasGlyphForCodePoint(code));
  if (!font) throw new Error(`no font has the letter "${letter}"`);
  const glyph = font.glyphForCodePoint(code);
  return { path: glyph.path, unit: 1 / font.unitsPerEm, advance: glyph.advanceWidth / font.unitsPerEm };
}

function outlineOf(words: string, size: number, left: number, base: number): string {
  // Two invisible points make a paint always run over the height of the capital letters, even if the text is only a comma.
  const middle = left + textWidth(words, size, 0) / 2;
  let d = [base, base - size * capitals].map((y) => `M${pair([middle, y])}L${pair([middle, y])}`).join('');
  let x = left;
  for (const letter of words) {
    const { path, unit, advance } = glyphOf(letter);
    const scale = size * unit;
    d += path.transform(scale, 0, 0, -scale, x, base).toSVG();
    x += advance * size;
  }
  return d;
}
