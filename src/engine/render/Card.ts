import { Texture } from '../draw/Texture';
import { startScreen } from '../host/startScreen';
import { report } from '../report';
import { nextTurn } from '../time/nextTurn';
import type { Graphics } from './Graphics';
import { Sheet } from './Sheet';
import { SmallCopies } from './SmallCopies';
import { type Area, Surface } from './Surface';

/**
 * If textures would take more bytes than `limit`, some that haven't been drawn for more than `patience` seconds are removed from the graphics
 * card. They are loaded again when they are needed.
 */
const limit = 168e6;
/**
 * At a scene's beginning, many pictures are sent before anything shows them. Textures may take this much until some of these are removed,
 * too.
 */
const peak = 182e6;
const patience = 1;
/** For how many seconds a picture that has just been sent isn't removed: what will show it may still wait for others. */
const grace = 2;
/** How many pixels are sent to the graphics card at once. */
const piece = 2 ** 16;
/**
 * Whether a picture is sent as a whole, because the browser would convert all of it again for each piece: Firefox converts every picture,
 * and WebKit image elements.
 */
const isIndivisible = ({ source }: Texture) => /firefox/i.test(globalThis.navigator?.userAgent) || !(source instanceof ImageBitmap);
/**
 * How long pixels are sent before other code gets its turn: 3 milliseconds, or a third of the time that the other code has taken, if that
 * is more. Otherwise, sending would never end on a slow phone.
 */
const [turn, share] = [3, 1 / 3];

/**
 * How textures share sheets. Textures with a side longer than `most` get their own, because they would leave too little space for others.
 */
const kinds = {
  pictures: { most: 960, cell: 64, levels: 5 },
  texts: { most: 512, cell: 32, levels: 1 },
};

/**
 * If there are `enough` sheets and none has room for a picture with a side longer than `large`, it gets its own texture, because a further
 * sheet would stay nearly empty.
 */
const [enough, large] = [4, 512];

/** Where a texture's pixels are on the graphics card. */
export interface Uploaded {
  surface: Surface;
  /** The place on the surface: left, top, width and height, as parts of the whole. */
  u: number;
  v: number;
  width: number;
  height: number;
  pixels: Area;
  /** The area of a sheet that is reserved for the texture; null if the texture has its own surface. */
  taken: Area | null;
  /** The number of rows that have been sent. */
  rows: number;
  /** The version of the pixels that were sent completely. */
  version: number;
  /** The second in which the texture was last drawn. */
  seen: number;
}

/** Manages the memory of the graphics card. Small textures share sheets, because each additional texture costs time in every frame. */
export class Card {
  /** Grows by one in each second in which something is drawn. So textures don't age while the game is hidden. */
  second = 0;
  private readonly known = new Set<Texture>();
  private readonly copies: SmallCopies;
  /** How many bytes the known textures take. Sheets also have gaps. */
  private used = 0;
  private sheets = { pictures: [] as Sheet[], texts: [] as Sheet[] };
  private readonly waiting: { texture: Texture; sent: () => void }[] = [];
  /** When other code last got its turn. */
  private rests = 0;
  /** Textures that are being loaded again. */
  private readonly returning = new Map<Texture, Promise<void>>();
  /** How often textures were loaded again. */
  private readonly returns = new WeakMap<Texture, number>();
  /** Whether pictures have left sheets, so that the others may need fewer of them. */
  private hasGaps = false;

  constructor(
    private readonly graphics: Graphics,
    /** Called when pixels were removed from the graphics card or are back on it. */
    private readonly changed: () => void,
  ) {
    this.copies = new SmallCopies(graphics);
    graphics.onBack(() => this.forget());
    Texture.release = (texture) => this.release(texture);
    Texture.send = (texture) => (texture.isAway ? this.bringBack(texture) : this.send(texture));
    Texture.accepts = (picture) => this.accepts(picture);
    Texture.isMissed = () => this.returning.size > 0;
  }

  /**
   * Sends the picture's first pixel to the graphics card, and returns whether that has worked. Chromium accepts every picture. It isn't
   * asked, because the page would have to wait for the answer.
   */
  private accepts(picture: ImageBitmap): boolean {
    if (/chrome/i.test(navigator.userAgent)) return true;
    const { gl } = this.graphics;
    const surface = new Surface(this.graphics, 1, 1, 1);
    surface.write(picture, { x: 0, y: 0, width: 1, height: 1 }, 0, 1);
    surface.destroy();
    return gl.getError() === gl.NO_ERROR;
  }

  private forget(): void {
    for (const texture of this.known) texture.gpu = null;
    this.known.clear();
    this.copies.forget();
    this.used = 0;
    this.sheets = { pictures: [], texts: [] };
    this.changed();
  }

