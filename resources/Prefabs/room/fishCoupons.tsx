import { prefab } from '#prefab/kit/index';
import { FishCoupons } from '#views/fishing/fish/FishCoupons';

/** The coupons that a fish brings besides its gold. */
export default prefab(FishCoupons, ({ Node, Picture, Text }) => (
  <Node name="coupons">
    <Picture src="res/img/item/item_2" scale={0.42} x={-16} />
    <Text bind="count" string="3" font="res/font/seat" size={26} x={8} align="left" />
  </Node>
));
