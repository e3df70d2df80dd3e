/*
 * Hangs a tag on a node at x -70 that swings. The spine's x of 70 cancels this offset, so the tag
 * stays centred while it turns around its left end.
 */
import type { Node as EngineNode } from '#engine/Node';
import { PriceTag } from '#GamePrefab/PriceTag';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';

/** A price tag that swings around its left end. */
export default prefab(PriceTag, ({ Node, Spine, Text }) => (
  <Node>
    <Node x={-70} parts={[moves({ angle: swing })]}>
      <Spine bind="spine" src="res/ani/biaoqian" x={70} />
      <Text bind="label" size={28} outline={0x990000} width={140} height={46} x={84} y={1} />
    </Node>
  </Node>
));

/**
 * Starts and ends at -3 degrees, so a repeat shows no jump. It is declared below its use, which
 * works only if the builder runs after this line.
 */
const swing: [number, number, 'smooth'][] = [
  [0, -3, 'smooth'],
  [0.9, 3, 'smooth'],
  [1.8, -3, 'smooth'],
];

export const sample = (root: EngineNode) => root.getComponent(PriceTag)?.show(1, 'game_1281');
