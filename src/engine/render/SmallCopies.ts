import type { Texture } from '../draw/Texture';
import type { Uploaded } from './Card';
import type { Graphics } from './Graphics';
import { Sheet } from './Sheet';
import type { Area } from './Surface';

/** How often the sides of a picture are halved for its small copy. All copies together need little memory. */
const halvings = 3;
/** The length of a sheet's cells in pixels. The copy of the largest picture fills a sheet. */
const cell = 16;

/** Small copies of the pictures that have left the graphics card. They are shown until the pictures are back. */
export class SmallCopies {
  private readonly copies = new Map<Texture, Uploaded & { surface: Sheet; taken: Area }>();
  private sheets: Sheet[] = [];

  constructor(private readonly graphics: Graphics) {}

  /** The bytes of all sheets. */
  get size(): number {
    return this.sheets.reduce((sum, sheet) => sum + sheet.size, 0);
  }

  find(texture: Texture): Uploaded | null {
    return this.copies.get(texture) ?? null;
  }

  /** Copies a picture that is about to leave the graphics card. */
  add(texture: Texture, known: Uploaded): void {
    if (this.copies.has(texture)) return;
    const [width, height] = [texture.width / 2 ** halvings, texture.height / 2 ** halvings];
    const place = this.take(width, height);
    if (!place) return;
    const { surface, taken } = place;
    surface.clear(taken);
    surface.copyLevel(known.surface, halvings, known.taken ?? known.pixels, taken);
    const [u, v] = [taken.x / surface.width, taken.y / surface.height];
    this.copies.set(texture, { ...known, ...place, pixels: taken, u, v, width: width / surface.width, height: height / surface.height });
  }

  remove(texture: Texture): void {
    const copy = this.copies.get(texture);
    copy?.surface.free(copy.taken);
    this.copies.delete(texture);
  }

  /** Called when the graphics card has lost everything. */
  forget(): void {
    this.copies.clear();
    this.sheets = [];
  }

  private take(width: number, height: number): { surface: Sheet; taken: Area } | null {
    for (const surface of this.sheets) {
      const taken = surface.take(width, height);
      if (taken) return { surface, taken };
    }
    const surface = new Sheet(this.graphics, cell, 1);
    const taken = surface.take(width, height);
    if (taken) this.sheets.push(surface);
    return taken && { surface, taken };
  }
}
