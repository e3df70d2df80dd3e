/*
 * Lists the sets that can be exchanged, joining the activity's own entries with the counts the
 * server reports for them. A tap on a set is checked here against its limit and the player's items
 * before the request is sent. The answer passes through `traded`, which corrects the amounts held
 * before the awards are added.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Rows } from '#common/forms/Rows';
import { ownedOf } from '#common/items/purse';
import { Mgr } from '#common/Mgr';
import { ActivityData } from '#data/ActivityData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { ActivityPage } from '../ActivityPage';
import { traded } from './holdings';

const activity = { ActivityID: 3027 };
const tokenShop = 3028;

interface GoodsSet extends Offer {
  readonly id: number;
  readonly cost: readonly (readonly [id: number, count: number])[];
  readonly limit: readonly [done: number, allowed: number];
}

/** Exchanges sets of items from the sea for tokens. The next page sells valuable goods for these tokens. */
export class Activity3027 extends ActivityPage {
  readonly list!: Rows<GoodsSet>;

  override onLoad(): void {
    this.asks('GetYearExhangeInfoReq', (reply) => this.show(reply), activity);
    // `traded` sets each final amount less what was won, because `earns` adds the awards
    // afterwards: with 7 left and 2 of them won, it sets 5 first.
    this.earns('ExchangeYearGiftAwardReq', ({ CfgAwards, LeftPropCounts }) => traded(CfgAwards, LeftPropCounts));
  }

  onExchange({ id, cost, limit: [done, allowed] }: GoodsSet): void {
    // Amounts are read again on each tap, so `have`, taken when the list was filled, decides
    // nothing here.
    if (done >= allowed) Mgr.alertTxt('达到兑换上限');
    else if (cost.some(([item, count]) => ownedOf(item) < count)) Mgr.alertTxt('道具数量不足');
    else this.sends('ExchangeYearGiftAwardReq', { ...activity, AwardID: id });
  }

  onExchangeBtnClicked(): void {
    LNotificationCenter.postNotification(NotifyKey.ChangeActivity, tokenShop);
  }

  private show({ infos }: ResponseOf<'GetYearExhangeInfoReq'>): void {
    const sets = ActivityData.getActiveList(activity.ActivityID).map(({ Value = 0, Item = [], Award }, i): GoodsSet => {
      // `infos` is matched by position, so it must have the order of the activity's list. Without
      // an entry, the index serves as the ID and nothing counts as exchanged.
      const { ID = i, Counts = 0 } = infos[i] ?? {};
      return { id: ID, cost: Item, have: Item.map(([item]) => ownedOf(item)), awards: Award, limit: [Counts, Value], isTold: true };
    });
    this.list.fill(sets);
  }
}
