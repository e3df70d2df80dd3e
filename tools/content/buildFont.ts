/*
 * Draws the glyphs of one source as an atlas and embeds it in the font's JSON file, with an
 * advance for each character taken from its frame.
 */
import { join } from 'node:path';
import type { FontFile } from '#engine/assets/Content';
import { picturesOf } from './buildAtlas';
import { drawAtlas } from './drawAtlas';
import type { FontSource } from './FontSource';
import type { Builder } from './Unit';

/** Builds a bitmap font. The frame of a character's picture is named after the character. */
export const buildFont: Builder = async ({ path, files, first }, tools) => {
  const [source = ''] = files;
  const { size, lineHeight, spacing = 0, glyphs } = (await tools.pool.load(join(tools.root, source))) as FontSource;
  // The negated test also rejects a missing size, because `undefined > 0` is false.
  if (!(size > 0 && lineHeight > 0)) throw new Error('size and lineHeight must be above 0');
  const pictures = new Map(Object.entries(picturesOf(glyphs)).map(([name, svg]) => [name, { svg, source }]));
  const { atlas } = await drawAtlas({ path, first }, pictures, tools);
  const font: FontFile = { size, lineHeight, atlas, glyphs: {} };
  for (const [character, frame] of Object.entries(atlas.frames)) {
    // Spreading counts code points: "😀" has a length of 2 but passes as one character.
    if ([...character].length !== 1) throw new Error(`"${character}" is not one character`);
    // Index 7 is the full width in design units, not the packed width in pixels: 20 with a spacing
    // of 2 advances by 22.
    font.glyphs[character] = { frame: character, advance: frame[7] + spacing };
  }
  return { [path]: tools.write(`${path}.json`, JSON.stringify(font)) };
};
