import { ShopType } from '#common/charges/ShopManager';
import { PageBase } from '#common/page/PageBase';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { OfferPager } from './OfferPager';
import { giftPacks } from './packs';

/** Shows the daily and weekly packs that can still be bought, the best first. */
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

/** Packs of this type. Free ones are left out, because this page is meant to sell. */
function deals(type: number) {
  const packs = giftPacks(type).filter(({ isFree }) => !isFree);
  const left = packs.filter(({ isLeft }) => isLeft);
  return left.length > 0 ? left : packs;
}
