import { assets } from '#engine/assets/Assets';
import { clock } from '#engine/time/Clock';

/** Milliseconds between an asset's last use and its end. */
const releaseDelay = 6000;

/** Counts who holds each asset, and frees what nobody has held for a while. What was loaded without it is never freed. */
export class AssetCounts {
  private readonly holders = new Map<string, number>();
  /** When each that nobody holds is freed, on the clock. */
  private readonly ends = new Map<string, number>();

  constructor() {
    clock.every(releaseDelay / 2, () => this.freeIdle());
  }

  /** An asset has been loaded; somebody will hold it soon. */
  delivered(asset: unknown): void {
    const id = assets.idOf(asset);
    if (id === null || this.holders.has(id)) return;
    this.holders.set(id, 0);
    this.tryRelease(id);
  }

  /** The id to release it by; null for an asset that isn't counted. */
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

  /** Has it freed after the usual time, unless somebody holds it by then. */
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
