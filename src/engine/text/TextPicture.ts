import type { Corners } from '../draw/corners';
import { between, type Pen } from '../draw/Pen';
import type { Node } from '../Node';
import type { TextView } from './canvas';
import type { TextLayout } from './layoutText';
import { Painting } from './Painting';

let screenScale = 1;

/** Sets how many screen pixels make one design unit. Each text is painted again when it is next drawn. */
export function setTextScale(pixelsPerUnit: number): void {
  if (pixelsPerUnit === screenScale) return;
  screenScale = pixelsPerUnit;
  Painting.forgetIdle();
}

/** Draws a text. It is painted when it is first drawn, and again only after a change. */
export class TextPicture {
  private painting: Painting | null = null;
  private painted = { layout: null as TextLayout | null, color: 0, corners: null as Corners | null, screenScale: 0 };

  /** `left` and `top` tell where the layout begins in the node's space. */
  draw(pen: Pen, node: Node, layout: TextLayout, view: TextView, left: number, top: number, corners: Corners | null, grey: boolean): void {
    const { painted } = this;
    const { color } = node;
    const same = painted.layout === layout && painted.color === color && painted.corners === corners && painted.screenScale === screenScale;
    if (!this.painting || !same) {
      this.painted = { layout, color, corners, screenScale };
      this.painting = Painting.of(layout, { color, corners, scale: screenScale, view }, this.painting);
    }
    const { frame, scale } = this.painting;
    // Letters look sharp only on whole pixels.
    const x = Math.round((left + view.left) * scale) / scale;
    const y = Math.round((top - view.top) * scale) / scale;
    pen.quad(frame, between(x, y - frame.height, x + frame.width, y), node.world, 0xffffff, 'normal', grey);
  }

  dispose(): void {
    this.painting?.leave();
    this.painting = null;
  }
}
