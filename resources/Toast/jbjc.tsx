import type { Node as EngineNode } from '#engine/Node';
import { JbjcScript } from '#GamePrefab/JbjcScript';
import { prefab } from '#prefab/kit/index';

/** Shows a bonus on the lower edge of a button that sells gold. */
export default prefab(JbjcScript, ({ Node, Picture, Text }) => (
  <Node name="jbjc">
    <Picture name="ty_jcbg" src="res/ui/kit/ty_jcbg" sliced={[24, 20, 24, 20]} width={140} height={44} x={5} />
    <Picture name="scjb" src="res/ui/kit/scjb" x={-51} y={1} />
    <Text bind="label" string="" size={28} color={0xfff3b0} outline={0x5a070c} x={23} y={1} width={92} height={36} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(JbjcScript)?.setJCInfo(120000, 0.8, 0);
