/** A bitmap font as it is written by hand. `styledFont` in art/text.ts makes one from a list of characters and a style. */
export interface FontSource {
  /** The font size at which the pictures are shown in their own size. */
  size: number;
  /** The distance between two lines, in design units at `size`. */
  lineHeight: number;
  /** Is added to a picture's width to get the distance to the next character. If it is negative, characters overlap. */
  spacing?: number;
  /** The picture of each character, as SVG text. It is centred in the line's height, and its left edge is where the character begins. */
  glyphs: Record<string, string>;
}
