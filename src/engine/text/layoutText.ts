import type { TextMeasurer, TextStyle } from './TextStyle';
import { type Part, wrap } from './wrap';

export type TextAlign = 'left' | 'center' | 'right';

/** A piece of text in one style, or a picture within the text. */
export interface TextRun {
  text: string;
  style: TextStyle;
  picture?: { width: number; height: number } | undefined;
}

export interface LayoutRules {
  /** Longer lines are wrapped. */
  maxWidth: number;
  /** The height of a line, as a multiple of its font size. */
  lineHeight: number;
  align: TextAlign;
  /** Whether wrapped lines have about the same length. Centred lines always do. */
  even?: boolean;
}

/**
 * The part of a run that stands on one line. `x` is measured from the left of the text, `y` from its top down to the letters' base line, or
 * to the picture's lower edge.
 */
export interface TextPiece<R extends TextRun = TextRun> extends Part<R> {
  x: number;
  y: number;
  width: number;
}

export interface TextLayout<R extends TextRun = TextRun> {
  pieces: TextPiece<R>[];
  width: number;
  height: number;
  /** Whether a word was longer than a line and had to be cut. */
  broken: boolean;
}

/** The part of the free space that lies before the text. */
export const alignment = { left: 0, center: 0.5, right: 1, top: 0, bottom: 1 };

/** The distance from the middle of capital and Chinese letters down to their base line, as a part of the font size. */
export const middleToBase = 0.37;

/** Arranges pieces of text on lines. */
export function layoutText<R extends TextRun>(runs: readonly R[], rules: LayoutRules, measurer: TextMeasurer): TextLayout<R> {
  const [first] = runs;
  if (first && runs.length === 1 && isPlainLine(first, rules)) return layoutLine(first, rules, measurer);
  const widthOf = ({ run, text }: Part<R>) => run.picture?.width ?? ((text && measurer.width(text, run.style)) || 0);
  const sum = (parts: Part<R>[]) => parts.reduce((width, part) => width + widthOf(part), 0);
  const layout: TextLayout<R> = { pieces: [], width: 0, height: 0, broken: false };
  const lines: { pieces: TextPiece<R>[]; width: number }[] = [];
  const addLine = (parts: Part<R>[]) => {
    const { height, base } = rise(parts, rules.lineHeight);
    const pieces: TextPiece<R>[] = [];
    let x = 0;
    for (const part of parts) {
      const width = widthOf(part);
      const y = layout.height + (part.run.picture ? (height + part.run.picture.height) / 2 : base);
      if (part.text) pieces.push({ ...part, x, y, width });
      x += width;
    }
    const last = parts.at(-1);
    const width = last?.text && !last.run.picture ? x - last.run.style.spacing : x;
    lines.push({ pieces, width });
    layout.width = Math.max(layout.width, width);
    layout.height += height;
  };
  for (const paragraph of paragraphs(runs)) {
    if (rules.maxWidth === Number.POSITIVE_INFINITY) addLine(paragraph);
    else {
      const wrapped = wrap(paragraph, rules.maxWidth, sum, rules.even || rules.align === 'center');
      wrapped.lines.forEach(addLine);
      layout.broken ||= wrapped.broken;
    }
  }
  for (const { pieces, width } of lines) {
    for (const piece of pieces) piece.x += (layout.width - width) * alignment[rules.align];
    layout.pieces.push(...pieces);
  }
  return layout;
}

/** Whether the text is a single line without pictures. A faster way exists for these, because numbers may change in every frame. */
function isPlainLine({ text, picture }: TextRun, { maxWidth }: LayoutRules): boolean {
  return text !== '' && !picture && maxWidth === Number.POSITIVE_INFINITY && !/[\n\r\t]/.test(text);
}

function layoutLine<R extends TextRun>(run: R, { lineHeight }: LayoutRules, measurer: TextMeasurer): TextLayout<R> {
  const { text, style } = run;
  const width = measurer.width(text, style) || 0;
  const height = style.size * lineHeight;
  const pieces = [{ run, text, x: 0, y: height / 2 + style.size * middleToBase, width }];
  return { pieces, width: Math.max(0, width - style.spacing), height, broken: false };
}

/** Cuts the runs at line breaks. An empty line keeps one empty part, which gives it its height. */
function paragraphs<R extends TextRun>(runs: readonly R[]): Part<R>[][] {
  const found: Part<R>[][] = [[]];
  for (const run of runs) {
    // For wrapping, a picture counts as one letter.
    const texts = run.picture ? ['\ufffc'] : run.text.replace(/\r/g, '').replace(/\t/g, '    ').split('\n');
    texts.forEach((text, i) => {
      if (i > 0) found.push([]);
      found.at(-1)?.push({ run, text });
    });
  }
  return found.map((parts) => {
    const filled = parts.filter((part) => part.text);
    return filled.length > 0 ? filled : parts.slice(0, 1);
  });
}

/** The height of a line, and the distance from its top to the base line of its letters. */
function rise(parts: Part[], lineHeight: number): { height: number; base: number } {
  let size = 0;
  let picture = 0;
  for (const { run } of parts) {
    if (run.picture) picture = Math.max(picture, run.picture.height);
    else size = Math.max(size, run.style.size);
  }
  const height = Math.max(size * lineHeight, picture);
  return { height, base: height / 2 + size * middleToBase };
}