  /**
   * Returns where a texture's pixels are, or null if it can't be shown yet. Textures that can be loaded again are sent in small pieces,
   * because a large picture would delay the frame. Until they are complete, their small copies are shown. All others are sent at once.
   */
  find(texture: Texture): Uploaded | null {
    const known = (texture.gpu as Uploaded | null) ?? (texture.reload ? null : this.add(texture));
    if (known?.version === texture.version) return known;
    if (texture.reload) {
      this.bringBack(texture);
      return this.copies.find(texture);
    }
    if (known) this.write(texture, known, texture.height);
    return known;
  }

  /** Makes an empty texture to draw on. The graphics card stores what is drawn upside down, so its height is negative here. */
  canvas(width: number, height: number): { texture: Texture; surface: Surface } {
    const texture = new Texture(null, width, height);
    const surface = new Surface(this.graphics, width, height, 1);
    const pixels = { x: 0, y: 0, width, height };
    surface.clear(pixels);
    texture.gpu = {
      ...{ surface, taken: null, pixels, rows: height, version: texture.version, seen: this.second },
      ...{ u: 0, v: 1, width: 1, height: -1 },
    } satisfies Uploaded;
    this.know(texture);
    return { texture, surface };
  }

  /** Removes textures that aren't in use, if there are too many. Must be called after everything that is visible was drawn. */
  sweep(): void {
    this.makeRoom(0);
    this.freeSheets();
  }

  /**
   * Removes textures that aren't in use until there is room for so many bytes, or until `isEnough` returns true. Large ones that weren't
   * drawn for long go first. Last go those that have come back several times, and those that were drawn some seconds ago, such as the
   * pictures of a fish that moves slowly.
   */
  private makeRoom(bytes: number, isEnough = () => false): void {
    const { pictures } = this.sheets;
    const before = this.used;
    const most = Math.max(bytes, this.size + bytes - limit);
    // What leaves a sheet only makes room when the whole sheet is free, so it must not become too much.
    const isDone = () => this.size + bytes <= limit || before - this.used >= most || isEnough();
    if (isDone()) return;
    const [emptiest] = pictures.toSorted((a, b) => a.used - b.used);
    const idle = [...this.known].flatMap((texture) => {
      const known = texture.gpu as Uploaded;
      const seconds = this.second - known.seen;
      if (seconds <= patience || known.version !== texture.version) return [];
      const ease = (known.surface === emptiest ? 4 : 1) / (1 + this.returnsOf(texture)) ** 3;
      return { texture, cost: seconds ** 2 * sizeOf(known) * ease };
    });
    idle.sort((a, b) => b.cost - a.cost);
    for (const { texture } of idle) {
      this.release(texture);
      if (isDone()) break;
    }
    for (const texture of this.known) {
      if (this.size + bytes <= peak) break;
      const { seen, taken } = texture.gpu as Uploaded;
      const isDrawn = seen <= this.second;
      if (!isDrawn && !taken) this.release(texture);
    }
  }

  private returnsOf(texture: Texture): number {
    return this.returns.get(texture) ?? 0;
  }

  /** The bytes of all surfaces, except sheets that are empty. */
  private get size(): number {
    const sheets = [...this.sheets.pictures, ...this.sheets.texts].filter(({ used }) => used > 0);
    return this.used + this.copies.size + sheets.reduce((sum, sheet) => sum + sheet.size * sheet.gaps, 0);
  }

  /**
   * Moves a picture from the emptiest sheet to a fuller one, until that sheet can be freed. Without this, most sheets would be half empty
   * after some minutes. Called once a frame: to move all pictures at once would delay the frame.
   */
  gather(): void {
    if (!this.hasGaps || this.waiting.length > 0) return;
    // New pictures go to the fullest sheet, too.
    const sheets = this.sheets.pictures.sort((a, b) => b.used - a.used).slice();
    const emptiest = sheets.pop();
    const left = [...this.known].filter(({ gpu }) => (gpu as Uploaded).surface === emptiest);
    // Large pictures find a place less easily, so they come first.
    left.sort((a, b) => b.width * b.height - a.width * a.height);
    this.hasGaps = left.some((texture) => this.move(texture, sheets));
    if (emptiest?.used === 0) this.freeSheets();
  }

  /** Moves a picture to the first of these sheets that has room for it. Returns false if there is none. */
  private move({ gpu, width, height }: Texture, sheets: readonly Sheet[]): boolean {
    const known = gpu as Uploaded & { surface: Sheet; taken: Area };
    for (const sheet of sheets) {
      const taken = sheet.take(width, height);
      if (!taken) continue;
      const { x, y } = taken;
      sheet.copy(known.surface, known.taken, taken);
      known.surface.free(known.taken);
      Object.assign(known, { surface: sheet, taken, pixels: { ...known.pixels, x, y }, u: x / sheet.width, v: y / sheet.height });
      this.changed();
      return true;
    }
    return false;
  }

