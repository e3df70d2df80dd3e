import sharp from 'sharp';
import type { AtlasFile, FrameRow } from '#engine/assets/Content';
import { forAll } from './ContentError';
import { type Place, pack, pageLimit } from './pack';
import type { RenderedPicture } from './renderPicture';
import type { Tools } from './Unit';
import type { WorkerPool } from './WorkerPool';

/** A picture to draw and the source that a fault in it is reported with. */
export interface PictureSource {
  svg: string;
  source: string;
}

/** A picture with a longer side, in design units, gets a page of its own. */
const sharedPageSide = 600;

/**
 * So many times the outermost pixels are repeated around each picture. With sizes made even, neither a smoothed edge
 * nor a page shrunk to half its size, nor the file's colours, kept for blocks of 2 × 2 pixels, mix two neighbours.
 */
const border = 2;

export interface NamedPicture extends RenderedPicture {
  name: string;
}

/** All pictures in the order of their names, or one error with all that cannot be drawn. Equal drawings share their pixels. */
export function renderPictures(pictures: Map<string, PictureSource>, pool: WorkerPool): Promise<NamedPicture[]> {
  const drawn = new Map<string, Promise<RenderedPicture>>();
  const render = (svg: string) => {
    const picture = drawn.get(svg) ?? pool.render(svg);
    drawn.set(svg, picture);
    return picture;
  };
  return forAll(
    [...pictures].sort(([a], [b]) => (a < b ? -1 : 1)),
    ([name, { source }]) => `${source}: picture "${name}"`,
    async ([name, { svg }]) => ({ name, ...(await render(svg)) }),
  );
}

/** Packs pictures into pages and writes these. */
export async function writeAtlas(path: string, rendered: NamedPicture[], write: Tools['write']): Promise<AtlasFile> {
  const distinct = rendered.filter(({ pixels }, i) => rendered.findIndex((picture) => picture.pixels === pixels) === i);
  const [large, small] = [distinct.filter(isLarge), distinct.filter((picture) => !isLarge(picture))];
  const { places, pages } = pack(
    small.map(({ width, height }) => ({ width: roomFor(width), height: roomFor(height) })),
    pageLimit,
  );
  const canvases = pages.map(({ width, height }) => new Canvas(width, height, small[0]?.scale ?? 1));
  const rows = new Map<Uint8Array, FrameRow>();
  small.forEach((picture, i) => {
    const { page, x, y } = places[i] as Place;
    canvases[page]?.draw(picture, x + border, y + border);
    rows.set(picture.pixels, frameRow(picture, page, x + border, y + border));
  });
  for (const picture of large) {
    const page = canvases.push(new Canvas(picture.width, picture.height, picture.scale, picture.pixels)) - 1;
    rows.set(picture.pixels, frameRow(picture, page, 0, 0));
  }
  return {
    pages: await Promise.all(
      canvases.map(async (canvas) => {
        const { width, height, scale } = canvas;
        return { file: write(`${path}.webp`, await canvas.encode()), width, height, scale };
      }),
    ),
    frames: Object.fromEntries(rendered.map(({ name, pixels }) => [name, rows.get(pixels) as FrameRow])),
  };
}

const roomFor = (length: number) => 2 * Math.ceil((length + 2 * border) / 2);

const isLarge = ({ fullWidth, fullHeight }: RenderedPicture) => Math.max(fullWidth, fullHeight) > sharedPageSide;

function frameRow(picture: RenderedPicture, page: number, x: number, y: number): FrameRow {
  const { scale, left, top, fullWidth, fullHeight } = picture;
  // The last pixel may reach beyond a size that is no whole number of pixels.
  const width = Math.min(picture.width, fullWidth * scale - left);
  const height = Math.min(picture.height, fullHeight * scale - top);
  return [page, x, y, short(width), short(height), short(left / scale), short(top / scale), fullWidth, fullHeight];
}

const short = (value: number) => Math.round(value * 1000) / 1000;

/** A page on which pictures are put together. */
class Canvas {
  constructor(
    readonly width: number,
    readonly height: number,
    readonly scale: number,
    private readonly pixels = new Uint8Array(width * height * 4),
  ) {}

  draw({ pixels, width, height }: RenderedPicture, x: number, y: number): void {
    for (let row = -border; row < height + border; row++) {
      const from = Math.min(height - 1, Math.max(0, row)) * width * 4;
      const line = pixels.subarray(from, from + width * 4);
      const to = ((y + row) * this.width + x) * 4;
      this.pixels.set(line, to);
      for (let i = 1; i <= border; i++) {
        this.pixels.set(line.subarray(0, 4), to - i * 4);
        this.pixels.set(line.subarray(-4), to + (width - 1 + i) * 4);
      }
    }
  }

  encode(): Promise<Buffer> {
    return sharp(this.pixels, { raw: { width: this.width, height: this.height, channels: 4 } })
      .webp({ quality: 84, alphaQuality: 80, effort: 2 })
      .toBuffer();
  }
}
