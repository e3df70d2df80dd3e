/*
 * Builds the shop around a set of pages whose tabs run down the left side, with the VIP progress
 * and the balances along the top. Two main tabs above the side tabs send '0' or '1' to
 * onTagChecked, and a change of page is reported to onPage. Under the tabs, the gift shows one of
 * two faces: a button to claim it or the time left to wait. The answers for tests are those of the
 * mall page.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ShopWinScript } from '#views/shop/ShopWinScript';
import coinBonus from '../Prefabs/coinBonus';

/**
 * Two tabs open this page, with types 1 and 2 to tell them apart.
 */
const mall = 'Win1/Shop/ShopMall';
/**
 * Three tabs open this page, with types 3 to 5. Their dots 100, 101 and 102 are also the ids of
 * the red point on the second main tab, so a new pack with a dot needs its id in both places.
 */
const gifts = 'Win1/Shop/ShopGifts';

/** The tabs. The first two belong to the mall. */
const tabs = [
  { text: 'ui_shop_gold', page: mall, type: 1, point: 2 },
  { text: 'ui_shop_diamonds', page: mall, type: 2, point: 7 },
  { text: 'ui_shop_daily', page: gifts, type: 3, point: 4, dot: 100 },
  { text: 'ui_shop_weekly', page: gifts, type: 4, point: 5, dot: 101 },
  { text: 'ui_shop_monthly', page: gifts, type: 5, point: 186, dot: 102 },
  { text: 'ui_shop_cannon', page: 'Win1/Shop/ShopSteps', type: 6, point: 6 },
] as const;

/**
 * Size of the two main tabs. At x -46 and 46, a width of 88 leaves a gap of 4 between them.
 */
const main = { width: 88, height: 52, size: 23 } as const;

/** The shop with gold, diamonds and packs for money. */
export default prefab(
  ShopWinScript,
  ({ Window, Frame, Tabs, Tab, Pages, Count, Text, Bar, Faces, Button, Buy, Node, RedPoint, TimeLeft, Use }) => (
    <Window theme="everyday" title="new101" width={948}>
      <Text bind="labCurVipLevel" string="" size={24} outline={dark} fade={0xffd66e} width={78} height={32} x={-398} y={232} />
      <Bar bind="pbVip" look="gold" width={160} height={28} x={-276} y={232}>
        <Text bind="labPbVip" string="" size={22} outline={dark} width={150} height={28} y={1} />
      </Bar>
      <Text bind="labNextVipLevel" string="" size={24} outline={dark} fade={0xffd66e} width={78} height={32} x={-154} y={232} />
      <Count bind="coinLabel" icon="res/img/item/item_0" iconScale={0.52} width={236} x={130} y={232} />
      <Count bind="diamondLabel" icon="res/img/item/item_1" iconScale={0.52} width={168} x={352} y={232} />
      <Frame look="panel" width={190} height={296} x={-353} y={2} />
      <Tabs x={-353} y={174}>
        <Tab bindAll="mains" text="new101" {...main} x={-46} click={['onTagChecked', '0']} />
        <Tab bindAll="mains" text="game_1642" {...main} x={46} click={['onTagChecked', '1']}>
          <RedPoint ids={[100, 101, 102]} x={40} y={24} />
        </Tab>
      </Tabs>
      <Pages
        bind="pages"
        side
        tabHead={64}
        tabFoot={136}
        tabHeight={58}
        change="onPage"
        tabWidth={174}
        width={698}
        height={488}
        x={93}
        y={-42}
        tabs={tabs}
      />
      <Button text="ui_shop_more" look="blue" width={178} height={60} size={24} x={-353} y={-186} click="onMoreBtnClicked" />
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
  ),
);

export { answers } from './Shop/ShopMall';
