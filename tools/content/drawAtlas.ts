import sharp from 'sharp';
import type { AtlasFile, FrameRow } from '#engine/assets/Content';
import { forAll } from './ContentError';
import { type Detail, mostPixels } from './detail';
import { type First, screenOf } from './first';
import { type Place, pack, pageLimit } from './pack';
import type { RenderedPicture } from './renderPicture';
import type { Tools, Unit } from './Unit';
import type { WorkerPool } from './WorkerPool';

/** A picture to draw and the source that a fault in it is reported with. */
export interface PictureSource {
  svg: string;
  source: string;
}

/** A picture with a longer side, in design units, gets a page of its own. */
const sharedPageSide = 600;

/** In pixels: from here on the strips of an atlas lie apart, if they are long ones. */
const largeAtlas = 1_000_000;
const longStrip = 150_000;

/**
 * So many times the outermost pixels are repeated around each picture. With sizes made even, neither a smoothed edge
 * nor a page shrunk to half its size, nor the file's colours, kept for blocks of 2 × 2 pixels, mix two neighbours.
 */
const border = 2;

interface NamedPicture extends RenderedPicture {
  name: string;
  /** Those of the first screens share no page with others, which nobody needs there. */
  screen: string | undefined;
}

/** A page with its file's data and ending in place of the name. */
type Page = Omit<AtlasFile['pages'][number], 'file'> & { data: Uint8Array; ending: string };

interface DrawnAtlas {
  atlas: AtlasFile;
  /** Of each picture: see `RenderedPicture`. */
  origins: Record<string, [number, number]>;
}

/** Draws pictures, packs them into pages and writes these; or one error with all that cannot be drawn. */
export async function drawAtlas(
  { path, detail = {}, first = {} }: Partial<Unit>,
  pictures: Map<string, PictureSource>,
  { pool, shelf, write }: Tools,
): Promise<DrawnAtlas> {
  const sorted = [...pictures].sort(([a], [b]) => (a < b ? -1 : 1));
  const { pages, ...drawn } = await shelf.keep(JSON.stringify([detail, first, sorted.map(([name, { svg }]) => [name, svg])]), async () => {
    const rendered = await renderPictures(sorted, pool, detail, first);
    const origins = Object.fromEntries(rendered.map(({ name, origin }) => [name, origin]));
    return { ...(await packPictures(rendered)), origins };
  });
  const written = pages.map(({ data, ending, ...page }) => ({ file: write(`${path}.${ending}`, data), ...page }));
  return { atlas: { pages: written, frames: drawn.frames }, origins: drawn.origins };
}

/** Equal drawings share their pixels. */
function renderPictures(
  pictures: [name: string, PictureSource][],
  pool: WorkerPool,
  detail: Detail,
  first: First,
): Promise<NamedPicture[]> {
  const drawn = new Map<string, Promise<RenderedPicture>>();
  const render = (svg: string, most?: number) => {
    const picture = drawn.get(svg) ?? pool.render(svg, most);
    drawn.set(svg, picture);
    return picture;
  };
  return forAll(
    pictures,
    ([name, { source }]) => `${source}: picture "${name}"`,
    async ([name, { svg }]) => ({ name, screen: screenOf(first, name), ...(await render(svg, mostPixels(detail, name))) }),
  );
}

async function packPictures(rendered: NamedPicture[]): Promise<{ pages: Page[]; frames: AtlasFile['frames'] }> {
  const distinct = rendered.filter(({ pixels }, i) => rendered.findIndex((picture) => picture.pixels === pixels) === i);
  const canvases: Canvas[] = [];
  const rows = new Map<Uint8Array, FrameRow>();
  for (const group of groupsOf(distinct.filter((picture) => !isLarge(picture)))) {
    const { places, pages } = pack(
      group.map(({ width, height }) => ({ width: roomFor(width), height: roomFor(height) })),
      pageLimit,
    );
    const first = canvases.length;
    canvases.push(...pages.map(({ width, height }) => new Canvas(width, height, group[0]?.scale ?? 1, !!group[0]?.screen)));
    group.forEach((picture, i) => {
      const { page, x, y } = places[i] as Place;
      canvases[first + page]?.draw(picture, x + border, y + border);
      rows.set(picture.pixels, frameRow(picture, first + page, x + border, y + border));
    });
  }
  for (const picture of distinct.filter(isLarge)) {
    const page = canvases.push(new Canvas(picture.width, picture.height, picture.scale, !!picture.screen, picture.pixels)) - 1;
    rows.set(picture.pixels, frameRow(picture, page, 0, 0));
  }
  return {
    pages: await Promise.all(
      canvases.map(async (canvas) => {
        const { width, height, scale } = canvas;
        return { ...(await canvas.encode()), width, height, scale };
      }),
    ),
    frames: Object.fromEntries(rendered.map(({ name, pixels }) => [name, rows.get(pixels) as FrameRow])),
  };
}

/**
 * What shares pages. Their pictures have one scale, and in a large atlas each long strip has pages of its own:
 * a page takes memory of the graphics card only while something on it is shown.
 */
function groupsOf(pictures: readonly NamedPicture[]): NamedPicture[][] {
  const isAtlasLarge = areaOf(pictures) > largeAtlas;
  // Several movements in one strip begin at 1001, 2001, …
  const strips = grouped([pictures], ({ name, scale, screen }) => `${name.replace(/\d{1,3}$/, '')} ${scale} ${screen}`);
  return grouped(strips, ({ scale, screen }, strip) => (isAtlasLarge && areaOf(strip) > longStrip ? strip : `${scale} ${screen}`));
}

function grouped(lists: readonly (readonly NamedPicture[])[], keyOf: (one: NamedPicture, list: readonly NamedPicture[]) => unknown) {
  const groups = new Map<unknown, NamedPicture[]>();
  for (const list of lists) {
    for (const one of list) {
      const key = keyOf(one, list);
      const group = groups.get(key) ?? [];
      group.push(one);
      groups.set(key, group);
    }
  }
  return [...groups.values()];
}

const areaOf = (pictures: readonly RenderedPicture[]) => pictures.reduce((sum, { width, height }) => sum + width * height, 0);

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
    /** Somebody waits for it. */
    private readonly isFirst: boolean,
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

  /** The first screens' pages take half the bytes and look the same; to make all so small would take minutes. */
  async encode(): Promise<{ data: Buffer; ending: string }> {
    const page = sharp(this.pixels, { raw: { width: this.width, height: this.height, channels: 4 } });
    return this.isFirst
      ? { data: await page.avif({ quality: 45, effort: 5 }).toBuffer(), ending: 'avif' }
      : { data: await page.webp({ quality: 84, effort: 0 }).toBuffer(), ending: 'webp' };
  }
}
