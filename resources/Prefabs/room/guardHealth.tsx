import { prefab } from '#prefab/kit/index';
import { GuardHealth } from '#views/fishing/fish/GuardHealth';

/** Below a guard of the black tortoise. */
export default prefab(GuardHealth, ({ Node, Picture, PictureBar }) => (
  <Node>
    <Picture src="res/img/xuanWu/health_back" scale={0.8} />
    <PictureBar bind="bar" src="res/img/xuanWu/img_8" ends={11} width={104} height={17} />
  </Node>
));
