import { assets } from '#engine/assets/Assets';
import { clock } from '#engine/time/Clock';

/** How many milliseconds after its last use an asset is released. */
const releaseDelay = 6000;

/** Counts the holders of each asset, and releases assets that have had none for a while. Assets that it hasn't counted stay loaded. */
export class AssetCounts {
  private readonly holders = new Map<string, number>();
  /** For each asset without holders: when it will be released. */
  private readonly ends = new Map<string, number>();

  constructor() {
    clock.every(releaseDelay / 2, () => this.freeIdle());
  }

  /** Starts to count an asset that has just loaded. It is released if nobody holds it soon. */
  delivered(asset: unknown): void {
    const id = assets.idOf(asset);
    if (id === null || this.holders.has(id)) return;
    this.holders.set(id, 0);
    this.tryRelease(id);
  }

  /** Adds a holder. Returns the id with which the asset is released later, or null if the asset isn't counted. */
  addRef(asset: unknown): string | null {
    const id = assets.idOf(asset);
    const count = id === null ? undefined : this.holders.get(id);
    if (id === null || count === undefined) return null;
    this.holders.set(id, count + 1);
    this.ends.delete(id);
    return id;
  }

  releaseUUID(id: string): void {
    const count = this.holders.get(id);
    if (!count) return;
    this.holders.set(id, count - 1);
    if (count === 1) this.tryRelease(id);
  }

  /** Releases an asset after the usual time, unless it has a holder by then. */
  tryRelease(id: string): void {
    this.ends.set(id, clock.now() + releaseDelay);
  }

  releaseAll(): void {
    for (const id of this.holders.keys()) {
      this.holders.set(id, 0);
      this.tryRelease(id);
    }
  }

  private freeIdle(): void {
    for (const [id, end] of this.ends) {
      if (clock.now() < end) continue;
      this.ends.delete(id);
      if (this.holders.get(id)) continue;
      this.holders.delete(id);
      assets.release(id);
    }
  }
}
