/*
 * Puts a heap of gold, a banner, the amount and a close button in one node, with the halo outside
 * it. Halo and node are bound separately, so the view can move one without the other.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win3AlertReward } from '#views/fishing/wins/Win3AlertReward';

/** Shows the gold that the player has won in a special game. */
export default prefab(Win3AlertReward, ({ Node, Picture, Banner, Text, Button }) => (
  <Node>
    <Picture bindNode="gh" src="res/ui/award/halo" blend="add" scale={1.3} />
    <Node bindNode="parent">
      <Picture src="res/ui/award/heap" y={-20} />
      <Banner text="game_1477" y={176} width={620} size={38} />
      <Picture src="res/ui/award/plate" y={-112} scale={1.1} />
      <Text bind="label" string="0" font="res/font/dff" size={70} y={-114} />
      <Button bind="closeBtn" text="game_1357" y={-232} width={220} height={72} click="close" />
    </Node>
  </Node>
));

/**
 * Fills in the amount, which is 0 in the layout.
 */
export const sample = (root: EngineNode) => root.getComponent(Win3AlertReward)?.init(88000);
