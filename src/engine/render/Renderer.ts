import { Texture } from '../draw/Texture';
import type { Node } from '../Node';
import { designHeight, type Scene } from '../Stage';
import { Card } from './Card';
import { ClipPen } from './ClipPen';
import { Graphics } from './Graphics';
import { ListPen } from './ListPen';
import { Painter } from './Painter';
import { TreeWalk } from './TreeWalk';

/** The colour where nothing is drawn. It is the same as the page's, with each channel from 0 to 1. */
const background = [0x07, 0x2a, 0x56].map((part) => part / 255) as [number, number, number];

/**
 * Draws the running scene on a canvas. In each frame, it walks through the tree from back to front, and all visible components draw
 * themselves with the pen. The result is sent to the graphics card with a few commands.
 */
export class Renderer {
  private readonly graphics: Graphics;
  private readonly card: Card;
  private readonly pen: ListPen;
  private readonly clips: ClipPen;
  private readonly tree: TreeWalk;
  private readonly painter: Painter;
  private nextSweep = 0;

  constructor(private readonly canvas: HTMLCanvasElement) {
    this.graphics = new Graphics(canvas);
    this.card = new Card(this.graphics, () => this.pen.forget());
    this.pen = new ListPen(this.card);
    this.clips = new ClipPen(this.graphics, this.pen);
    this.tree = new TreeWalk(this.pen, this.clips);
    this.painter = new Painter(this.graphics);
    Texture.portray = (node) => this.portray(node);
  }

  /** Sets the canvas's size in CSS pixels, and how many real pixels each of them has. */
  resize(width: number, height: number, pixelRatio: number): void {
    this.canvas.width = Math.round(width * pixelRatio);
    this.canvas.height = Math.round(height * pixelRatio);
    this.clips.scale = this.canvas.height / designHeight;
    this.painter.resize((width / height) * designHeight, designHeight);
    this.pen.forget();
  }

  render(scene: Scene | null): void {
    const { pen, card, canvas } = this;
    const { gl } = this.graphics;
    const now = performance.now();
    // Textures that weren't drawn for a while may be removed from the graphics card. Copied rectangles don't mark their textures as used, so
    // one frame in each second is drawn without copying.
    const sweeps = now >= this.nextSweep;
    if (sweeps) {
      this.nextSweep = now + 1000;
      card.second++;
      pen.forget();
    }
    this.tree.draw(scene);
    gl.bindFramebuffer(gl.FRAMEBUFFER, null);
    gl.viewport(0, 0, canvas.width, canvas.height);
    gl.clearColor(...background, 1);
    // Masks are always undone after use, so only the colours need clearing.
    gl.clear(gl.COLOR_BUFFER_BIT);
    this.paint();
    card.gather();
    if (sweeps) card.sweep();
  }

  private portray(node: Node): Texture {
    const { pen, canvas } = this;
    const { texture, surface } = this.card.canvas(canvas.width, canvas.height);
    // This picture and the frames around it have nothing in common that could be copied.
    pen.forget();
    this.tree.draw(node);
    pen.forget();
    surface.drawOn(() => this.paint());
    return texture;
  }

  private paint(): void {
    const { commands, floats, length, indices } = this.pen;
    this.painter.paint(commands, floats, length, indices);
  }
}
