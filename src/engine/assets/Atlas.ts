import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import type { AtlasFile } from './Content';

/** A collection of pictures by their names. Each of its pages is loaded when a picture on it is first needed. */
export class Atlas {
  private readonly frames = new Map<string, SpriteFrame>();
  private readonly pages: (Texture | undefined)[] = [];
  private readonly loading: (Promise<void> | undefined)[] = [];

  constructor(
    readonly path: string,
    private readonly file: AtlasFile,
    private readonly readPage: (file: string) => Promise<Texture>,
  ) {}

  get names(): string[] {
    return Object.keys(this.file.frames);
  }

  has(name: string): boolean {
    return name in this.file.frames;
  }

  /** Returns the picture if its page is loaded, otherwise null. */
  frame(name: string): SpriteFrame | null {
    const known = this.frames.get(name);
    if (known) return known;
    const row = this.file.frames[name];
    const texture = row && this.pages[row[0]];
    if (!row || !texture) return null;
    const [page, x, y, width, height, left, top, fullWidth, fullHeight] = row;
    const scale = this.file.pages[page]?.scale ?? 1;
    const made = new SpriteFrame(name, texture, x, y, width, height, width / scale, height / scale, left, top, fullWidth, fullHeight);
    this.frames.set(name, made);
    return made;
  }

  /** Loads the page of one picture, or all pages if no name is given. */
  async load(name?: string): Promise<void> {
    const pages = name === undefined ? this.file.pages.keys() : [this.file.frames[name]?.[0] ?? -1];
    await Promise.all([...pages].map((page) => this.loadPage(page)));
  }

  /** Loads the pages of all pictures whose names begin with `stem`. */
  async loadStrip(stem: string): Promise<void> {
    const names = this.names.filter((name) => name.startsWith(stem));
    await Promise.all(names.map((name) => this.load(name)));
  }

  /** Frees all pages that contain no needed picture. They are loaded again when they are needed. */
  keep(isNeeded: (name: string) => boolean): void {
    const rows = Object.entries(this.file.frames);
    const needed = new Set(rows.filter(([name]) => isNeeded(name)).map(([, [page]]) => page));
    for (const [page, texture] of this.pages.entries()) {
      if (!texture || needed.has(page)) continue;
      texture.dispose();
      this.pages[page] = undefined;
      this.loading[page] = undefined;
      for (const [name, [on]] of rows) if (on === page) this.frames.delete(name);
    }
  }

  /** The pages that are loaded. */
  get textures(): Texture[] {
    return this.pages.filter((page) => page !== undefined);
  }

  /** The loaded pages of all pictures whose names begin with `stem`. */
  pagesOf(stem: string): Texture[] {
    return this.names.flatMap((name) => (name.startsWith(stem) && this.frame(name)?.texture) || []);
  }

  private loadPage(index: number): Promise<void> | undefined {
    const page = this.file.pages[index];
    const known = this.pages[index];
    // Pictures that weren't seen for long may have been removed from the graphics card.
    if (known?.isAway) return Texture.send(known);
    if (!page || known) return undefined;
    this.loading[index] ??= this.readPage(page.file).then(
      async (texture) => {
        // A large picture has a page of its own without borders. Such a page can't lie beside others on a shared texture.
        if (Object.values(this.file.frames).every(([on, x]) => on !== index || x > 0)) texture.kind = 'pictures';
        await Texture.send(texture);
        this.pages[index] = texture;
      },
      (error) => {
        this.loading[index] = undefined;
        throw error;
      },
    );
    return this.loading[index];
  }
}
