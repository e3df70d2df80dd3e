import { ShopType } from '#common/charges/ShopManager';
import { PageBase } from '#common/page/PageBase';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { OfferPager } from './OfferPager';
import { giftPacks } from './packs';

/** What can still be bought of the day's and of the week's packs, the best first. */
export class ShopLimited extends PageBase {
  readonly day!: OfferPager;
  readonly week!: OfferPager;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_SHOP_GIFT_INFO, this.fill);
    this.fill();
  }

  private fill(): void {
    this.day.offer(deals(ShopType.daily));
    this.week.offer(deals(ShopType.weekly));
  }
}

/** Nobody has to be shown that something is free. */
function deals(type: number) {
  const packs = giftPacks(type).filter(({ isFree }) => !isFree);
  const left = packs.filter(({ isLeft }) => isLeft);
  return left.length > 0 ? left : packs;
}
