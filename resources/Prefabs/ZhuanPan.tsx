import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ZhuanPanAni } from '#views/fishing/wins/ZhuanPanAni';

/** The plate over a cannon that shows what a catch has paid. Some cannons have plates of their own. */
export default prefab(ZhuanPanAni, ({ Node, Spine, Text }) => (
  <Node>
    <Spine bind="spAni" src="res/ani/newfishani/zhuanpan" y={50} />
    <Text bind="txt_score" font="res/font/jin25" size={34} width={216} height={60} />
    <Text bind="sp_name" text="art_119" size={22} outline={0x4a0c10} width={160} height={30} y={4} />
  </Node>
));

export const sample = (root: EngineNode) => {
  const plate = root.getComponent(ZhuanPanAni);
  plate?.setScore('1,246,800');
  plate?.setFishName('CfgFish1078');
};
