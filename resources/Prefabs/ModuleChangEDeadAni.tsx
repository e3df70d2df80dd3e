import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleChangEDeadAni } from '#views/fishing/prizes/ModuleChangEDeadAni';
import { showSample } from '#views/fishing/prizes/showSample';

/** The moon lady shoots at a plate, on which a multiple grows. */
export default prefab(ModuleChangEDeadAni, ({ Frame, Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="gongji1" src="res/ani/moonlady/gongji1" play="daiji" x={-180} />
    <Spine bind="gongji2" src="res/ani/moonlady/gongji2" x={-180} active={false} />
    <Node x={230} y={40} scale={1.4}>
      <Node bindNode="plate">
        <Picture bind="beishuDi" src="res/ani/moonlady/beishu_1" />
        <Text bind="txt_times" string="x1" font="res/font/jin25" size={40} />
      </Node>
    </Node>
    {Array.from({ length: 5 }, () => (
      <Spine bindAll="zidan" src="res/ani/moonlady/zidan" x={230} y={40} active={false} />
    ))}
    <Node y={-210}>
      <Frame look="count" width={420} height={84} />
      <Text bind="scoreLab" string="0" font="res/font/fishdeadlabel" size={52} width={400} height={76} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => showSample(root, { score: 356_000, times: 356, params: [25, 60] });
