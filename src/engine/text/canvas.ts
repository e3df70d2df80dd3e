import { blend, type Corners } from '../draw/corners';
import { estimate } from './estimate';
import type { TextLayout, TextPiece } from './layoutText';
import type { TextMeasurer, TextStyle } from './TextStyle';

/** Fredoka has no Chinese letters; the other fonts are those of common systems. */
export const fontFamily = 'Fredoka, "Noto Sans CJK SC", "Noto Sans SC", "PingFang SC", "Microsoft YaHei", system-ui, sans-serif';

/** How a text is painted, apart from the styles of its letters. */
export interface Paint {
  /** For letters without a colour of their own, as 0xRRGGBB. */
  color: number;
  /** One colour for each corner of the text, used instead of all other colours. */
  corners: Corners | null;
  /** The number of pixels for one design unit. */
  scale: number;
  view: TextView;
}

/** The area that is painted, measured from the layout's upper left: x to the right, y down. */
export interface TextView {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Returns the area that contains the whole text. Letters and their outlines reach over the edges of the layout. */
export function viewOf({ pieces, width, height }: TextLayout): TextView {
  let margin = 0;
  for (const { run } of pieces) margin = Math.max(margin, run.style.size * 0.25 + run.style.outline + run.style.shadow);
  return { left: -margin, top: -margin, width: width + margin * 2, height: height + margin * 2 };
}

/** Returns null where there is no page, as in tests. */
export function createCanvas(width: number, height: number): CanvasRenderingContext2D | null {
  if (typeof document === 'undefined') return null;
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  // Keeps the pixels in main memory. From there, small pictures reach the graphics card fastest.
  return canvas.getContext('2d', { willReadFrequently: true });
}

/** Measures letters in the system's font. */
export const systemFont: TextMeasurer = createMeasurer(createCanvas(1, 1));

/** Widths at the font size 1, by letters and style. Shrinking a text measures it many times, and most texts appear again. */
const widths = new Map<string, number>();
const mostWidths = 10_000;

/** Called when another font was loaded. */
export function forgetWidths(): void {
  widths.clear();
}

function createMeasurer(context: CanvasRenderingContext2D | null): TextMeasurer {
  if (!context) return estimate;
  const widthOf = (text: string, style: TextStyle) => {
    const key = `${text}${style.bold}${style.italic}`;
    let width = widths.get(key);
    if (width === undefined) {
      if (widths.size >= mostWidths) widths.clear();
      context.font = fontOf({ ...style, size: 100 });
      width = context.measureText(text).width / 100;
      widths.set(key, width);
    }
    return width * style.size;
  };
  return {
    width(text, style) {
      if (style.spacing === 0) return widthOf(text, style);
      let width = 0;
      for (const letter of text) width += widthOf(letter, style) + style.spacing;
      return width;
    },
  };
}

/** Paints a text so that its view begins at the canvas's origin. */
export function paintText(context: CanvasRenderingContext2D, layout: TextLayout, { color, corners, scale, view }: Paint): void {
  context.transform(scale, 0, 0, scale, -view.left * scale, -view.top * scale);
  context.lineJoin = 'round';
  context.shadowColor = 'rgb(0 0 0 / 0.45)';
  const letters = layout.pieces.filter((piece) => !piece.run.picture);
  const fill = () => {
    for (const piece of letters) {
      const { style } = piece.run;
      context.shadowOffsetY = style.outline > 0 ? 0 : style.shadow * scale;
      if (!corners) context.fillStyle = css(style.color ?? color);
      write(context, piece, false);
    }
  };
  // All outlines are painted before all letters. Otherwise each outline would cover a part of the letter before it.
  for (const piece of letters) {
    const { outline, outlineColor, shadow } = piece.run.style;
    if (outline === 0) continue;
    context.shadowOffsetY = shadow * scale;
    context.strokeStyle = css(outlineColor);
    context.lineWidth = outline * 2;
    write(context, piece, true);
  }
  if (corners) shade(context, layout, view, corners, fill);
  else fill();
}

function write(context: CanvasRenderingContext2D, { run, text, x, y, width }: TextPiece, outline: boolean): void {
  const { style } = run;
  context.font = fontOf(style);
  const put = (letters: string, at: number, most?: number) =>
    outline ? context.strokeText(letters, at, y, most) : context.fillText(letters, at, y, most);
  // WebKit on Linux rounds the width of each letter, so a long text may be wider than measured. It is squeezed, or its end would be cut off.
  if (style.spacing === 0) put(text, x, width + 0.5);
  else {
    let at = x;
    for (const letter of text) {
      put(letter, at);
      at += systemFont.width(letter, style);
    }
  }
  if (!style.underline) return;
  const line = [x, y + style.size * 0.12, width, style.size * 0.07] as const;
  if (outline) context.strokeRect(...line);
  else context.fillRect(...line);
}

/** Paints the text with colours that blend from corner to corner: in vertical stripes, each with its own gradient. */
function shade(context: CanvasRenderingContext2D, { width, height }: TextLayout, view: TextView, corners: Corners, fill: () => void): void {
  const [lowerLeft, lowerRight, upperLeft, upperRight] = corners;
  const stripes = lowerLeft === lowerRight && upperLeft === upperRight ? 1 : 16;
  for (let i = 0; i < stripes; i++) {
    const gradient = context.createLinearGradient(0, 0, 0, height);
    const across = (i + 0.5) / stripes;
    gradient.addColorStop(0, css(swapped(blend(corners, across, 1))));
    gradient.addColorStop(1, css(swapped(blend(corners, across, 0))));
    context.save();
    context.beginPath();
    const left = i === 0 ? view.left : (width * i) / stripes;
    const right = i === stripes - 1 ? view.left + view.width : (width * (i + 1)) / stripes;
    context.rect(left, view.top, right - left, view.height);
    context.clip();
    context.fillStyle = gradient;
    fill();
    context.restore();
  }
}

function fontOf({ size, bold, italic }: TextStyle): string {
  return `${italic ? 'italic ' : ''}${bold ? 700 : 400} ${size}px ${fontFamily}`;
}

function css(color: number): string {
  return `#${color.toString(16).padStart(6, '0')}`;
}

/** Swaps red and blue, because meshes hold colours as 0xAABBGGRR. */
function swapped(color: number): number {
  return ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255);
}
