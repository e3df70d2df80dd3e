import type { Skeleton } from '#engine/animation/Skeleton';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import { type AssetKind, type AssetKinds, assets, type Loaded } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Component, type ConcreteComponent } from '#engine/Component';
import { makeNode } from '#engine/clone';
import type { Button } from '#engine/controls/Button';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';
import type { BitmapFont } from '#engine/text/BitmapFont';
import type { Label } from '#engine/text/Label';
import { consoleLog } from '#GameUtils/consoleLog';
import { AssetCounts } from './AssetCounts';
import { type AssetHolder, CreateLabel, CreateNode, CreateSheet, CreateSpine, CreateSprite } from './holders';

const megabyte = 1024 * 1024;

/** Loads assets by path, creates and destroys nodes, and gives them their pictures. Assets stay loaded unless `autoRelease` is on. */
export class ResManager {
  private static readonly made = new ResManager();

  static instance(): ResManager {
    return this.made;
  }

  private counts: AssetCounts | null = null;

  /** While this is on, the holders of each asset are counted, and assets are released some seconds after the last holder has gone. */
  get autoRelease(): boolean {
    return this.counts !== null;
  }
  set autoRelease(on: boolean) {
    if (on !== this.autoRelease) this.counts = on ? new AssetCounts() : null;
  }

  /** Loads an asset. If it has loaded already, `done` is called before this method returns. Errors are logged here. */
  loadAsset<K extends AssetKind>(kind: K, path: string, done: Loaded<AssetKinds[K]>): void {
    assets.load(kind, path, (error, asset) => {
      this.counts?.delivered(asset);
      done(error, asset);
    });
  }

  preloadAsset(kind: AssetKind, path: string, done?: (error: Error | null) => void): void {
    this.loadAsset(kind, path, (error) => done?.(error));
  }

  /** Loads a prefab together with its pictures, so that it is complete from the first moment. */
  loadPrefab(path: string, done: Loaded<AssetKinds['prefab']>): void {
    assets.load('prefab', path, (error, prefab) => {
      this.counts?.delivered(prefab);
      done(error, prefab);
    });
  }

  preloadPrefab(path: string, done?: (error: Error | null) => void): void {
    this.preloadAsset('prefab', path, done);
  }

  loadAtlas(path: string, done: Loaded<AssetKinds['atlas']>): void {
    this.loadAsset('atlas', path, done);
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

  /** Creates a node from a prefab, or copies a node. */
  instantiateNode(template: Prefab | Node): Node {
    const made = makeNode(template);
    if (this.counts) this.hold(made, CreateNode, template instanceof Node ? shownBy(made) : [template]);
    return made;
  }

  /** Destroys a node, unless it has gone already. */
  destroyNode(node: Node | null | undefined): void {
    node?.destroy();
  }

  destroyAllChildrenNode(node: Node | null | undefined): void {
    node?.destroyAllChildren();
  }

  setSpriteFrame(sprite: Sprite, frame: SpriteFrame | null): void {
    if (frame === sprite.frame) return;
    this.hold(sprite.node, CreateSprite, [frame]);
    sprite.frame = frame;
  }

  /** Sets a button's pictures. A disabled button is shown in grey, so it needs no picture of its own. */
  setButtonSpriteFrame(button: Button, normal: SpriteFrame | null, pressed: SpriteFrame | null): void {
    const sprite = (button.target ?? button.node).getComponent(Sprite);
    this.hold(button.node, CreateSprite, [normal, pressed]);
    if (sprite) sprite.frame = normal;
    button.pressFrame = pressed;
  }

  setFont(label: Label, font: BitmapFont | null): void {
    if (font === label.font) return;
    this.hold(label.node, CreateLabel, [font]);
    label.font = font;
  }

  setSpine(skeleton: Skeleton, data: SkeletonData | null): void {
    this.hold(skeleton.node, CreateSpine, [data]);
    skeleton.data = data;
  }

  /** Holds the pictures of a frame animation. */
  setSheet(node: Node, frames: readonly SpriteFrame[]): void {
    this.hold(node, CreateSheet, frames);
  }

  /** Holds an asset until the returned id is released. */
  addRef(asset: unknown): string | null {
    return this.counts?.addRef(asset) ?? null;
  }

  decRef(asset: unknown): void {
    this.releaseUUID(assets.idOf(asset) ?? '');
  }

  decSpriteFrame(sprite: Sprite): void {
    this.decRef(sprite.frame);
  }

  releaseUUID(id: string): void {
    this.counts?.releaseUUID(id);
  }

  tryRelease(id: string): void {
    this.counts?.tryRelease(id);
  }

  releaseAll(): void {
    this.counts?.releaseAll();
  }

  /** How many pages of pictures are loaded, and how many megabytes they take. */
  getTextureUsage(): { count: number; memory: number } {
    const { textures } = assets;
    return { count: textures.length, memory: textures.reduce((sum, { width, height }) => sum + width * height * 4, 0) / megabyte };
  }

  updateTextureUsage(): void {
    const { count, memory } = this.getTextureUsage();
    consoleLog('纹理数量：', count, '内存：', `${memory.toFixed(2)} M`);
  }

  private hold(node: Node, Holder: ConcreteComponent<AssetHolder>, held: readonly unknown[]): void {
    const { counts } = this;
    if (!counts) return;
    const holder = node.getComponent(Holder) ?? node.addComponent(Holder);
    holder.counts = counts;
    holder.replace(held);
  }
}

/** All values of the components on a node and below it. Among them are the assets that they show. */
function shownBy(node: Node): unknown[] {
  return node.getComponentsInChildren(Component).flatMap((component) => Object.values(component).flat());
}
