import { repeatForever, rotateBy } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { PriceTag } from '#GamePrefab/PriceTag';
import { ModuleUVAni } from '../animations/ModuleUVAni';
import { d } from '../nodes/d';
import { ResManager } from '../res/ResManager';

/** Sparkles over an icon, by their kind. */
const sparkles: Partial<Record<number, { name: string; last: number; y: number }>> = {
  1: { name: 'star_', last: 9, y: 0 },
  2: { name: 'z_', last: 10, y: 3 },
  3: { name: 'zb_', last: 13, y: 2 },
};
const rays = 4;

/** Puts something lively on an icon: 1 to 3 sparkles over it, 4 rays that turn behind it. */
export function addTeXiao(node: Node, kind: number, scaleX: number, scaleY = 0): void {
  const scale = [scaleX, scaleY || scaleX] as const;
  const sparkle = sparkles[kind];
  if (sparkle) {
    const strip = ModuleUVAni.new('res/img/chkin/ani/', sparkle.name, { start: 1, end: sparkle.last }, 2);
    strip
      .addto(node)
      .pos(0, sparkle.y)
      .scale(...scale);
    strip.play(true);
  } else if (kind === rays) {
    const sprite = d.sp('u66', 'res/ui/fish_ui');
    if (!sprite) return;
    sprite.node.setScale(...scale);
    node.addChild(sprite.node, -1);
    sprite.node.runAction(repeatForever(rotateBy(1, 360)));
  }
}

/** Makes a price tag from a table's [colour, text key]. `created` gets it once, and places it. */
export function getRechargePricetag(
  tag: readonly [color: number, text: string] | readonly [] | null,
  _unused: unknown,
  created: (tag: Node) => void,
): void {
  const [color, text] = tag ?? [];
  if (color === undefined || text === undefined || !PriceTag.hasColor(color)) return;
  ResManager.instance().loadPrefab('Prefabs/biaoqian', (_error, prefab) => {
    if (!prefab) return;
    const node = prefab.instantiate();
    created(node);
    node.getComponent(PriceTag)?.show(color, text);
  });
}

/** Takes the colours out of a picture, as for things that can't be used. */
export function graySprite(sprite: Sprite, isGrey: boolean): void {
  sprite.grey = isGrey;
}
