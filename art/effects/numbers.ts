import type { FontSource } from '../../tools/content/FontSource';
import { picture } from '../draw';
import { text, textWidth } from '../text';

export interface Metal {
  /** The paint of the letters' face, from top to bottom. `shiny` makes one from three colours. */
  fill: string;
  /** The bright edge around the face. */
  rim: string;
  /** The colour of the letters' side, which is visible below the face. */
  side: string;
  ink: string;
}

/** A bitmap font of thick shiny letters, for numbers that celebrate. */
export function metalFont(characters: string, size: number, { fill, rim, side, ink }: Metal): FontSource {
  const thick = size * 0.08;
  const outline = 0.15;
  const lineHeight = 2 * Math.ceil((size * (1.2 + 2 * outline)) / 2);
  const letter = (character: string) => {
    const layer = (y: number, paint: string, edge: string, width: number) =>
      text(character, { size, y }, { fill: paint, ink: edge, outline: width });
    return picture(
      2 * Math.ceil(textWidth(character, size, outline) / 2),
      lineHeight,
      layer(thick * 0.7, ink, ink, outline) +
        layer(-thick * 0.5, ink, ink, outline * 0.9) +
        layer(thick * 0.9, side, side, 0.012) +
        layer(-thick * 0.5, fill, rim, 0.014),
    );
  };
  return {
    size,
    lineHeight,
    spacing: -1.5 * size * outline,
    glyphs: Object.fromEntries(Array.from(characters, (character) => [character, letter(character)])),
  };
}
