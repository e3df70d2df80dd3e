import sharp from 'sharp';
import type { AtlasFile, FrameRow } from '#engine/assets/Content';
import { forAll } from './ContentError';
import { type Detail, mostPixels } from './detail';
import { type First, screenOf } from './first';
import { type Place, pack, pageLimit } from './pack';
import type { RenderedPicture } from './renderPicture';
import type { Tools, Unit } from './Unit';
import type { WorkerPool } from './WorkerPool';

/** A picture to draw, and the file that an error message names. */
export interface PictureSource {
  svg: string;
  source: string;
}

/** A picture that is longer than this on one side, in design units, gets a page of its own. */
const sharedPageSide = 600;

/**
 * The longest side of an atlas's page, in pixels, unless one of its pictures is larger. Small pages take little memory of the graphics card when
 * only one of their pictures is shown. Those of the first screens may be larger, because players wait for all of them, and so may those of
 * skeletons and fonts, which are shown as a whole.
 */
const atlasPageSide = 640;

/** From this size on, in pixels, an atlas puts each long strip on pages of its own. */
const largeAtlas = 1_000_000;
const longStrip = 150_000;

/**
 * The outermost pixels are repeated so many times around each picture, and sizes are rounded up to even numbers. Otherwise neighbours would
 * mix at smoothed edges, on pages that are shrunk to half their size, and in files that store colours for blocks of 2 × 2 pixels.
 */
const border = 2;

interface NamedPicture extends RenderedPicture {
  name: string;
  /**
   * The first screen that shows this picture. Each of the first screens has pages of its own, so that it doesn't load pictures of others.
   */
  screen: string | undefined;
}

/** A page before it is written: its data and file extension instead of the file's name. */
type Page = Omit<AtlasFile['pages'][number], 'file'> & { data: Uint8Array; ending: string };

interface DrawnAtlas {
  atlas: AtlasFile;
  /** The `origin` of each picture, as `RenderedPicture` describes it. */
  origins: Record<string, [number, number]>;
}

/** Draws pictures, packs them into pages and writes the pages. If some can't be drawn, throws one error that lists them all. */
export async function drawAtlas(
  { kind, path, detail = {}, first = {} }: Partial<Unit>,
  pictures: Map<string, PictureSource>,
  { pool, shelf, write }: Tools,
): Promise<DrawnAtlas> {
  const sorted = [...pictures].sort(([a], [b]) => (a < b ? -1 : 1));
  const { pages, ...drawn } = await shelf.keep(
    JSON.stringify([kind, detail, first, sorted.map(([name, { svg }]) => [name, svg])]),
    async () => {
      const rendered = await renderPictures(sorted, pool, detail, first);
      const origins = Object.fromEntries(rendered.map(({ name, origin }) => [name, origin]));
      return { ...(await packPictures(rendered, kind === 'atlases')), origins };
    },
  );
  const written = pages.map(({ data, ending, ...page }) => ({ file: write(`${path}.${ending}`, data), ...page }));
  return { atlas: { pages: written, frames: drawn.frames }, origins: drawn.origins };
}

/** Draws each picture once, even if several have the same drawing. */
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

async function packPictures(rendered: NamedPicture[], isAtlas: boolean): Promise<{ pages: Page[]; frames: AtlasFile['frames'] }> {
  const distinct = rendered.filter(({ pixels }, i) => rendered.findIndex((picture) => picture.pixels === pixels) === i);
  const canvases: Canvas[] = [];
  const rows = new Map<Uint8Array, FrameRow>();
  for (const group of groupsOf(distinct.filter((picture) => !isLarge(picture)))) {
    const boxes = group.map(({ width, height }) => ({ width: roomFor(width), height: roomFor(height) }));
    const isSmall = isAtlas && !group[0]?.screen;
    const most = isSmall ? Math.max(atlasPageSide, ...boxes.flatMap(({ width, height }) => [width, height])) : pageLimit;
    const { places, pages } = pack(boxes, most);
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
 * Groups the pictures that share pages. All pictures of a group have the same scale. In a large atlas, each long strip is a group of its
 * own, because a page only takes memory of the graphics card while one of its pictures is shown.
 */
function groupsOf(pictures: readonly NamedPicture[]): NamedPicture[][] {
  const isAtlasLarge = areaOf(pictures) > largeAtlas;
  // The frames of several movements in one strip begin at 1001, 2001, …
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
  // If the size isn't a whole number of pixels, the last pixel reaches beyond it.
  const width = Math.min(picture.width, fullWidth * scale - left);
  const height = Math.min(picture.height, fullHeight * scale - top);
  return [page, x, y, short(width), short(height), short(left / scale), short(top / scale), fullWidth, fullHeight];
}

const short = (value: number) => Math.round(value * 1000) / 1000;

/** A page onto which pictures are drawn. */
class Canvas {
  constructor(
    readonly width: number,
    readonly height: number,
    readonly scale: number,
    /** Whether the page belongs to one of the first screens, for which players wait. */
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

  /**
   * The pages of the first screens are compressed to half the size and look the same. Compressing all pages like that would take minutes.
   */
  async encode(): Promise<{ data: Buffer; ending: string }> {
    const page = sharp(this.pixels, { raw: { width: this.width, height: this.height, channels: 4 } });
    return this.isFirst
      ? { data: await page.avif({ quality: 45, effort: 5 }).toBuffer(), ending: 'avif' }
      : { data: await page.webp({ quality: 84, effort: 0 }).toBuffer(), ending: 'webp' };
  }
}
