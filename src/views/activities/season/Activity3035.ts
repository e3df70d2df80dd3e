/*
 * Fills a shop page whose goods cost event tokens. An answer with the exchange info puts the token
 * balance into BagData and the exchanges made so far into `taken`, and then show() builds the rows
 * from both, from the goods table and from the configured list of goods on sale. Changing the tab
 * redraws from this kept state without sending anything. A click on a good checks the player's
 * level and cannon before the exchange is sent.
 */
import type { Countdown } from '#common/counters/Countdown';
import type { Offer } from '#common/forms/BarterOffer';
import type { PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { awardsGiven } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { ActivityData } from '#data/ActivityData';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { seasonText } from '#data/seasonEvent';
import { UserConfigData } from '#data/UserConfigData';
import { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { type ActivityTab, sayPeriod } from '../ActivityTab';
import type { SeasonHead } from './SeasonHead';

interface Good extends Offer {
  readonly id: number;
  readonly vip: number;
  readonly cannon: number;
}

/** Seconds after the event for which the shop stays open. */
const stays = 86_400;
/** The tab with the goods of type 1. The other one has those of type 2. */
const common = 'game_91';

/** Sells goods for the season's currency, in two lists. */
export class Activity3035 extends PageBase {
  readonly head!: SeasonHead;
  readonly numLab!: Label;
  readonly cutDownLab!: Countdown;
  readonly list!: Rows<Good>;

  private type = 2;
  /**
   * Replaced as a whole by each answer. While it is empty, goods appear with their full limit
   * left.
   */
  private taken: ResponseOf<'SummerExchangeInfoResp'>['ExchangeInfos'] = [];

  setTab({ activity }: ActivityTab): void {
    sayPeriod(this.head.timeLabel, activity);
    // With an EndTime of 1,000,000 the countdown gets 1,086,400.
    this.cutDownLab.count((activity.EndTime ?? 0) + stays);
  }

  override onLoad(): void {
    const icon = this.numLab.node.parent?.getChildByName('icon')?.getComponent(Sprite);
    if (icon) setSpriteFrame(icon, resPaths.imgItemPath(ItemId.EventTokens));
    this.asks('SummerExchangeInfoResp', ({ LeftProp, ExchangeInfos }) => {
      const tokens = LeftProp?.Info.find(({ ID }) => ID === ItemId.EventTokens);
      // Must come before show(), which reads the balance back from BagData. An answer that doesn't
      // list the tokens leaves the known balance as it is.
      if (tokens) BagData.setItemCnt(ItemId.EventTokens, tokens.Counts ?? 0);
      this.taken = ExchangeInfos;
      this.show();
    });
    this.earns('SummerExchangeReq', awardsGiven);
  }

  onTab({ text }: PageTab): void {
    // Any text but `common` selects type 2, which is also the type before the first tab is chosen.
    this.type = text === common ? 1 : 2;
    this.show();
  }

  onExchange({ id, vip, cannon }: Good): void {
    // These two limits don't close a row, so they are checked here. A player who misses both is
    // told only about the VIP level.
    if (PlayerRecord.VipLevel() < vip) Mgr.alertTxt('game_241', [vip]);
    else if (PlayerRecord.Cannon() < cannon) Mgr.alertTxt('game_242', [cannon]);
    else this.sends('SummerExchangeReq', { ExchangeID: id });
  }

  onTipBtnClicked(): void {
    Mgr.showWin2RankHuanlezhaRule(seasonText('season_shop_rules'), '', 'festival');
  }

  private show(): void {
    const has = BagData.getItemCnt(ItemId.EventTokens);
    const sold = UserConfigData.getControllerList<number>('CurrencyActivityPrize');
    this.numLab.string = `${has}`;
    // A good needs both its number in the configured list and the type of the tab. Sorting works
    // on the array made by filter(), so the shared table keeps its order.
    this.list.fill(
      ActivityData.getActiveList(3035)
        .filter(({ Id = 0, type }) => sold.includes(Id) && type === this.type)
        .sort((a, b) => (a.Id ?? 0) - (b.Id ?? 0))
        .map(({ Id = 0, Value = 0, Item: [cost = [ItemId.EventTokens, 0]] = [], Award, NeedVip = 0, NeedCannon = 0 }): Good => {
          // A limit of 5 with 2 exchanges leaves 3. A good that `taken` doesn't list counts as
          // never exchanged. At 0 left, or with fewer tokens than the cost, the row is closed.
          const left = Value - (this.taken.find(({ ExchangeID }) => ExchangeID === Id)?.Count ?? 0);
          return {
            id: Id,
            cost,
            have: has,
            awards: Award,
            title: i18nMgr._getLabel('game_149', [left]),
            verb: left > 0 ? 'game_147' : 'game_148',
            isClosed: left <= 0 || has < cost[1],
            vip: NeedVip,
            cannon: NeedCannon,
          };
        }),
    );
  }
}
