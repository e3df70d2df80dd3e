/*
 * Builds the offers from the server's configuration and exchange counts, then splits them: the
 * first becomes the featured offer with its own labels and button, and the others fill the list if
 * the player's VIP level allows. Both ways of buying end in `onExchange`, which checks the daily
 * limit and the tokens before it sends the request. A player who is short of tokens is told which
 * activity brings them.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { imgItemEx } from '#common/res/items';
import { ActivityData } from '#data/ActivityData';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { activityRow } from '#rules/activities';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';
import { traded } from './holdings';

const activity = { ActivityID: 3028 };
/** The activity that brings tokens. */
const source = activityRow('collect');
/**
 * Stands for "no daily limit", both in `DailyLimit` from the server and in `left`.
 */
const endless = -1;

interface Good extends Offer {
  readonly id: number;
  readonly price: number;
  /** How often the player can still buy it today. */
  readonly left: number;
}

/** Sells goods for the year's tokens. The best one is shown in full size. */
export class Activity3028 extends ActivityPage {
  readonly numLabel!: Label;
  readonly list!: Rows<Good>;
  readonly best!: Node;
  readonly nameLab!: Label;
  readonly leftNumLabel!: Label;
  readonly priceLabel!: Label;
  readonly exchange!: Button;

  /**
   * Stays null until the server has answered with at least one offer, and until then the featured
   * button does nothing.
   */
  private featured: Good | null = null;

  override onLoad(): void {
    this.asks('GetYearExhangeInfoReq', (reply) => this.show(reply), activity);
    this.earns('ExchangeYearGiftAwardReq', ({ CfgAwards, LeftPropCounts }) => traded(CfgAwards, LeftPropCounts));
  }

  override onEnable(): void {
    this.numLabel.string = `${BagData.getItemCnt(ItemId.NewYearToken)}`;
  }

  onExchangeBtnClicked(): void {
    if (this.featured) this.onExchange(this.featured);
  }

  onExchange({ id, price, left }: Good): void {
    // `endless` has to be ruled out first, because -1 would also pass the test for nothing left.
    if (left !== endless && left <= 0) Mgr.alertTxt('今日该礼品已兑空，请明日再试！');
    else if (BagData.getItemCnt(ItemId.NewYearToken) < price) this.tellSource();
    else this.sends('ExchangeYearGiftAwardReq', { ...activity, AwardID: id });
  }

  private tellSource(): void {
    const [token, where] = [
      FuncCfg.getItemDataByID(ItemId.NewYearToken)?.Name,
      ActivityData.getActivityListById(source.id ?? 0)?.ActivityName,
    ];
    // The activity's name from the server's list goes before the title in the rules. Both names
    // are looked up as labels before they are put into the message.
    Mgr.alertTxt(
      'tokens_lack',
      [token, where ?? source.title].map((key) => i18nMgr._getLabel(key ?? '')),
    );
  }

  private show({ CfgData, infos }: ResponseOf<'GetYearExhangeInfoReq'>): void {
    // Draws the token count again, since it may have changed between opening the page and this
    // answer.
    this.onEnable();
    const has = BagData.getItemCnt(ItemId.NewYearToken);
    const goods = CfgData.map(({ ID = 0, Price = 0, DailyLimit = 0, Award }, i): Good => {
      // Counts are matched by position. With a limit of 5 and 2 done, 3 are left; with a limit of
      // -1, `left` stays -1 and the row gets no limit to show.
      const done = infos[i]?.Counts ?? 0;
      const isEndless = DailyLimit === endless;
      return {
        id: ID,
        price: Price,
        left: isEndless ? endless : DailyLimit - done,
        cost: [ItemId.NewYearToken, Price],
        have: has,
        awards: Award,
        ...(isEndless ? {} : { limit: [done, DailyLimit], isTold: true }),
      };
    });
    const vip = PlayerRecord.VipLevel();
    // `goods` has one entry for each entry of `CfgData` in the same order, so `i` fits both.
    // Filtering before this point would break that. The first offer is left out here and is
    // featured whatever VIP level it needs.
    this.list.fill(goods.filter((_, i) => i > 0 && (CfgData[i]?.NeedVip ?? 0) <= vip));
    this.feature(goods[0], CfgData[0]?.Award?.ID);
  }

  /** Shows the best offer, a cannon or wings, in full size. */
  private feature(good: Good | undefined, item: number | undefined): void {
    this.featured = good ?? null;
    this.best.active = good !== undefined;
    // Without an offer the whole display is hidden, so its old labels don't matter.
    if (!good || item === undefined) return;
    imgItemEx(this.best, item);
    say(this.nameLab, BagData.getCannonCfg(item)?.Name ?? '');
    const isOwned = BagData.hasLook(item);
    // A cannon or wings that the player already has can't be bought again here, even if the daily
    // limit would allow it.
    this.exchange.interactable = !isOwned;
    if (isOwned) say(this.leftNumLabel, 'tip_383');
    else say(this.leftNumLabel, good.left === endless ? '' : 'trade_left', good.left);
    this.priceLabel.string = `${good.price}`;
  }
}
