import { type AssetKind, type AssetKinds, assets, type Loaded } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { makeNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { report } from '#engine/report';

/** Loads by path, and makes and destroys nodes. Whatever has been loaded stays for the whole run. */
export class ResManager {
  private static readonly made = new ResManager();

  static instance(): ResManager {
    return this.made;
  }

  /** An asset already loaded calls back inside this call. An error is logged here; the caller only learns of it. */
  loadAsset<K extends AssetKind>(kind: K, path: string, done: Loaded<AssetKinds[K]>): void {
    assets.load(kind, path, (error, asset) => {
      if (error) report(error, `load ${path}`);
      done(error, asset);
    });
  }

  loadPrefab(path: string, done: Loaded<AssetKinds['prefab']>): void {
    this.loadAsset('prefab', path, done);
  }

  loadSpriteFrame(path: string, done: Loaded<AssetKinds['frame']>): void {
    this.loadAsset('frame', path, done);
  }

  loadFont(path: string, done: Loaded<AssetKinds['font']>): void {
    this.loadAsset('font', path, done);
  }

  loadSpine(path: string, done: Loaded<AssetKinds['skeleton']>): void {
    this.loadAsset('skeleton', path, done);
  }

  /** A new node from a prefab, or a copy of a node. */
  instantiateNode(template: Prefab | Node): Node {
    return makeNode(template);
  }

  /** A node already gone is left alone. */
  destroyNode(node: Node | null | undefined): void {
    node?.destroy();
  }

  destroyAllChildrenNode(node: Node | null | undefined): void {
    node?.destroyAllChildren();
  }
}
