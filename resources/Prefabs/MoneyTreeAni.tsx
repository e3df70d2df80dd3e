import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { MoneyTreeAni } from '#views/fishing/prizes/MoneyTreeAni';
import { showSample } from '#views/fishing/prizes/showSample';

/** The place and the size of the number on each plate. */
const plates = [
  [3, 40],
  [1, 46],
  [-18, 60],
] as const;

/** The money tree, which is shaken until all its coins have fallen. */
export default prefab(MoneyTreeAni, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="yqs" src="res/ani/newfishani/yqs" play="jin" scale={1} y={10} />
    <Spine bind="yqsbao" src="res/ani/newfishani/yqsbao" active={false} y={60} />
    {plates.map(([y, size], i) => (
      <Node bindNodes="plates" active={false} y={-62}>
        <Picture src={`res/ani/moneytree/img_${i + 1}`} />
        <Text bindAll="numbers" font="res/font/fishdeadlabel" size={size} y={y} />
      </Node>
    ))}
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { score: 128_400, params: [3, 3, 2, 20, 50, 80] });
