import { prefab } from '#prefab/kit/index';
import { GuardHealth } from '#views/fishing/fish/great/GuardHealth';

/** The health bar below a guard of the black tortoise, and the shield around the guard until it is beaten. */
export default prefab(GuardHealth, ({ Node, Picture, PictureBar, Spine, Text }) => (
  <Node>
    <Spine src="res/ani/xuanWu/huduntexiao" play="animation" y={92} scale={0.66} />
    <Node bind="plate">
      <Picture src="res/img/xuanWu/health_back" scale={0.8} />
      <PictureBar bind="bar" src="res/img/xuanWu/img_8" ends={11} width={104} height={17} />
      <Text bind="percent" string="" font="res/font/seat" size={22} />
    </Node>
  </Node>
));
