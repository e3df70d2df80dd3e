import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { GreatFish } from '#rules/GreatFish';
import { PlotBoss } from '#views/fishing/prizes/PlotBoss';
import { showSample } from '#views/fishing/prizes/showSample';

/** A beaten hero strikes other fish for the player who caught him. The score is below him, with a lamp for each strike. */
export default prefab(PlotBoss, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="blow" src="res/temple/ani/blow" scale={0.76} active={false} />
    <Spine bind="boss" x={-90} y={14} scale={0.76} />
    <Node bindNode="hit" />
    <Node bindNode="plotBossRecodeNode" y={-226}>
      <Picture bind="picture" />
      {Array.from({ length: 10 }, (_, i) => (
        <Picture bindNodes="lamps" src="res/temple/img/boss_lamp" blend="add" x={(i - 4.5) * 34} y={-33} active={false} />
      ))}
      <Text bind="plotScore" string="0" font="res/font/jin25" size={50} y={8} width={340} height={54} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { kind: GreatFish.MonkeyKing, score: 240_000 });
