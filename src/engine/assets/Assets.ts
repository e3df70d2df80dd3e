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

/** Everything that is loaded by path, by its kind. */
export interface AssetKinds {
  frame: SpriteFrame;
  atlas: Atlas;
  /** An atlas, of which only the pictures are loaded whose names begin as the last part of the path. */
  strip: Atlas;
  skeleton: SkeletonData;
  font: BitmapFont;
  prefab: Prefab;
  /** All tables of a folder, by name. */
  tables: Record<string, unknown>;
  /** One language's texts by key. */
  texts: Record<string, string>;
  /** All recipes by their paths, whatever is asked for. */
  sounds: Record<string, SoundRecipe>;
}

export type AssetKind = keyof AssetKinds;
export type Loaded<T> = (error: Error | null, asset: T | null) => void;

/** Where files come from: the page's server, or a test. */
export interface AssetReader {
  json(file: string): Promise<unknown>;
  picture(file: string): Promise<Texture>;
  /** Makes a prefab, with everything it shows loaded. */
  prefab(path: string): Promise<Prefab>;
  /** Whether there is such a prefab, where that is known. */
  hasPrefab?(path: string): boolean;
}

/** A loaded asset, with its place in the order of everything that was asked for: when it was loaded, and last asked for. */
interface Kept {
  readonly asset: unknown;
  readonly loaded: number;
  asked: number;
}

/** Milliseconds that something waits for its pictures to return. Then it is shown, and they come by and by. */
const patience = 500;

/** Those with pictures. All else is small. */
const large = /^(frame|atlas|strip|skeleton|prefab):/;

/** Loads by path, once; whatever is loaded stays until it is released. A failed load is never thrown: the caller learns of it. */
export class Assets {
  private index: ContentIndex = { atlases: {}, skeletons: {}, fonts: {}, tables: {}, texts: {}, sounds: '' };
  private reader: AssetReader | null = null;
  private readonly loaded = new Map<string, Kept>();
  private readonly waiting = new Map<string, Promise<unknown>>();
  private readonly ids = new WeakMap<object, string>();
  /** The pictures of each atlas, skeleton and font, by the beginning of its asset's id or path. */
  private readonly pictures = new Map<string, Atlas>();
  /** Those who ask at the same time share the list and the pages. */
  private readonly atlases = new Map<string, Promise<Atlas>>();
  private readonly packs = new Map<string, Promise<unknown>>();
  private readonly wishes: (() => void)[] = [];
  /** Loads begun and ended since the start, for whoever shows their progress. */
  readonly loads = { begun: 0, ended: 0 };
  /** How often anything was asked for: tells one moment from another. */
  moment = 0;

  setup(index: ContentIndex, reader: AssetReader): void {
    this.index = index;
    this.reader = reader;
  }

  /** The asset, if it is loaded. */
  get<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | null {
    return this.known(`${kind}:${path}`) as AssetKinds[K] | null;
  }

  /** An asset already loaded calls back inside this call. An error is reported here. */
  load<K extends AssetKind>(kind: K, path: string, done: Loaded<AssetKinds[K]>): void {
    this.seek(kind, path, (error, asset) => {
      if (error) report(error, `load ${path}`);
      done(error, asset);
    });
  }

  /** The same for what may be missing: nobody but the caller learns of an error. */
  seek<K extends AssetKind>(kind: K, path: string, done: Loaded<AssetKinds[K]>): void {
    const tell: typeof done = (error, asset) => guarded(`load ${path}`, () => done(error, asset));
    const known = this.get(kind, path);
    if (known) tell(null, known);
    else
      this.request(kind, path).then(
        (asset) => tell(null, asset),
        (error) => tell(error instanceof Error ? error : new Error(String(error)), null),
      );
  }

