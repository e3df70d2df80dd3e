import { repeatForever, rotateBy } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { PriceTag } from '#GamePrefab/PriceTag';
import { ModuleUVAni } from '../animations/ModuleUVAni';
import { d } from '../nodes/d';
import { ResManager } from '../res/ResManager';

/** The sparkling effects for icons, by their kind. */
const sparkles: Partial<Record<number, { name: string; last: number; y: number }>> = {
  1: { name: 'star_', last: 9, y: 0 },
  2: { name: 'z_', last: 10, y: 3 },
  3: { name: 'zb_', last: 13, y: 2 },
};
const rays = 4;

/** Adds an effect to an icon: the kinds 1 to 3 sparkle above it, and 4 is a wheel of rays that turns behind it. */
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

/** Creates a price tag from a table's [colour, text key]. `created` gets it once, and must add it to a node. */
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

/** Shows a picture in grey, for example for something that can't be used. */
export function graySprite(sprite: Sprite, isGrey: boolean): void {
  sprite.grey = isGrey;
}
