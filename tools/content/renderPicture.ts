import { Resvg } from '@resvg/resvg-js';
import { pageLimit } from './pack';
import { fontFiles } from './typefaces';

/** The visible part of a picture, and its place in the whole picture. */
export interface RenderedPicture {
  /** RGBA values, row by row. The colours aren't multiplied by alpha. */
  pixels: Uint8Array<ArrayBuffer>;
  width: number;
  height: number;
  /** How many transparent pixels were cut off at the left and at the top. */
  left: number;
  top: number;
  /** Pixels for each design unit. */
  scale: number;
  /** The size of the whole picture, in design units. */
  fullWidth: number;
  fullHeight: number;
  /** Where the point (0, 0) of the drawing is, from the whole picture's left and top edge, in design units. */
  origin: [number, number];
}

/** Draws a picture, with at most `most` pixels for each design unit. */
export function renderPicture(svg: string, most = Number.POSITIVE_INFINITY): RenderedPicture {
  const { width: fullWidth, height: fullHeight } = sizeOf(svg);
  const side = Math.max(fullWidth, fullHeight);
  const scale = Math.min(ownScale(svg) ?? (side > 900 ? 1 : 1.5), most, pageLimit / side);
  const font = svg.includes('<text')
    ? { loadSystemFonts: false, fontFiles: fontFiles(), defaultFontFamily: 'Fredoka', sansSerifFamily: 'Noto Sans SC' }
    : { loadSystemFonts: false };
  const image = new Resvg(svg, { font, fitTo: { mode: 'zoom', value: scale } }).render();
  const { pixels, width } = image;
  const box = visibleBox(pixels, width, image.height);
  return {
    ...box,
    pixels: cut(pixels, width, box),
    scale,
    fullWidth,
    fullHeight,
    origin: originOf(svg, fullWidth, fullHeight),
  };
}

/**
 * Reads the size from the root element. Only if it isn't written there as plain numbers, the drawing library must find it out, which is
 * slower.
 */
function sizeOf(svg: string): { width: number; height: number } {
  const [, width, height] = /^<svg\b[^>]*? width="([\d.]+)" height="([\d.]+)"/.exec(svg) ?? [];
  return width && height ? { width: Number(width), height: Number(height) } : new Resvg(svg, { font: { loadSystemFonts: false } });
}

/**
 * The pixels for each design unit, if the picture names them itself. The frames of large creatures do, because they would take too much
 * memory.
 */
function ownScale(svg: string): number | undefined {
  const text = /^<svg\b[^>]* data-scale="([\d.]+)"/.exec(svg)?.[1];
  return text === undefined ? undefined : Number(text);
}

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The part of a picture that isn't transparent. Of an empty picture, it is a single pixel. */
function visibleBox(pixels: Uint8Array, width: number, height: number): Box {
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height);
  let [left, right, top, bottom] = [width, -1, height, -1];
  for (let y = 0; y < height; y++) {
    const row = y * width;
    let x = 0;
    while (x < width && words[row + x] === 0) x++;
    if (x === width) continue;
    if (top > y) top = y;
    bottom = y;
    if (x < left) left = x;
    x = width - 1;
    while (x > right && words[row + x] === 0) x--;
    if (x > right) right = x;
  }
  if (bottom < 0) return { left: 0, top: 0, width: 1, height: 1 };
  return { left, top, width: right - left + 1, height: bottom - top + 1 };
}

/** Copies a part of the picture, and divides its colours by alpha, because the drawing library has multiplied them by it. */
function cut(pixels: Uint8Array, stride: number, { left, top, width, height }: Box): Uint8Array<ArrayBuffer> {
  const part = new Uint8Array(width * height * 4);
  let to = 0;
  for (let y = top; y < top + height; y++) {
    let from = (y * stride + left) * 4;
    for (let x = 0; x < width; x++, from += 4, to += 4) {
      const alpha = pixels[from + 3] as number;
      if (alpha === 0) continue;
      const factor = 255 / alpha;
      part[to] = (pixels[from] as number) * factor + 0.5;
      part[to + 1] = (pixels[from + 1] as number) * factor + 0.5;
      part[to + 2] = (pixels[from + 2] as number) * factor + 0.5;
      part[to + 3] = alpha;
    }
  }
  return part;
}

function originOf(svg: string, width: number, height: number): [number, number] {
  const root = /<svg\b[^>]*>/.exec(svg)?.[0] ?? '';
  const box = /\bviewBox\s*=\s*["']([^"']*)["']/
    .exec(root)?.[1]
    ?.trim()
    .split(/[\s,]+/)
    .map(Number);
  if (box?.length !== 4) return [0, 0];
  const [x, y, boxWidth, boxHeight] = box as [number, number, number, number];
  return [(-x * width) / boxWidth, (-y * height) / boxHeight];
}
