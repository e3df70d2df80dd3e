/*
 * Sets a cake above a plate, with the score and the running lights low on that plate, at nearly
 * the same height. The glow is a node of its own beside `mainNode`, so the component can move or
 * hide either without the other. The lights are a nested prefab, bound as `lights`.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { GreatFish } from '#rules/GreatFish';
import { ModuleHuaHaoYueYuanAni } from '#views/fishing/prizes/ModuleHuaHaoYueYuanAni';
import { showSample } from '#views/fishing/prizes/showSample';
import { runningLights } from './hitPanel';

/** Shows what a caught mooncake is worth. */
export default prefab(ModuleHuaHaoYueYuanAni, ({ Light, Node, Picture, Rays, Spine, Text, Use }) => (
  <Node>
    <Node bindNode="glow" y={40}>
      <Light width={560} height={480} color={0xffd86a} opacity={170} />
      <Rays width={560} opacity={150} />
    </Node>
    <Node bindNode="mainNode">
      <Spine bind="cake" src="res/ani/newfishani/yuebing" play="animation" y={90} />
      <Picture src="res/img/mooncake/plate" y={-60} />
      <Use prefab={runningLights} bind="lights" y={-82} />
      <Text bind="score" string="0" font="res/font/fishdeadlabel" size={56} y={-88} />
    </Node>
  </Node>
));

/**
 * Passes a kind along with the score.
 */
export const sample = (root: EngineNode) => showSample(root, { kind: GreatFish.GoldenMooncake, score: 96_000 });
