/*
 * Shows an amount on a wheel with lamps, between a splash and a rain of coins that each play once.
 * Wheel and rim are separate pictures and only the wheel is bound, so it can turn while the rim
 * stands still. Of the two lamp pictures only the first is active at the start.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win3AlertmineAward } from '#views/fishing/wins/Win3AlertmineAward';

/** Shows the gold from the bomber plane's mines. */
export default prefab(Win3AlertmineAward, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="jianAni" src="res/ani/award/splash" play="burst" loop={false} y={60} scale={1.5} />
    <Node y={50}>
      <Picture bindNode="ringNode" src="res/ui/award/wheel" />
      <Picture src="res/ui/award/rim" />
      <Picture bindNode="aniNode" src="res/ui/award/lamps1" blend="add" />
      <Picture bindNode="aniNode1" src="res/ui/award/lamps2" blend="add" active={false} />
      <Picture src="res/ui/award/mine" y={30} scale={1.35} />
      <Picture src="res/ui/award/plate" y={-150} scale={1.15} />
      <Text bind="label" string="0" font="res/font/dff" size={72} y={-152} />
    </Node>
    <Spine bind="luoAni" src="res/ani/award/coins" play="rain" loop={false} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(Win3AlertmineAward)?.init(240000);
