import { ShopManager, ShopType } from '#common/charges/ShopManager';
import type { Countdown } from '#common/counters/Countdown';
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { StepPaymentData } from '#data/StepPaymentData';
import type { Node } from '#engine/Node';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import type { OfferPager } from './OfferPager';
import { giftPacks } from './packs';
import type { ShopTab } from './ShopWinScript';

const DAY = 86_400;
/** Pages that count down to the next free pack. For daily packs, the shop window itself does this. */
const counted: readonly number[] = [ShopType.weekly, ShopType.monthly];

/** Packs that can be bought once a day, once a week or once a month, and the packs that raise the cannon's multiple step by step. */
export class ShopGifts extends PageBase {
  readonly packs!: Rows<Pack>;
  /** The packs that can be bought now, one at a time. */
  readonly next?: OfferPager;
  /** The time until the packs can be bought again. */
  readonly again!: Countdown;
  /** Shown instead of the countdown for the cannon's packs, which can be bought only once. */
  readonly once!: Node;

  private type: number = ShopType.daily;

  setTab({ type }: ShopTab): void {
    this.type = type;
    if (this.life.loaded) this.show();
  }

  override onLoad(): void {
    this.again.write = (seconds) => (seconds > DAY ? i18nMgr._getLabel('common_22', [Math.floor(seconds / DAY)]) : fmtSecToHHMMSS(seconds));
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_SHOP_GIFT_INFO, (type: number) => {
      if (type === this.type) this.show();
    });
    if (this.next) this.next.ordered = (pack) => this.onOrdered(pack);
    this.show();
  }

  /** Called by the button that orders a pack. */
  onOrdered(pack: Pack): void {
    if (this.type === ShopType.cannon) StepPaymentData.setPaymentId(pack.goods);
  }

  private show(): void {
    const packs = giftPacks(this.type);
    this.packs.fill(packs);
    this.next?.offer(packs.filter(({ isLeft, locked }) => isLeft && !locked));
    const isAwaited = counted.includes(this.type) && !ShopManager.instance.isFreeWaiting(this.type);
    this.again.node.active = isAwaited;
    this.once.active = this.type === ShopType.cannon;
    if (isAwaited) this.again.count(ShopManager.instance.comesAgain(this.type));
  }
}
