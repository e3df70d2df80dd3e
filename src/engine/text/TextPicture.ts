import type { Corners } from '../draw/corners';
import { between, type Pen } from '../draw/Pen';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import type { Node } from '../Node';
import { createCanvas, paintText, type TextView } from './canvas';
import type { TextLayout } from './layoutText';

let screenScale = 1;

/** Tells how many pixels a design unit has on the screen. Texts are painted anew for it when they are next drawn. */
export function setTextScale(pixelsPerUnit: number): void {
  screenScale = pixelsPerUnit;
}

/** Weak graphics cards take no picture with more pixels on a side. */
const largestSide = 4096;
/** Canvases grow in steps, so that a counter's next digit still fits. */
const step = 16;

/** A text painted on a canvas of its own: when it is first drawn, and again only after a change. */
export class TextPicture {
  private context: CanvasRenderingContext2D | null = null;
  private texture: Texture | null = null;
  private frame: SpriteFrame | null = null;
  private painted = { layout: null as TextLayout | null, color: 0, corners: null as Corners | null, screenScale: 0 };
  private scale = 1;

  /** `left` and `top`: where the layout begins in the node's space. */
  draw(pen: Pen, node: Node, layout: TextLayout, view: TextView, left: number, top: number, corners: Corners | null, grey: boolean): void {
    const { painted } = this;
    const { color } = node;
    const same = painted.layout === layout && painted.color === color && painted.corners === corners && painted.screenScale === screenScale;
    if (!this.frame || !same) {
      this.painted = { layout, color, corners, screenScale };
      this.frame = this.paint(layout, view, color, corners);
    }
    // Letters are sharp on whole pixels.
    const x = Math.round((left + view.left) * this.scale) / this.scale;
    const y = Math.round((top - view.top) * this.scale) / this.scale;
    pen.quad(this.frame, between(x, y - this.frame.height, x + this.frame.width, y), node.world, 0xffffff, 'normal', grey);
  }

  dispose(): void {
    this.texture?.dispose();
    // Some browsers keep the pixels of a forgotten canvas for long, but not those of an empty one.
    if (this.context) this.context.canvas.width = 0;
    this.texture = null;
    this.context = null;
    this.frame = null;
  }

  private paint(layout: TextLayout, view: TextView, color: number, corners: Corners | null): SpriteFrame {
    const scale = Math.min(screenScale, largestSide / view.width, largestSide / view.height);
    const width = Math.min(largestSide, Math.ceil(view.width * scale));
    const height = Math.min(largestSide, Math.ceil(view.height * scale));
    let texture = this.texture;
    if (!texture || texture.width < width || texture.height < height) {
      this.dispose();
      const full = (length: number) => Math.ceil(length / step) * step;
      this.context = createCanvas(full(width), full(height));
      texture = this.texture = new Texture(this.context?.canvas ?? null, full(width), full(height));
      texture.kind = 'texts';
    }
    if (this.context) paintText(this.context, layout, { color, corners, scale, view });
    texture.version++;
    this.scale = scale;
    return new SpriteFrame('', texture, 0, 0, width, height, width / scale, height / scale);
  }
}
