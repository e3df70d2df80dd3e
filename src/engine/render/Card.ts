import { Texture } from '../draw/Texture';
import { startScreen } from '../host/startScreen';
import { report } from '../report';
import { nextTurn } from '../time/nextTurn';
import type { Graphics } from './Graphics';
import { Sheet } from './Sheet';
import { type Area, Surface } from './Surface';

/** When more bytes than these lie there, what wasn't drawn for the longest time leaves the card, if that is so many seconds. It returns by itself. */
const room = 110e6;
const patience = 30;
/** Pixels that are sent there in one go. */
const piece = 2 ** 16;
/** Milliseconds that this takes before others get their turn, or that part of the time that theirs has taken: on a slow phone it would never end. */
const [turn, share] = [3, 1 / 3];

/** How textures share sheets. A longer side than `most` leaves too little beside it. */
const kinds = {
  pictures: { most: 1152, cell: 64, levels: 5 },
  texts: { most: 512, cell: 32, levels: 1 },
};

/** A texture's pixels on the graphics card. */
export interface Uploaded {
  surface: Surface;
  /** Where they lie on the surface: left, top and size as parts of the whole. */
  u: number;
  v: number;
  width: number;
  height: number;
  pixels: Area;
  /** What is taken of a sheet; null on a surface of their own. */
  taken: Area | null;
  /** Rows that are there. */
  rows: number;
  /** Of the pixels that are there as a whole. */
  version: number;
  /** The second in which it was last drawn. */
  seen: number;
}

/** What lies on the graphics card. Small pages of pictures and texts share sheets, as each texture more costs time in every frame. */
export class Card {
  /** Seconds since the page was opened. */
  second = 0;
  private readonly known = new Set<Texture>();
  private sheets = { pictures: [] as Sheet[], texts: [] as Sheet[] };
  private readonly waiting: { texture: Texture; sent: () => void }[] = [];
  /** When others got their turn. */
  private rests = 0;
  /** Those whose pixels are fetched anew. */
  private readonly returning = new Map<Texture, Promise<void>>();

  constructor(
    private readonly graphics: Graphics,
    /** Hears that pixels have left the card, or are back. */
    private readonly changed: () => void,
  ) {
    graphics.onBack(() => this.forget());
    Texture.release = (texture) => this.release(texture);
    Texture.send = (texture) => (texture.isAway ? this.bringBack(texture) : this.send(texture));
    Texture.isMissed = () => this.returning.size > 0;
  }

  private forget(): void {
    for (const texture of this.known) texture.gpu = null;
    this.known.clear();
    this.sheets = { pictures: [], texts: [] };
    this.changed();
  }

  /**
   * Where a texture's pixels are; null while they can't be shown. What can be had anew returns by and by, as a large picture
   * would hold up the frame; all else is sent at once.
   */
  find(texture: Texture): Uploaded | null {
    const known = (texture.gpu as Uploaded | null) ?? (texture.reload ? null : this.add(texture));
    if (known?.version === texture.version) return known;
    if (texture.reload) {
      this.bringBack(texture);
      return null;
    }
    if (known) this.write(texture, known, texture.height);
    return known;
  }

  /** An empty picture to draw on. The graphics card counts its rows from below. */
  canvas(width: number, height: number): { texture: Texture; surface: Surface } {
    const texture = new Texture(null, width, height);
    const surface = new Surface(this.graphics, width, height, 1);
    const pixels = { x: 0, y: 0, width, height };
    surface.clear(pixels);
    texture.gpu = {
      ...{ surface, taken: null, pixels, rows: height, version: texture.version, seen: this.second },
      ...{ u: 0, v: 1, width: 1, height: -1 },
    } satisfies Uploaded;
    this.known.add(texture);
    return { texture, surface };
  }

  /** Makes room when there is too much. */
  sweep(): void {
    const surfaces = new Set([...this.known].map((texture) => (texture.gpu as Uploaded).surface));
    let size = 0;
    for (const surface of surfaces) size += surface.size;
    const seen = (texture: Texture) => (texture.gpu as Uploaded).seen;
    for (const texture of [...this.known].sort((a, b) => seen(a) - seen(b))) {
      if (size < room || seen(texture) >= this.second - patience) break;
      // Where it shares a sheet, that goes with the last of them.
      const { surface, taken } = texture.gpu as Uploaded;
      size -= taken ? taken.width * taken.height * 4 : surface.size;
      this.release(texture);
    }
    for (const kind of ['pictures', 'texts'] as const) {
      this.sheets[kind] = this.sheets[kind].filter((sheet) => {
        if (sheet.isEmpty) sheet.destroy();
        return !sheet.isEmpty;
      });
    }
  }

