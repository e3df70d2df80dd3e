import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { createCanvas, type Paint, paintText } from './canvas';
import type { TextLayout } from './layoutText';

/** The longest side of a texture, in pixels, that weak graphics cards accept. */
const largestSide = 4096;
/** Textures grow in steps of this many pixels, so that a counter's next digit still fits. */
const step = 16;
/** Transparent pixels on each side. If a text doesn't lie exactly on whole pixels, its edge mixes with the pixels beside it. */
const border = 1;
/**
 * This many unused paintings are kept in case the same text appears again, but none with more than `largestIdle` pixels. If there are more
 * than `spared`, a new text may reuse the texture of the oldest.
 */
const mostIdle = 100;
const spared = 60;
const largestIdle = 2 ** 15;

const byLook = new Map<string, Painting>();
const idle: Painting[] = [];

/** A text that was painted into a texture. All texts that look the same share one painting. */
export class Painting {
  frame!: SpriteFrame;
  /** The number of pixels for one design unit. */
  scale = 1;

  private users = 0;
  private look = '';

  private constructor(private readonly texture: Texture) {
    texture.kind = 'texts';
  }

  /** Returns the painting for a text that is new or has changed. `last` is the text's previous painting. */
  static of(layout: TextLayout, paint: Paint, last: Painting | null): Painting {
    const look = lookOf(layout, paint);
    const ready = byLook.get(look);
    if (ready) {
      if (ready.users++ === 0) idle.splice(idle.indexOf(ready), 1);
      last?.leave();
      return ready;
    }
    const { view } = paint;
    const most = largestSide - 2 * border;
    const scale = Math.min(paint.scale, most / view.width, most / view.height);
    const width = Math.min(most, Math.ceil(view.width * scale));
    const height = Math.min(most, Math.ceil(view.height * scale));
    let painting = last;
    if (!last || last.users > 1 || !last.fits(width, height)) {
      last?.leave();
      const place = idle.length > spared ? idle.findIndex((one) => one.fits(width, height)) : -1;
      painting = (place < 0 ? null : idle.splice(place, 1)[0]) ?? Painting.create(width, height);
      painting.users = 1;
    }
    painting?.paint(layout, { ...paint, scale }, width, height, look);
    return painting as Painting;
  }

  /** Called when the screen's size has changed: unused paintings have the wrong size now. */
  static forgetIdle(): void {
    for (const painting of idle.splice(0)) painting.dispose();
  }

  /** Called when a text no longer shows this painting. */
  leave(): void {
    if (--this.users > 0) return;
    const { width, height } = this.texture;
    if (width * height > largestIdle) this.dispose();
    else if (idle.push(this) > mostIdle) idle.shift()?.dispose();
  }

  private static create(width: number, height: number): Painting {
    const full = (length: number) => Math.ceil((length + 2 * border) / step) * step;
    return new Painting(new Texture(null, full(width), full(height)));
  }

  /** Whether a text of this size can use the texture. A much larger texture would waste memory. */
  private fits(width: number, height: number): boolean {
    const { texture } = this;
    const [across, down] = [width + 2 * border, height + 2 * border];
    return texture.width >= across && texture.height >= down && texture.width * texture.height <= 4 * across * down;
  }

  private paint(layout: TextLayout, paint: Paint, width: number, height: number, look: string): void {
    byLook.delete(this.look);
    byLook.set(look, this);
    this.look = look;
    this.scale = paint.scale;
    const { texture } = this;
    texture.paint = () => pixelsOf(layout, paint, texture, width, height);
    texture.version++;
    this.frame = new SpriteFrame('', texture, border, border, width, height, width / paint.scale, height / paint.scale);
  }

  private dispose(): void {
    byLook.delete(this.look);
    this.texture.dispose();
  }
}

/** A canvas on which all texts are painted, one after another, because creating a canvas takes longer than painting a text. */
const desk = { width: 512, height: 128, context: null as CanvasRenderingContext2D | null };

/**
 * Paints the text and returns its pixels. They are valid until the next text is painted. Nothing is painted outside of the given width and
 * height.
 */
function pixelsOf(layout: TextLayout, paint: Paint, texture: Texture, width: number, height: number): TexImageSource | null {
  const isLarge = texture.width > desk.width || texture.height > desk.height;
  if (!isLarge) desk.context ??= createCanvas(desk.width, desk.height);
  const context = isLarge ? createCanvas(texture.width, texture.height) : desk.context;
  if (!context) return null;
  context.clearRect(0, 0, texture.width, texture.height);
  context.save();
  context.beginPath();
  context.rect(border, border, width, height);
  context.clip();
  context.translate(border, border);
  paintText(context, layout, paint);
  context.restore();
  return context.canvas;
}

/** A key made of everything that a text's look depends on. */
function lookOf({ pieces, width, height }: TextLayout, { color, corners, scale, view }: Paint): string {
  const letters = pieces.flatMap(({ run, text, x, y }) => (run.picture ? [] : [text, x, y, ...Object.values(run.style)]));
  return [color, corners, scale, view.left, view.top, view.width, view.height, width, height, ...letters].join('\n');
}
