import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { MoneyTreeAni } from '#views/fishing/prizes/MoneyTreeAni';
import { showSample } from '#views/fishing/prizes/showSample';

/** The place and the size of the number on each plate, and the width that it has there. */
const plates = [
  [3, 40, 164],
  [1, 46, 200],
  [-18, 60, 272],
] as const;

/** The money tree, which is shaken until all its coins have fallen. */
export default prefab(MoneyTreeAni, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="yqs" src="res/ani/newfishani/yqs" play="jin" scale={1} y={10} />
    <Spine bind="yqsbao" src="res/ani/newfishani/yqsbao" active={false} y={60} />
    {plates.map(([y, size, width], i) => (
      <Node bindNodes="plates" active={false} y={-62}>
        <Picture src={`res/ani/moneytree/img_${i + 1}`} />
        <Text bindAll="numbers" font="res/font/fishdeadlabel" size={size} y={y} width={width} height={2 * size} />
      </Node>
    ))}
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { score: 128_400, params: [3, 3, 2, 20, 50, 80] });
