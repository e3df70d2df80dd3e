/** How letters look. Lengths are in design units, colours 0xRRGGBB. */
export interface TextStyle {
  size: number;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  /** Room after each letter. */
  spacing: number;
  /** Null: the node's colour. */
  color: number | null;
  /** Width of the line around the letters; 0 is none. */
  outline: number;
  outlineColor: number;
  /** How far a shadow falls below the letters; 0 is none. */
  shadow: number;
}

/** Tells how much room letters take on a line. */
export interface TextMeasurer {
  /** With the spacing after each letter. */
  width(text: string, style: TextStyle): number;
}
