import { Component } from '#engine/Component';
import type { AssetCounts } from './AssetCounts';

/** Holds assets for as long as its node exists. `ResManager` adds it to nodes while it counts holders. */
export abstract class AssetHolder extends Component {
  counts: AssetCounts | null = null;
  /** The ids of the held assets. An asset that is held twice is listed twice. */
  auuid: string[] = [];

  /** Holds new assets instead of the previous ones. */
  replace(held: readonly unknown[]): void {
    const before = this.auuid;
    this.auuid = held.flatMap((asset) => this.counts?.addRef(asset) ?? []);
    this.release(before);
  }

  override onDestroy(): void {
    this.release(this.auuid.splice(0));
  }

  /** The assets of a copied node haven't been counted for the copy yet. */
  override copied(): void {
    this.auuid = [];
  }

  private release(ids: readonly string[]): void {
    for (const id of ids) this.counts?.releaseUUID(id);
  }
}

/** Holds the picture of a sprite, or the pictures of a button. */
export class CreateSprite extends AssetHolder {}
/** Holds a label's font. */
export class CreateLabel extends AssetHolder {}
/** Holds a skeleton's data. */
export class CreateSpine extends AssetHolder {}
/** Holds the pictures of a frame animation. */
export class CreateSheet extends AssetHolder {}
/** Holds the prefab that a node was created from, or the assets that a copied node shows. */
export class CreateNode extends AssetHolder {}
