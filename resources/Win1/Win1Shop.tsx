import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ShopWinScript } from '#views/shop/ShopWinScript';
import coinBonus from '../Prefabs/coinBonus';

const mall = 'Win1/Shop/ShopMall';
const gifts = 'Win1/Shop/ShopGifts';

const tabs = [
  { text: 'ui_shop_gold', page: mall, type: 1, point: 2 },
  { text: 'ui_shop_diamonds', page: mall, type: 2, point: 7 },
  { text: 'ui_shop_daily', page: gifts, type: 3, point: 4, dot: 100 },
  { text: 'ui_shop_weekly', page: gifts, type: 4, point: 5, dot: 101 },
  { text: 'ui_shop_monthly', page: gifts, type: 5, point: 186, dot: 102 },
  { text: 'ui_shop_limited', page: 'Win1/Shop/ShopLimited', type: 9 },
  { text: 'ui_shop_cannon', page: 'Win1/Shop/ShopSteps', type: 6, point: 6 },
  { text: 'ui_shop_looks', page: 'Win1/Shop/ShopLooks', type: 7 },
  { text: 'ui_shop_props', page: 'Win1/Shop/ShopProp', type: 8 },
  { text: 'CfgItem1413', page: 'Win1/Shop/ShopVouchers', type: 10 },
] as const;

/** Gold, diamonds and packs for money. */
export default prefab(ShopWinScript, ({ Window, Pages, Count, Text, Bar, Faces, Buy, Node, RedPoint, TimeLeft, Use }) => (
  <Window theme="everyday" title="new101" width={948}>
    <Text bind="labCurVipLevel" string="" size={24} outline={dark} fade={0xffd66e} width={78} height={32} x={-398} y={232} />
    <Bar bind="pbVip" look="gold" width={160} height={28} x={-276} y={232}>
      <Text bind="labPbVip" string="" size={22} outline={dark} width={150} height={28} y={1} />
    </Bar>
    <Text bind="labNextVipLevel" string="" size={24} outline={dark} fade={0xffd66e} width={78} height={32} x={-154} y={232} />
    <Count bind="coinLabel" icon="res/img/item/item_0" iconScale={0.52} width={236} x={130} y={232} />
    <Count bind="diamondLabel" icon="res/img/item/item_1" iconScale={0.52} width={168} x={352} y={232} />
    <Pages
      bind="pages"
      side
      tabFoot={64}
      tabHeight={58}
      change="onPage"
      tabWidth={178}
      width={698}
      height={488}
      x={93}
      y={-42}
      tabs={tabs}
    />
    <Faces
      bind="gift"
      x={-353}
      y={-254}
      ways={{
        claim: (
          <Node>
            <Buy goods={4007} text="game_995" look="green" width={178} height={60} size={24} />
            <RedPoint x={82} y={24} />
          </Node>
        ),
        wait: <TimeLeft bind="countdown" width={172} />,
      }}
    />
    <Use prefab={coinBonus} x={-60} y={232} />
  </Window>
));

export { answers } from './Shop/ShopMall';
