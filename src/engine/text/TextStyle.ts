/** How letters look. Lengths are in design units, colours 0xRRGGBB. */
export interface TextStyle {
  size: number;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  /** Additional space after each letter. */
  spacing: number;
  /** If null, the node's colour is used. */
  color: number | null;
  /** The width of the outline around the letters; 0 means none. */
  outline: number;
  outlineColor: number;
  /** How far the shadow lies below the letters; 0 means none. */
  shadow: number;
}

/** Measures how wide letters are. */
export interface TextMeasurer {
  /** The width of the text, with the spacing after each letter. */
  width(text: string, style: TextStyle): number;
}
