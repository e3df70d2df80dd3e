/*
 * Trades the season's currency for goods, in two tabs under the season's shared head. The tabs
 * take 340 of the left half, which leaves the right for the balance, the time left and the help
 * button in the same line. The goods are named by the settings in the sample, and the reply adds
 * the balance and past exchanges.
 */
import { UserConfigData } from '#data/UserConfigData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Activity3035 } from '#views/activities/season/Activity3035';
import seasonHead from './seasonHead';

/** A shop for the currency of the season's event, with special goods and usual ones. */
export default prefab(Activity3035, ({ Barter, Count, Page, Pages, Help, TimeLeft, Use }) => (
  <Page theme="festival">
    <Use prefab={seasonHead} bind="head" y={200} />
    <Pages
      panel={false}
      tabs={[{ text: 'game_90' }, { text: 'game_91' }]}
      change="onTab"
      tabWidth={170}
      width={360}
      height={330}
      x={-180}
      y={-102}
    />
    <Count bind="numLab" icon="res/img/item/item_5" iconScale={0.56} string="0" width={130} x={86} y={102} />
    <TimeLeft bind="cutDownLab" shape="days" width={170} x={234} y={102} />
    <Help scale={0.8} x={342} y={102} click="onTipBtnClicked" />
    <Barter bind="list" buy="onExchange" width={726} height={332} y={-98} />
  </Page>
));

export const sample = () =>
  UserConfigData.setTotalController({
    CurrencyActivityRes: [1, 1, 10227, 10314, 'carnival_summer_token', 'carnival_summer_about', 'carnival_summer'],
    CurrencyActivityPrize: [101, 111, 121, 122, 123, 124, 125, 201, 202, 203],
  });

export const answers: Answers = {
  // The balance is 1860 tokens. Just one exchange is listed, 122, which is among the ids in
  // CurrencyActivityPrize; the others have no entry here.
  SummerExchangeInfoResp: () => ({
    LeftProp: { Info: [{ ID: ItemId.EventTokens, Counts: 1860 }] },
    ExchangeInfos: [{ ExchangeID: 122, Count: 2 }],
  }),
};
