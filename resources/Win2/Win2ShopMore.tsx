import { prefab } from '#prefab/kit/index';
import { Win2ShopMore } from '#views/shop/Win2ShopMore';

/** More goods for money: cannons, wings, items and vouchers. */
export default prefab(Win2ShopMore, ({ Window, Pages }) => (
  <Window theme="everyday" title="ui_shop_more" width={748} height={640}>
    <Pages
      bind="pages"
      tabWidth={166}
      width={698}
      height={488}
      y={-52}
      tabs={[
        { text: 'ui_shop_looks', page: 'Win1/Shop/ShopLooks' },
        { text: 'ui_shop_props', page: 'Win1/Shop/ShopProp' },
        { text: 'ui_shop_limited', page: 'Win1/Shop/ShopLimited' },
        { text: 'CfgItem1413', page: 'Win1/Shop/ShopVouchers' },
      ]}
    />
  </Window>
));

export { sample } from '../Win1/Bag/BagItems';
