import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { createCanvas, type Paint, paintText } from './canvas';
import type { TextLayout } from './layoutText';

/** Weak graphics cards take no picture with more pixels on a side. */
const largestSide = 4096;
/** Room is taken in steps, so that a counter's next digit still fits. */
const step = 16;
/** Transparent pixels on each side, as a text that isn't shown on whole pixels mixes with what lies around it. */
const border = 1;
/** So many that nobody shows any more are kept, unless they have more pixels than this. Of more than `spared`, the oldest are painted over. */
const mostIdle = 100;
const spared = 60;
const largestIdle = 2 ** 15;

const byLook = new Map<string, Painting>();
const idle: Painting[] = [];

/** A painted text. All texts that look the same share one, and the next one that looks so finds it ready. */
export class Painting {
  frame!: SpriteFrame;
  /** Pixels for one design unit. */
  scale = 1;

  private users = 0;
  private look = '';

  private constructor(private readonly texture: Texture) {
    texture.kind = 'texts';
  }

  /** For a text that has changed, or is shown for the first time; `last` is what it had before. */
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

  /** After a change of the screen, texts that nobody shows won't come again as they were. */
  static forgetIdle(): void {
    for (const painting of idle.splice(0)) painting.dispose();
  }

  /** The text that has shown it doesn't do so any more. */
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

  /** A much larger one would waste its room. */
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

/** All texts are painted here, as a canvas takes longer to make than to paint. */
const desk = { width: 512, height: 128, context: null as CanvasRenderingContext2D | null };

/** The pixels are good until the next text is painted. Nothing of it reaches over its width and height. */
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

/** All that a painted text depends on. */
function lookOf({ pieces, width, height }: TextLayout, { color, corners, scale, view }: Paint): string {
  const letters = pieces.flatMap(({ run, text, x, y }) => (run.picture ? [] : [text, x, y, ...Object.values(run.style)]));
  return [color, corners, scale, view.left, view.top, view.width, view.height, width, height, ...letters].join('\n');
}
