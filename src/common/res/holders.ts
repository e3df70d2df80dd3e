import { Component } from '#engine/Component';
import type { AssetCounts } from './AssetCounts';

/** Holds assets for as long as its node lives. The resource manager adds it, while it counts. */
export abstract class AssetHolder extends Component {
  counts: AssetCounts | null = null;
  /** Ids of what it holds, as often as it holds them. */
  auuid: string[] = [];

  /** Takes new assets in place of those before. */
  replace(held: readonly unknown[]): void {
    const before = this.auuid;
    this.auuid = held.flatMap((asset) => this.counts?.addRef(asset) ?? []);
    this.release(before);
  }

  override onDestroy(): void {
    this.release(this.auuid.splice(0));
  }

  /** What a copy shows, nobody has counted yet. */
  override copied(): void {
    this.auuid = [];
  }

  private release(ids: readonly string[]): void {
    for (const id of ids) this.counts?.releaseUUID(id);
  }
}

/** Holds a sprite's picture, or those of a button. */
export class CreateSprite extends AssetHolder {}
/** Holds a label's font. */
export class CreateLabel extends AssetHolder {}
/** Holds a skeleton's data. */
export class CreateSpine extends AssetHolder {}
/** Holds the pictures of a frame animation. */
export class CreateSheet extends AssetHolder {}
/** Holds the prefab that a node was made of, and what a copied node shows. */
export class CreateNode extends AssetHolder {}