  private freeSheets(): void {
    for (const kind of ['pictures', 'texts'] as const) {
      this.sheets[kind] = this.sheets[kind].filter((sheet) => {
        if (sheet.used === 0) sheet.destroy();
        return sheet.used > 0;
      });
    }
  }

  /** Loads a texture's pixels again and sends them. */
  private bringBack(texture: Texture): Promise<void> {
    let coming = this.returning.get(texture);
    if (!coming) {
      this.returns.set(texture, this.returnsOf(texture) + 1);
      coming = this.fetch(texture)
        .catch((error) => report(error, 'picture'))
        .finally(() => this.returning.delete(texture));
      this.returning.set(texture, coming);
    }
    return coming;
  }

  private async fetch(texture: Texture): Promise<void> {
    texture.source ??= (await texture.reload?.()) ?? null;
    // The texture may have been released while it was loaded.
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

  /** Sends large pictures piece by piece between the frames. If nobody sees the game, it doesn't pause. */
  private sendOn(): void {
    const now = performance.now();
    const end = now + Math.max(turn, (now - this.rests) * share);
    while (this.waiting[0] && (performance.now() < end || document.hidden || startScreen.isUp)) {
      const { texture, sent } = this.waiting[0];
      const known = (texture.gpu as Uploaded | null) ?? this.add(texture);
      if (known && known.version !== texture.version)
        this.write(texture, known, isIndivisible(texture) ? texture.height : Math.ceil(piece / texture.width));
      if (known && known.version !== texture.version) continue;
      this.waiting.shift();
      // The code that waits for the texture may take long, so it gets its own turn.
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
    known.seen = this.second + (texture.reload ? grace : 0);
    surface.shrink(taken ?? { x: 0, y: 0, width, height });
    if (texture.reload) texture.letGo();
  }

  private release(texture: Texture): void {
    const known = texture.gpu as Uploaded | null;
    if (!texture.reload) this.copies.remove(texture);
    if (!known) return;
    if (texture.reload && known.version === texture.version) this.copies.add(texture, known);
    texture.gpu = null;
    this.changed();
    this.known.delete(texture);
    this.used -= sizeOf(known);
    if (known.taken) {
      (known.surface as Sheet).free(known.taken);
      this.hasGaps ||= texture.kind === 'pictures';
    } else known.surface.destroy();
  }

  private add(texture: Texture): Uploaded | null {
    const { source, paint, width, height } = texture;
    // The graphics card refuses an empty picture, and would then show others wrongly.
    if (!(source || paint) || !(width > 0 && height > 0)) return null;
    const { surface, taken } = this.share(texture) ?? this.alone(texture);
    const pixels = { x: taken?.x ?? 0, y: taken?.y ?? 0, width, height };
    const made = {
      ...{ surface, taken, pixels, rows: 0, version: -1, seen: this.second },
      ...{ u: pixels.x / surface.width, v: pixels.y / surface.height, width: width / surface.width, height: height / surface.height },
    };
    texture.gpu = made;
    this.know(texture);
    return made;
  }

  private know(texture: Texture): void {
    this.known.add(texture);
    this.used += sizeOf(texture.gpu as Uploaded);
  }

  private share({ kind, width, height }: Texture): { surface: Surface; taken: Area } | null {
    if (!kind) return null;
    const { most, cell, levels } = kinds[kind];
    if (Math.max(width, height) > most) return null;
    const sheets = this.sheets[kind];
    const take = () => {
      for (const surface of sheets) {
        const taken = surface.take(width, height);
        if (taken) return { surface, taken };
      }
      return null;
    };
    let place = take();
    if (!place) {
      if (sheets.length >= enough && Math.max(width, height) > large) return null;
      const sheet = new Sheet(this.graphics, cell, levels);
      this.makeRoom(sheet.size, () => {
        place = take();
        return place !== null;
      });
      // While nearly everything is in use, a whole sheet for one picture would be too much.
      if (!place && sheets.length >= enough && this.size + sheet.size > limit) return null;
      if (!place) sheets.push(sheet);
      place ??= take();
    }
    // The sheet's smaller copies mix neighbouring pixels, so the area must not contain old ones.
    if (place && levels > 1) place.surface.clear(place.taken);
    return place;
  }

  /** Pictures are often drawn much smaller than they are, so they get smaller copies (mipmaps). */
  private alone({ reload, width, height }: Texture) {
    const levels = reload ? Math.floor(Math.log2(Math.max(width, height))) + 1 : 1;
    const surface = new Surface(this.graphics, width, height, levels);
    this.makeRoom(surface.size);
    return { surface, taken: null };
  }
}

/** How many bytes a texture takes. */
const sizeOf = ({ surface, taken }: Uploaded) =>
  taken ? (surface.size * taken.width * taken.height) / (surface.width * surface.height) : surface.size;
