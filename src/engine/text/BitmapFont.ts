import type { FontFile } from '../assets/Content';
import { type Corners, shade } from '../draw/corners';
import type { Mesh } from '../draw/Pen';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Texture } from '../draw/Texture';
import type { TextView } from './canvas';
import { middleToBase, type TextLayout } from './layoutText';
import type { TextMeasurer, TextStyle } from './TextStyle';

/** A font whose letters are pictures. Letters that the font doesn't have are left out. */
export class BitmapFont implements TextMeasurer {
  /** The font size at which the letters' pictures are shown in their original size. */
  readonly size: number;
  /** The height of a line, as a multiple of the font size. */
  readonly lineHeight: number;
  private readonly letters = new Map<string, { frame: SpriteFrame | null; advance: number }>();

  constructor(file: FontFile, frame: (name: string) => SpriteFrame | null) {
    this.size = file.size;
    this.lineHeight = file.lineHeight / file.size;
    for (const [letter, glyph] of Object.entries(file.glyphs))
      this.letters.set(letter, { frame: frame(glyph.frame), advance: glyph.advance });
  }

  width(text: string, style: TextStyle): number {
    let width = 0;
    for (const letter of text) width += this.advance(letter, style);
    return width;
  }

  /**
   * Returns one mesh for each of the font's pages, with all letters inside the view. `left` and `top` tell where the layout begins in the
   * node's space. The previous meshes are reused: a counting number would otherwise leave many unused ones in memory.
   */
  meshes(layout: TextLayout, view: TextView, left: number, top: number, corners: Corners | null, before: readonly Mesh[] = []): Mesh[] {
    const room = layout.pieces.reduce((letters, { text }) => letters + text.length, 0);
    const meshes = before.filter(({ positions }) => positions.length >= room * 8);
    for (const mesh of meshes) {
      mesh.cornerCount = 0;
      mesh.colors = undefined;
    }
    for (const { run, text, x, y } of layout.pieces) {
      const scale = run.style.size / this.size;
      const middle = y - run.style.size * middleToBase;
      let at = x;
      for (const letter of text) {
        const frame = this.letters.get(letter)?.frame;
        // The pictures are centred vertically on their line.
        if (frame) {
          const mesh = meshOn(frame.texture, meshes, room);
          addLetter(mesh, frame, at + frame.left * scale, middle + (frame.top - frame.fullHeight / 2) * scale, scale, view, left, top);
        }
        at += this.advance(letter, run.style);
      }
    }
    const { width, height } = layout;
    return corners ? meshes.map((mesh) => shade(mesh, { left, bottom: top - height, width, height }, corners)) : meshes;
  }

  private advance(letter: string, style: TextStyle): number {
    const known = this.letters.get(letter);
    return known ? (known.advance * style.size) / this.size + style.spacing : 0;
  }
}

function meshOn(texture: Texture, meshes: Mesh[], room: number): Mesh {
  for (const mesh of meshes) if (mesh.texture === texture) return mesh;
  const made = { texture, positions: new Float32Array(room * 8), uvs: new Float32Array(room * 8), indices: null, cornerCount: 0 };
  meshes.push(made);
  return made;
}

/** Adds the visible part of a letter to a mesh. (x, y) is the upper left of the letter in the layout. */
function addLetter(mesh: Mesh, frame: SpriteFrame, x: number, y: number, scale: number, view: TextView, left: number, top: number): void {
  const width = frame.width * scale;
  const height = frame.height * scale;
  const x0 = Math.max(x, view.left);
  const y0 = Math.max(y, view.top);
  const x1 = Math.min(x + width, view.left + view.width);
  const y1 = Math.min(y + height, view.top + view.height);
  if (x1 <= x0 || y1 <= y0) return;
  const { u0, v0, u1, v1 } = frame;
  const across = (u1 - u0) / width;
  const down = (v1 - v0) / height;
  const at = (mesh.cornerCount as number) * 2;
  mesh.cornerCount = at / 2 + 4;
  writeRectangle(mesh.positions, at, left + x0, top - y1, left + x1, top - y0);
  writeRectangle(mesh.uvs, at, u0 + (x0 - x) * across, v0 + (y1 - y) * down, u0 + (x1 - x) * across, v0 + (y0 - y) * down);
}

/** Writes the four corners of a rectangle, in order around its edge. */
function writeRectangle(into: Float32Array, at: number, x0: number, y0: number, x1: number, y1: number): void {
  into[at] = into[at + 6] = x0;
  into[at + 1] = into[at + 3] = y0;
  into[at + 2] = into[at + 4] = x1;
  into[at + 5] = into[at + 7] = y1;
}