  /** Fetches a texture's pixels anew. */
  private bringBack(texture: Texture): Promise<void> {
    let coming = this.returning.get(texture);
    if (!coming) {
      coming = this.fetch(texture)
        .catch((error) => report(error, 'picture'))
        .finally(() => this.returning.delete(texture));
      this.returning.set(texture, coming);
    }
    return coming;
  }

  private async fetch(texture: Texture): Promise<void> {
    texture.source ??= (await texture.reload?.()) ?? null;
    // Meanwhile nobody may want it any more.
    if (!texture.reload) texture.letGo();
    await this.send(texture);
    this.changed();
  }

  private send(texture: Texture): Promise<void> {
    return new Promise((sent) => {
      if (this.waiting.length === 0) this.rests = performance.now();
      if (this.waiting.push({ texture, sent }) === 1) this.sendOn();
    });
  }

  /** Sends large pictures piece by piece between the frames, if anybody sees them. */
  private sendOn(): void {
    const now = performance.now();
    const end = now + Math.max(turn, (now - this.rests) * share);
    while (this.waiting[0] && (performance.now() < end || document.hidden || startScreen.isUp)) {
      const { texture, sent } = this.waiting[0];
      const known = (texture.gpu as Uploaded | null) ?? this.add(texture);
      if (known && known.version !== texture.version) this.write(texture, known, Math.ceil(piece / texture.width));
      if (known && known.version !== texture.version) continue;
      this.waiting.shift();
      // Whoever waits for it may have much to do then.
      nextTurn(sent);
    }
    this.rests = performance.now();
    if (this.waiting.length > 0) nextTurn(() => this.sendOn());
  }

  private write(texture: Texture, known: Uploaded, most: number): void {
    const { width, height, version } = texture;
    const { surface, pixels, taken } = known;
    if (known.rows === height) known.rows = 0;
    const rows = Math.min(most, height - known.rows);
    const source = texture.paint?.() ?? texture.source;
    if (source) surface.write(source, pixels, known.rows, rows);
    known.rows += rows;
    if (known.rows < height) return;
    known.version = version;
    surface.shrink(taken ?? { x: 0, y: 0, width, height });
    if (texture.reload) texture.letGo();
  }

  private release(texture: Texture): void {
    const known = texture.gpu as Uploaded | null;
    if (!known) return;
    texture.gpu = null;
    this.changed();
    this.known.delete(texture);
    if (known.taken) (known.surface as Sheet).free(known.taken);
    else known.surface.destroy();
  }

  private add(texture: Texture): Uploaded | null {
    const { source, paint, width, height } = texture;
    // The graphics card refuses an empty picture, and then shows others wrongly.
    if (!(source || paint) || !(width > 0 && height > 0)) return null;
    const { surface, taken } = this.share(texture) ?? this.alone(texture);
    const pixels = { x: taken?.x ?? 0, y: taken?.y ?? 0, width, height };
    const made = {
      ...{ surface, taken, pixels, rows: 0, version: -1, seen: this.second },
      ...{ u: pixels.x / surface.width, v: pixels.y / surface.height, width: width / surface.width, height: height / surface.height },
    };
    texture.gpu = made;
    this.known.add(texture);
    return made;
  }

  private share({ kind, width, height }: Texture): { surface: Surface; taken: Area } | null {
    if (!kind) return null;
    const { most, cell, levels } = kinds[kind];
    if (Math.max(width, height) > most) return null;
    const sheets = this.sheets[kind];
    for (let i = 0; ; i++) {
      const sheet = sheets[i] ?? new Sheet(this.graphics, cell, levels);
      sheets[i] = sheet;
      const taken = sheet.take(width, height);
      if (!taken) continue;
      // Smaller copies mix the pixels with those around them.
      if (levels > 1) sheet.clear(taken);
      return { surface: sheet, taken };
    }
  }

  /** Pages of pictures are often drawn much smaller than they are. */
  private alone({ source, width, height }: Texture) {
    const levels = source instanceof ImageBitmap ? Math.floor(Math.log2(Math.max(width, height))) + 1 : 1;
    return { surface: new Surface(this.graphics, width, height, levels), taken: null };
  }
}
