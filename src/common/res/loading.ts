import type { SkeletonData } from '#engine/animation/SkeletonData';
import { assets } from '#engine/assets/Assets';
import type { Atlas } from '#engine/assets/Atlas';
import type { Prefab } from '#engine/assets/Prefab';
import type { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import type { Node } from '#engine/Node';
import { report } from '#engine/report';
import type { Label } from '#engine/text/Label';
import { Orders } from './Orders';
import { ResManager } from './ResManager';

// If one of these functions can't load something, the error is logged and no callback is called.

const pictures = new Orders();
const fonts = new Orders();

/** Shows a picture as soon as it has loaded. */
export function setSpriteFrame(sprite: Sprite, path: string): void {
  const wanted = pictures.place(sprite);
  ResManager.instance().loadSpriteFrame(plain(path), (_error, frame) => {
    if (frame && sprite.isValid && wanted()) ResManager.instance().setSpriteFrame(sprite, frame);
  });
}

/** Shows a picture of an atlas. The picture may also be in the atlas's continuation, whose name ends in "_1". */
export function setSpriteFrameFromAtlas(sprite: Sprite, atlas: string, name: string): void {
  const wanted = pictures.place(sprite);
  const show = (error: Error | null, frame: SpriteFrame | null) => {
    if (!frame) report(error, `picture ${name} of ${atlas}`);
    else if (sprite.isValid && wanted()) ResManager.instance().setSpriteFrame(sprite, frame);
  };
  assets.seek('frame', `${atlas}/${plain(name)}`, (error, frame) => {
    if (frame || atlas.includes('_1')) show(error, frame);
    else assets.seek('frame', `${atlas}_1/${plain(name)}`, (_error, continued) => show(error, continued));
  });
}

/** Shows the badge of a VIP level. */
export function setVipBadge(badge: Sprite, level: number): void {
  setSpriteFrame(badge, `res/ui/fish_ui/vip${level}`);
}

export function setLabelFont(label: Label, path: string): void {
  const wanted = fonts.place(label);
  ResManager.instance().loadFont(path, (_error, font) => {
    if (font && label.isValid && wanted()) ResManager.instance().setFont(label, font);
  });
}

/** Whether a path is that of an atlas with the fish of the usual rooms. */
export function isGroup(path: string): boolean {
  return /^Game\/fishuv\/fishgroup[123]$/.test(path);
}

export function getSpriteAtlas(path: string): Promise<Atlas> {
  return assets.request('atlas', path);
}

export function getSpriteFrame(path: string): Promise<SpriteFrame> {
  return assets.request('frame', path);
}

export function loadPrefab(path: string, done: (prefab: Prefab) => void): void {
  ResManager.instance().loadPrefab(path, (_error, prefab) => prefab && done(prefab));
}

/** Whether `ResManager` may release a skeleton. Cannons and wings are needed again and again, so they always stay loaded. */
export function checkSpineNeedResManger(path: string): boolean {
  return !/^res\/ani\/newfishani\/chuzi2$|res\/ani\/(pao|wing)\//.test(path);
}

export function loadSpine(path: string, done: (data: SkeletonData) => void): void {
  const loaded = (_error: Error | null, data: SkeletonData | null) => data && done(data);
  if (checkSpineNeedResManger(path)) ResManager.instance().loadSpine(path, loaded);
  else assets.load('skeleton', path, loaded);
}

/** Adds a prefab with a particle effect to a node. */
export function loadParticle(path: string, parent: Node, done?: (node: Node) => void): void {
  loadPrefab(path, (prefab) => {
    if (!parent.isValid) return;
    const node = prefab.instantiate();
    parent.addChild(node);
    done?.(node);
  });
}

/** Removes the file ending that some tables still have in the names of pictures. */
function plain(path: string): string {
  return path.replace('.png', '');
}