  /** The same as a promise, for code that prepares several at once. */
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
          this.loaded.set(key, { asset, loaded: this.moment, asked: this.moment });
          if (typeof asset === 'object' && asset) this.ids.set(asset, key);
          return asset;
        })
        .finally(() => {
          this.loads.ended++;
          this.waiting.delete(key);
          // Whoever has waited for it may need something else now.
          setTimeout(() => this.grantWish());
        });
      this.waiting.set(key, waiting);
    }
    return (await waiting) as AssetKinds[K];
  }

  /** Begins loading without waiting; a failure is only logged. */
  preload(kind: AssetKind, path: string): void {
    this.request(kind, path).catch((error) => report(error, `preload ${path}`));
  }

  /** The same as soon as nothing else is on its way: what may be needed some time mustn't hold up what is needed now. */
  wish(kind: AssetKind, path: string): void {
    this.wishes.push(() => this.preload(kind, path));
    this.grantWish();
  }

  /** The same before all other wishes, for what is shown as soon as it has come; not if the one who would show it is gone by then. */
  loadLate<K extends AssetKind>(kind: K, path: string, owner: { isValid: boolean } | null, done: (asset: AssetKinds[K]) => void): void {
    const isGone = () => owner?.isValid === false;
    const begin = () => isGone() || this.load(kind, path, (_error, asset) => asset && !isGone() && done(asset));
    if (this.get(kind, path)) begin();
    else this.wishes.unshift(begin);
    this.grantWish();
  }

  /** Loads a prefab that is to be seen as a whole: pictures that nobody has seen for long have left the graphics card, and return before. */
  loadWhole(path: string, done: Loaded<Prefab>): void {
    this.load('prefab', path, (error, prefab) => {
      const missing = this.bringBack(`prefab:${path}`);
      if (!missing) done(error, prefab);
      else {
        const inTime = new Promise<void>((goOn) => clock.after(patience, goOn));
        Promise.race([missing, inTime]).then(() => guarded(`load ${path}`, () => done(null, prefab)));
      }
    });
  }

  /** Has all pictures of a loaded asset on the graphics card again. Null when none is missing. */
  private bringBack(id: string): Promise<unknown> | null {
    const away = new Set(this.pagesOf(id).filter((page) => page.isAway));
    return away.size > 0 ? Promise.all([...away].map((page) => Texture.send(page))) : null;
  }

  /** The pages that the pictures of a loaded asset lie on. */
  private pagesOf(id: string): Texture[] {
    const [kind, path = ''] = id.split(':');
    const asset = this.loaded.get(id)?.asset;
    if (!asset) return [];
    if (kind === 'prefab') return ((asset as Prefab).shows ?? []).flatMap((shown) => this.pagesOf(shown));
    if (kind === 'frame') return [(asset as SpriteFrame).texture];
    if (kind === 'strip') return (asset as Atlas).pagesOf(path.slice(path.lastIndexOf('/') + 1));
    return this.pictures.get(kind === 'atlas' ? path : id)?.textures ?? [];
  }

  /** By which a loaded asset can be released; null for anything else. */
  idOf(asset: unknown): string | null {
    return typeof asset === 'object' && asset ? (this.ids.get(asset) ?? null) : null;
  }

  /** Forgets an asset, which is loaded anew when it is asked for again. Its pictures go with the last asset that lies on their page. */
  release(id: string): void {
    if (this.loaded.delete(id)) this.releasePages();
  }

  /** Forgets what was loaded since one moment and not asked for since another. What a prefab shows stays with it. */
  releaseSince(loaded: number, asked: number): void {
    const late = [...this.loaded].filter(([id, kept]) => kept.loaded > loaded && large.test(id));
    const shown = new Set(late.flatMap(([, { asset, ...kept }]) => (kept.asked > asked ? ((asset as Partial<Prefab>).shows ?? []) : [])));
    for (const [id, kept] of late) if (kept.asked <= asked && !shown.has(id)) this.loaded.delete(id);
    this.releasePages();
  }

  /** What is loaded, as "kind:path", in the order in which it came. */
  get present(): string[] {
    return [...this.loaded.keys()];
  }

  /** All pages of pictures in memory. */
  get textures(): Texture[] {
    return [...this.pictures.values()].flatMap((atlas) => atlas.textures);
  }

  /** Paths of a kind below a folder; "" stands for everything. */
  list(kind: 'atlas' | 'skeleton' | 'font', folder: string): string[] {
    const all = { atlas: this.index.atlases, skeleton: this.index.skeletons, font: this.index.fonts }[kind];
    return Object.keys(all).filter((path) => folder === '' || path === folder || path.startsWith(`${folder}/`));
  }

  hasSkeleton(path: string): boolean {
    return path in this.index.skeletons;
  }

  /** False only if it is known that there is none. */
  hasPrefab(path: string): boolean {
    return this.reader?.hasPrefab?.(path) ?? true;
  }

  private grantWish(): void {
    // What is there already leaves the way to the next.
    while (this.waiting.size === 0 && this.wishes.length > 0) this.wishes.shift()?.();
  }

  private known(id: string): unknown {
    const kept = this.loaded.get(id);
    if (!kept) return null;
    kept.asked = ++this.moment;
    return kept.asset;
  }

  /** Lets go of pages on which nothing lies that is loaded or on its way. */
  private releasePages(): void {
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
    if (!reader) throw new Error('assets are asked for before their setup');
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

  /** The atlas's list of pictures, without their pages. */
  private atlas(path: string): Promise<Atlas> {
    let atlas = this.atlases.get(path);
    if (!atlas) {
      atlas = this.file(this.index.atlases, path).then((file) => this.picturesOf(path, path, file as AtlasFile));
      this.atlases.set(path, atlas);
      // Whoever asks after a failure tries again.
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
    if (!file) throw new Error(`nothing at "${path}"`);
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
