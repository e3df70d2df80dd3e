/*
 * Groups a turning glow, a localized animation and the amount in one node 180 below the centre, so
 * that they can be moved together.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { Win3AlertFadaCai } from '#views/fishing/wins/Win3AlertFadaCai';

/** Shows a jackpot with the words "Get rich!". */
export default prefab(Win3AlertFadaCai, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Node y={-180}>
      <Picture src="res/img/longnvduobao/lnzp/guang" blend="add" y={200} scale={2} parts={[turns(-5)]} />
      <Spine bind="spine" src="res/ani/longNv/fadacaila" localized y={-140} />
      <Text bind="label" string="0" font="res/font/dff" size={60} x={5} y={142} />
    </Node>
  </Node>
));

/**
 * The large amount shows whether seven digits fit into the animation's frame.
 */
export const sample = (root: EngineNode) => root.getComponent(Win3AlertFadaCai)?.init(1288000);
