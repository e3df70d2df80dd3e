/**
 * A bitmap font as it is written by hand. `styledFont` in art/text.ts makes one
 * from a list of characters and a style.
 */
export interface FontSource {
  /** The font size at which the pictures are shown in their own size. */
  size: number;
  /** From line to line, in design units at `size`. */
  lineHeight: number;
  /** Added to a picture's width to get the step to the next character; below 0 they overlap. */
  spacing?: number;
  /** Character to its picture, SVG text. It stands in the middle of the line, its left edge where the character begins. */
  glyphs: Record<string, string>;
}
