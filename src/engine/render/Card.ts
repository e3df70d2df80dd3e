import { BufferImageSource, CanvasSource, ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';
import { Texture } from '../draw/Texture';
import { type Place, Sheet } from './Sheet';
import { Surface } from './Surface';

/** Seconds after which what isn't drawn any more leaves the card. It returns by itself. */
const patience = 30;

/** How textures share sheets. A longer side than `most` leaves too little beside it. */
const kinds = {
  pictures: { most: 1152, cells: { size: 64, levels: 5, margin: 0 } },
  texts: { most: 512, cells: { size: 32, levels: 1, margin: 1 } },
};

/** A texture's pixels on the graphics card. */
export interface Uploaded {
  surface: Surface;
  /** Where they lie on the surface: left, top and size as parts of the whole. */
  u: number;
  v: number;
  width: number;
  height: number;
  /** None if the surface is its own. */
  sheet: Sheet | null;
  place: Place | null;
  version: number;
  /** The second in which it was last drawn. */
  seen: number;
}

/** What lies on the graphics card. Small pages of pictures and texts share sheets, as each texture more costs time in every frame. */
export class Card {
  /** Seconds since the page was opened. */
  second = 0;
  private readonly shared = new Set<Texture>();
  private sheets = { pictures: [] as Sheet[], texts: [] as Sheet[] };

  constructor(private readonly pixi: WebGLRenderer) {
    pixi.runners.contextChange.add(this);
    Texture.release = (texture) => this.release(texture);
  }

  /** After the card was lost. Textures that share nothing are renewed by the renderer. */
  contextChange(): void {
    for (const texture of this.shared) texture.gpu = null;
    this.shared.clear();
    this.sheets = { pictures: [], texts: [] };
  }

  /** Sends a texture there when it is first drawn, and when its pixels have changed; null for one without pixels. */
  find(texture: Texture): Uploaded | null {
    const known = texture.gpu as Uploaded | null;
    if (!known) return this.upload(texture);
    if (known.version !== texture.version) {
      known.version = texture.version;
      if (known.sheet && known.place) known.sheet.write(known.place, texture.source as TexImageSource);
      else known.surface.source.update();
    }
    return known;
  }

  /** Lets go of what wasn't drawn for a while. The renderer does so with textures that share nothing. */
  sweep(): void {
    for (const texture of this.shared) {
      if ((texture.gpu as Uploaded).seen < this.second - patience) this.release(texture);
    }
    for (const kind of ['pictures', 'texts'] as const) {
      this.sheets[kind] = this.sheets[kind].filter((sheet) => {
        if (sheet.isEmpty) sheet.surface.source.destroy();
        return !sheet.isEmpty;
      });
    }
  }

  private release(texture: Texture): void {
    const known = texture.gpu as Uploaded | null;
    texture.gpu = null;
    this.shared.delete(texture);
    if (known?.sheet && known.place) known.sheet.free(known.place);
    else known?.surface.source.destroy();
  }

  private upload(texture: Texture): Uploaded | null {
    const { source, width, height, version } = texture;
    // The graphics card refuses an empty picture, and then shows others wrongly.
    if (!source || !(width > 0 && height > 0)) return null;
    const alone = () => ({
      surface: new Surface(create(source, width, height)),
      u: 0,
      v: 0,
      width: 1,
      height: 1,
      sheet: null,
      place: null,
    });
    const made = { ...(this.share(texture) ?? alone()), version, seen: this.second };
    texture.gpu = made;
    return made;
  }

  private share(texture: Texture): Omit<Uploaded, 'version' | 'seen'> | null {
    const { kind, source, width, height } = texture;
    if (!kind || !source || source instanceof Uint8Array || this.pixi.context.webGLVersion < 2) return null;
    const { most, cells } = kinds[kind];
    if (Math.max(width, height) > most) return null;
    const sheets = this.sheets[kind];
    for (const sheet of sheets) {
      const place = sheet.take(width, height);
      if (!place) continue;
      sheet.write(place, source);
      this.shared.add(texture);
      return { surface: sheet.surface, ...sheet.partOf(place, width, height), sheet, place };
    }
    sheets.push(new Sheet(this.pixi, cells));
    return this.share(texture);
  }
}

function create(source: NonNullable<Texture['source']>, width: number, height: number): TextureSource {
  if (source instanceof Uint8Array) return new BufferImageSource({ resource: source, width, height, alphaMode: 'premultiplied-alpha' });
  if (source instanceof ImageBitmap) {
    // Pages of pictures are often drawn much smaller than they are.
    return new ImageSource({ resource: source, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
  }
  return new CanvasSource({ resource: source as HTMLCanvasElement, alphaMode: 'premultiply-alpha-on-upload' });
}
