/*
 * Combines three sources into the season's store: the goods from the config table, the points and
 * past purchases from the store's reply, and the level and pass from SaiJiInfoDate. show redraws
 * everything from them, and runs after a store reply as well as after a change of the season's
 * info.
 */
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { ConfigTables } from '#data/ConfigTables';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { SeasonGood } from './SJExchangeItemInfo';

/** The season's store. Every player can see it, but only owners of the deluxe pass can buy. */
export class SJExchangeInfo extends PageBase {
  readonly numLabel!: Label;
  readonly list!: Rows<SeasonGood>;
  readonly buyLab!: Label;
  /** Says what the player needs: the pass or points, or that the points have to be spent in time. */
  readonly hint!: Label;

  /**
   * Starts empty, so that show also works when the season's info changes before the store has
   * answered.
   */
  private store: ResponseOf<'ZhanLingShopInfoResp'> = { Info: [] };

  override onLoad(): void {
    this.asks('ZhanLingShopInfoResp', (store) => {
      this.store = store;
      this.show();
    });
    // A new level or a pass can unlock goods.
    LNotificationCenter.addObserver(this, NotifyKey.ZLINFO_UPDATE, this.show);
    this.earns('ZhanLingShopConvertReq', undefined, {
      refusals: { tooOften: 'server_30', tooFew: 'server_38', refused: 'tip_23' },
      show: SaiJiInfoDate.showRewardWin,
    });
  }

  /**
   * Points are checked before the pass: a player short of both gets the message about points, and
   * the offer of the pass appears only when the points suffice.
   */
  onBtnBuyClicked({ id, price }: SeasonGood): void {
    if ((this.store.ShopIntegral ?? 0) < price) Mgr.alertTxt('server_26');
    else if (SaiJiInfoDate.saiJiInfo?.GotGls) this.sends('ZhanLingShopConvertReq', { ID: id });
    else SaiJiInfoDate.showOffer();
  }

  onBuyBtnClicked(): void {
    SaiJiInfoDate.showOffer();
  }

  private show(): void {
    const { ShopIntegral = 0, Info } = this.store;
    // Without season info, the player counts as level 0 without a pass.
    const { CurLevel = 0, GotGls } = SaiJiInfoDate.saiJiInfo ?? {};
    this.numLabel.string = fullNumber(ShopIntegral);
    say(this.buyLab, GotGls ? 'game_1293' : 'game_1291');
    say(this.hint, !GotGls ? 'game_1298' : ShopIntegral > 0 ? 'season_store_spend' : 'season_store_points');
    // Goods that the reply doesn't list have not been bought yet.
    const hadOf = (id: number) => Info.find(({ ID }) => ID === id)?.ConvertTimes ?? 0;
    // Of 5 allowed purchases with 2 made, 3 are left. The level is set only while it locks the
    // item: grade 5 gives 5 at level 3, but 0 from level 5 on.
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
