import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { VipAddCell } from '#views/luckyMoney/VipAddCell';

/** One VIP level in the calculation of a prize. */
export default prefab(VipAddCell, ({ Node, Frame, Text, Picture }) => (
  <Node width={84} height={62}>
    <Frame look="row" width={84} height={62} />
    <Frame bindNode="own" look="own" width={84} height={62} active={false}>
      <Picture src="res/ui/kit/stamp" scale={0.4} x={32} y={24} />
    </Frame>
    <Text bind="level" string="VIP3" size={22} outline={dark} width={74} height={28} y={13} />
    <Text bind="add" string="15%" size={22} outline={dark} color={0xffe27a} width={74} height={28} y={-14} />
  </Node>
));
