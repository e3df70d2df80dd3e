import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '../../../proto/messages';
import type { Rows } from '../../common/forms/Rows';
import { Mgr } from '../../common/Mgr';
import { PageBase } from '../../common/page/PageBase';
import { SaiJiInfoDate } from '../../common/season/SaiJiInfoDate';
import { ConfigTables } from '../../data/ConfigTables';
import { fullNumber } from '../../GameUtils/func/numbers';
import { say } from '../../i18n/say';
import type { SeasonGood } from './SJExchangeItemInfo';

/** The season's store. Everybody sees it; its goods are for who has the deluxe pass. */
export class SJExchangeInfo extends PageBase {
  readonly numLabel!: Label;
  readonly list!: Rows<SeasonGood>;
  readonly buyLab!: Label;

  private points = 0;

  override onLoad(): void {
    this.asks('ZhanLingShopInfoResp', (store) => this.show(store));
    this.earns('ZhanLingShopConvertReq', undefined, {
      refusals: { 1: 'server_30', 2: 'server_38', 3: 'tip_23' },
      show: SaiJiInfoDate.showRewardWin,
    });
  }

  onBtnBuyClicked({ id, price }: SeasonGood): void {
    if (this.points < price) Mgr.alertTxt('server_26');
    else if (SaiJiInfoDate.saiJiInfo?.GotGls) this.sends('ZhanLingShopConvertReq', { ID: id });
    else SaiJiInfoDate.showOffer();
  }

  onBuyBtnClicked(): void {
    SaiJiInfoDate.showOffer();
  }

  private show({ ShopIntegral = 0, Info }: ResponseOf<'ZhanLingShopInfoResp'>): void {
    const { CurLevel = 0, GotGls } = SaiJiInfoDate.saiJiInfo ?? {};
    this.points = ShopIntegral;
    this.numLabel.string = fullNumber(ShopIntegral);
    say(this.buyLab, GotGls ? 'game_1293' : 'game_1291');
    const hadOf = (id: number) => Info.find(({ ID }) => ID === id)?.ConvertTimes ?? 0;
    this.list.fill(
      ConfigTables.find('CfgWarExchange').map(({ ID, Times, Grade, Price, Goods }) => ({
        id: ID,
        award: Goods,
        price: Price,
        left: Times - hadOf(ID),
        level: CurLevel < Grade ? Grade : 0,
      })),
    );
  }
}
