import type { FontFile } from '../assets/Content';
import { type Corners, shade } from '../draw/corners';
import { MeshBuilder } from '../draw/MeshBuilder';
import type { Mesh } from '../draw/Pen';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Texture } from '../draw/Texture';
import type { TextView } from './canvas';
import { middleToBase, type TextLayout } from './layoutText';
import type { TextMeasurer, TextStyle } from './TextStyle';

/** Letters that are pictures. A letter that the font lacks is left out. */
export class BitmapFont implements TextMeasurer {
  /** The font size at which its pictures have their own size. */
  readonly size: number;
  /** Height of a line as a multiple of the font size. */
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

  /** The letters inside the view, as one mesh for each of the font's pages. `left` and `top`: where the layout begins in the node's space. */
  meshes(layout: TextLayout, view: TextView, left: number, top: number, corners: Corners | null): Mesh[] {
    const builders = new Map<Texture, MeshBuilder>();
    for (const { frame, box } of this.place(layout)) {
      const x0 = Math.max(box.left, view.left);
      const y0 = Math.max(box.top, view.top);
      const x1 = Math.min(box.left + box.width, view.left + view.width);
      const y1 = Math.min(box.top + box.height, view.top + view.height);
      if (x1 <= x0 || y1 <= y0) continue;
      const builder = builders.get(frame.texture) ?? new MeshBuilder();
      builders.set(frame.texture, builder);
      const corner = (x: number, y: number) => {
        const u = frame.u0 + ((frame.u1 - frame.u0) * (x - box.left)) / box.width;
        const v = frame.v0 + ((frame.v1 - frame.v0) * (y - box.top)) / box.height;
        return builder.corner(left + x, top - y, u, v);
      };
      builder.polygon([corner(x0, y1), corner(x1, y1), corner(x1, y0), corner(x0, y0)]);
    }
    const meshes = [...builders].map(([texture, builder]) => builder.build(texture));
    const { width, height } = layout;
    return corners ? meshes.map((mesh) => shade(mesh, { left, bottom: top - height, width, height }, corners)) : meshes;
  }

  /** Where the visible part of each letter's picture lies. The whole pictures stand in the middle of their line. */
  private *place(layout: TextLayout): Iterable<{ frame: SpriteFrame; box: TextView }> {
    for (const { run, text, x, y } of layout.pieces) {
      const scale = run.style.size / this.size;
      const middle = y - run.style.size * middleToBase;
      let at = x;
      for (const letter of text) {
        const frame = this.letters.get(letter)?.frame;
        if (frame) {
          const left = at + frame.left * scale;
          const top = middle + (frame.top - frame.fullHeight / 2) * scale;
          yield { frame, box: { left, top, width: frame.width * scale, height: frame.height * scale } };
        }
        at += this.advance(letter, run.style);
      }
    }
  }

  private advance(letter: string, style: TextStyle): number {
    const known = this.letters.get(letter);
    return known ? (known.advance * style.size) / this.size + style.spacing : 0;
  }
}
