import { SkeletonData } from '../animation/SkeletonData';
import type { SoundRecipe } from '../audio/SoundRecipe';
import type { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { guarded, report } from '../report';
import { BitmapFont } from '../text/BitmapFont';
import { clock } from '../time/Clock';
import { Atlas } from './Atlas';
import type { AtlasFile, ContentIndex, FontFile, SkeletonFile } from './Content';
import type { Prefab } from './Prefab';

/** Everything that can be loaded by path: the kinds of assets, and what each is loaded as. */
export interface AssetKinds {
  frame: SpriteFrame;
  atlas: Atlas;
  /** An atlas of which only some pictures are loaded: those whose names begin with the last part of the path. */
  strip: Atlas;
  skeleton: SkeletonData;
  font: BitmapFont;
  prefab: Prefab;
  /** All tables of a folder, by their names. */
  tables: Record<string, unknown>;
  /** The texts of one language, by their keys. */
  texts: Record<string, string>;
  /** All sound recipes, by their paths. The path that is asked for makes no difference. */
  sounds: Record<string, SoundRecipe>;
}

export type AssetKind = keyof AssetKinds;
export type Loaded<T> = (error: Error | null, asset: T | null) => void;

/** Reads files: from the page's server, or from a test. */
export interface AssetReader {
  json(file: string): Promise<unknown>;
  picture(file: string): Promise<Texture>;
  /** Loads everything that the prefab shows, and makes the prefab. */
  prefab(path: string): Promise<Prefab>;
  /** Whether the prefab exists, for readers that know. */
  hasPrefab?(path: string): boolean;
}

/** A loaded asset. The numbers are values of `Assets.moment`: when it was loaded, and when it was last asked for. */
interface Kept {
  readonly asset: unknown;
  readonly loaded: number;
  asked: number;
  /** The pages on which its pictures lie, and the value of `Assets.changes` when they were looked up. */
  pages?: { known: number; all: readonly Texture[] };
}

/** The kinds of assets that appear as a whole. If some of their pictures have left the graphics card, callers wait until they are back. */
const whole = /^(prefab|skeleton):/;
/** The longest time to wait for that, in milliseconds. After it, small copies of the pictures are shown, as for other assets. */
const patience = 500;

/** The kinds of assets that have pictures. All others need little memory. */
const large = /^(frame|atlas|strip|skeleton|prefab):/;

/**
 * Loads assets by path, each only once. They stay in memory until they are released. A failed load never throws: the callback or the
 * promise gets the error.
 */
export class Assets {
  private index: ContentIndex = { atlases: {}, skeletons: {}, fonts: {}, tables: {}, texts: {}, sounds: '' };
  private reader: AssetReader | null = null;
  private readonly loaded = new Map<string, Kept>();
  private readonly waiting = new Map<string, Promise<unknown>>();
  private readonly ids = new WeakMap<object, string>();
  /** The pictures of each atlas, skeleton and font. The key is an atlas's path, or the id of a skeleton or a font. */
  private readonly pictures = new Map<string, Atlas>();
  /** Atlases that are loaded or on their way, so that simultaneous requests share the list of pictures and its pages. */
  private readonly atlases = new Map<string, Promise<Atlas>>();
  private readonly packs = new Map<string, Promise<unknown>>();
  private readonly wishes: (() => void)[] = [];
  /** The number of loads that have begun and ended since the start, for progress bars. */
  readonly loads = { begun: 0, ended: 0 };
  /** Grows when pages are loaded or freed. */
  private changes = 0;
  /** Grows with every request for an asset, so it can tell which of two requests came first. */
  moment = 0;

  setup(index: ContentIndex, reader: AssetReader): void {
    this.index = index;
    this.reader = reader;
  }

  /** Returns the asset if it is loaded, otherwise null. */
  get<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | null {
    return this.known(`${kind}:${path}`) as AssetKinds[K] | null;
  }

  /**
   * Loads an asset and calls `done`, at once if it is loaded already and none of its pictures has left the graphics card. An error is also
   * reported.
   */
  load<K extends AssetKind>(kind: K, path: string, done: Loaded<AssetKinds[K]>): void {
    this.seek(kind, path, (error, asset) => {
      if (error) report(error, `load ${path}`);
      done(error, asset);
    });
  }

  /** Like `load`, for assets that may not exist: an error only goes to `done` and isn't reported. */
  seek<K extends AssetKind>(kind: K, path: string, done: Loaded<AssetKinds[K]>): void {
    const tell: typeof done = (error, asset) => guarded(`load ${path}`, () => done(error, asset));
    const key = `${kind}:${path}`;
    const known = this.get(kind, path);
    const coming = known && this.bringBack(key);
    if (coming && whole.test(key)) {
      const inTime = new Promise<void>((goOn) => clock.after(patience, goOn));
      Promise.race([coming, inTime]).then(() => tell(null, known));
    } else if (known) tell(null, known);
    else
      this.request(kind, path).then(
        (asset) => tell(null, asset),
        (error) => tell(error instanceof Error ? error : new Error(String(error)), null),
      );
  }

  /** Like `seek`, but returns a promise. Also waits until the asset's pictures are back on the graphics card. */
  async request<K extends AssetKind>(kind: K, path: string): Promise<AssetKinds[K]> {
    const key = `${kind}:${path}`;
    const known = this.known(key);
    if (known) {
      await this.bringBack(key);
      return known as AssetKinds[K];
    }
    let waiting = this.waiting.get(key);
    if (!waiting) {
      this.loads.begun++;
      waiting = this.read(kind, path)
        .then((asset) => {
          this.moment++;
          this.changes++;
          this.loaded.set(key, { asset, loaded: this.moment, asked: this.moment });
          if (typeof asset === 'object' && asset) this.ids.set(asset, key);
          return asset;
        })
        .finally(() => {
          this.loads.ended++;
          this.waiting.delete(key);
          // The code that has waited for this asset may need another one now, so optional loads wait until it has run.
          setTimeout(() => this.grantWish());
        });
      this.waiting.set(key, waiting);
    }
    return (await waiting) as AssetKinds[K];
  }

  /** Begins to load an asset for later. An error is only reported. */
  preload(kind: AssetKind, path: string): void {
    this.request(kind, path).catch((error) => report(error, `preload ${path}`));
  }

  /** Like `preload`, but waits until nothing else is being loaded, so that assets for later don't delay those that are needed now. */
  wish(kind: AssetKind, path: string): void {
    this.wishes.push(() => this.preload(kind, path));
    this.grantWish();
  }

  /**
   * Waits until nothing else is being loaded, like `wish`, but goes before all wishes: for something that is shown as soon as it is loaded.
   * Does nothing if `owner` was destroyed meanwhile.
   */
  loadLate<K extends AssetKind>(kind: K, path: string, owner: { isValid: boolean } | null, done: (asset: AssetKinds[K]) => void): void {
    const isGone = () => owner?.isValid === false;
    const begin = () => isGone() || this.load(kind, path, (_error, asset) => asset && !isGone() && done(asset));
    if (this.get(kind, path)) begin();
    else this.wishes.unshift(begin);
    this.grantWish();
  }

  /** Sends all pictures of a loaded asset to the graphics card again. Returns null if none is missing. */
  private bringBack(id: string): Promise<unknown> | null {
    const away = this.pagesOf(id).filter((page) => page.isAway);
    return away.length > 0 ? Promise.all(away.map((page) => Texture.send(page))) : null;
  }

  /** The pages on which the pictures of a loaded asset lie. */
  private pagesOf(id: string): readonly Texture[] {
    const kept = this.loaded.get(id);
    if (!kept) return [];
    if (kept.pages?.known !== this.changes) kept.pages = { known: this.changes, all: [...new Set(this.findPages(id, kept.asset))] };
    return kept.pages.all;
  }

  private findPages(id: string, asset: unknown): readonly Texture[] {
    const [kind, path = ''] = id.split(':');
    if (kind === 'prefab') return ((asset as Prefab).shows ?? []).flatMap((shown) => this.pagesOf(shown));
    if (kind === 'frame') return [(asset as SpriteFrame).texture];
    if (kind === 'strip') return (asset as Atlas).pagesOf(path.slice(path.lastIndexOf('/') + 1));
    return this.pictures.get(kind === 'atlas' ? path : id)?.textures ?? [];
  }

  /** Returns the id with which a loaded asset can be released, or null if the object isn't an asset. */
  idOf(asset: unknown): string | null {
    return typeof asset === 'object' && asset ? (this.ids.get(asset) ?? null) : null;
  }

  /** Forgets an asset; it is loaded again when it is needed. A page of pictures is freed when no loaded asset needs it any more. */
  release(id: string): void {
    if (this.loaded.delete(id)) this.releasePages();
  }

  /**
   * Forgets assets that were loaded after the moment `loaded` and not used after the moment `asked`. Assets that a remaining prefab shows
   * stay, too.
   */
  releaseSince(loaded: number, asked: number): void {
    const late = [...this.loaded].filter(([id, kept]) => kept.loaded > loaded && large.test(id));
    const shown = new Set(late.flatMap(([, { asset, ...kept }]) => (kept.asked > asked ? ((asset as Partial<Prefab>).shows ?? []) : [])));
    for (const [id, kept] of late) if (kept.asked <= asked && !shown.has(id)) this.loaded.delete(id);
    this.releasePages();
  }

  /**
   * Removes the pictures of all assets that weren't asked for after the moment `asked` from the graphics card. They come back when they are
   * needed.
   */
  putAway(asked: number): void {
    const all = [...this.loaded].filter(([id]) => large.test(id));
    const pages = (isNeeded: boolean) => all.flatMap(([id, kept]) => (kept.asked > asked === isNeeded ? this.pagesOf(id) : []));
    const needed = new Set(pages(true));
    for (const page of pages(false)) if (!needed.has(page)) Texture.release(page);
  }

  /** The ids of everything that is loaded, as "kind:path", in the order in which it was loaded. */
  get present(): string[] {
    return [...this.loaded.keys()];
  }

  /** All pages of pictures that are in memory. */
  get textures(): Texture[] {
    return [...this.pictures.values()].flatMap((atlas) => atlas.textures);
  }

  /** The paths of one kind below a folder; "" means all folders. */
  list(kind: 'atlas' | 'skeleton' | 'font', folder: string): string[] {
    const all = { atlas: this.index.atlases, skeleton: this.index.skeletons, font: this.index.fonts }[kind];
    return Object.keys(all).filter((path) => folder === '' || path === folder || path.startsWith(`${folder}/`));
  }

  hasSkeleton(path: string): boolean {
    return path in this.index.skeletons;
  }

  /** Returns false only if the prefab is known not to exist. */
  hasPrefab(path: string): boolean {
    return this.reader?.hasPrefab?.(path) ?? true;
  }

  private grantWish(): void {
    // A wish for something that is loaded already loads nothing, so the next one can begin at once.
    while (this.waiting.size === 0 && this.wishes.length > 0) this.wishes.shift()?.();
  }

  private known(id: string): unknown {
    const kept = this.loaded.get(id);
    if (!kept) return null;
    kept.asked = ++this.moment;
    return kept.asset;
  }

  /** Frees all pages that no loaded asset needs, and none that is being loaded. */
  private releasePages(): void {
    this.changes++;
    const used = [...this.loaded.keys(), ...this.waiting.keys()];
    const all = new Set(used);
    for (const [owner, atlas] of this.pictures) {
      if (all.has(owner) || all.has(`atlas:${owner}`)) continue;
      const [frame, strip] = [`frame:${owner}/`, `strip:${owner}/`];
      const names = used.filter((id) => id.startsWith(frame)).map((id) => id.slice(frame.length));
      const stems = used.filter((id) => id.startsWith(strip)).map((id) => id.slice(strip.length));
      atlas.keep((name) => names.includes(name) || stems.some((stem) => name.startsWith(stem)));
    }
  }

  private async read(kind: AssetKind, path: string): Promise<unknown> {
    const reader = this.reader;
    if (!reader) throw new Error('an asset was requested before setup() was called');
    switch (kind) {
      case 'prefab':
        return reader.prefab(path);
      case 'frame':
        return this.readFrame(path);
      case 'atlas': {
        const atlas = await this.atlas(path);
        await atlas.load();
        return atlas;
      }
      case 'strip': {
        const cut = path.lastIndexOf('/');
        const atlas = await this.atlas(path.slice(0, cut));
        await atlas.loadStrip(path.slice(cut + 1));
        return atlas;
      }
      case 'skeleton': {
        const file = (await this.file(this.index.skeletons, path)) as SkeletonFile;
        const atlas = this.picturesOf(`skeleton:${path}`, path, file.atlas);
        await atlas.load();
        return new SkeletonData(file, (name) => atlas.frame(name) ?? missing(`${path}/${name}`));
      }
      case 'font': {
        const file = (await this.file(this.index.fonts, path)) as FontFile;
        const atlas = this.picturesOf(`font:${path}`, path, file.atlas);
        await atlas.load();
        return new BitmapFont(file, (name) => atlas.frame(name));
      }
      case 'tables':
        return this.file(this.index.tables, path);
      case 'texts':
        return this.file(this.index.texts, path);
      case 'sounds':
        return reader.json(this.index.sounds);
    }
  }

  private async readFrame(path: string): Promise<SpriteFrame> {
    const cut = path.lastIndexOf('/');
    const name = path.slice(cut + 1);
    const atlas = await this.atlas(path.slice(0, cut));
    await atlas.load(name);
    const frame = atlas.frame(name);
    return frame ?? missing(path);
  }

  /** Loads the atlas's list of pictures, without its pages. */
  private atlas(path: string): Promise<Atlas> {
    let atlas = this.atlases.get(path);
    if (!atlas) {
      atlas = this.file(this.index.atlases, path).then((file) => this.picturesOf(path, path, file as AtlasFile));
      this.atlases.set(path, atlas);
      // After a failure, the next request tries again.
      atlas.catch(() => this.atlases.delete(path));
    }
    return atlas;
  }

  private picturesOf(owner: string, path: string, file: AtlasFile): Atlas {
    const reader = this.reader as AssetReader;
    const atlas = new Atlas(path, file, (page) => reader.picture(page));
    this.pictures.set(owner, atlas);
    return atlas;
  }

  private async file(files: Record<string, string>, path: string): Promise<unknown> {
    const file = files[path];
    if (!file) throw new Error(`there is nothing at "${path}"`);
    const [pack] = Object.entries(this.index.packs ?? {}).find(([, packed]) => packed.includes(file)) ?? [];
    return pack ? ((await this.pack(pack)) as Record<string, unknown>)[file] : (this.reader as AssetReader).json(file);
  }

  private pack(file: string): Promise<unknown> {
    let pack = this.packs.get(file);
    if (!pack) {
      pack = (this.reader as AssetReader).json(file);
      this.packs.set(file, pack);
      pack.catch(() => this.packs.delete(file));
    }
    return pack;
  }
}

function missing(path: string): never {
  throw new Error(`no picture "${path}"`);
}

export const assets = new Assets();
