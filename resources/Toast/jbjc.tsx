import { JbjcScript } from '#GamePrefab/JbjcScript';
import { prefab } from '#prefab/kit/index';

/** Sits on the lower edge of a button that sells gold. */
export default prefab(JbjcScript, ({ Node, Picture, Text }) => (
  <Node name="jbjc">
    <Picture name="ty_jcbg" src="res/ui/kit/ty_jcbg" sliced={[24, 20, 24, 20]} width={164} height={44} x={7} />
    <Picture name="scjb" src="res/ui/kit/scjb" x={-59} y={1} />
    <Text bind="label" string="" size={24} color={0xfff3b0} outline={0x5a070c} x={23} y={1} width={106} height={32} />
  </Node>
));

export const sample = (root: { getComponent(type: typeof JbjcScript): JbjcScript | null }) =>
  root.getComponent(JbjcScript)?.setJCInfo(120000, 0.8, 0);
