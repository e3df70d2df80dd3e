import { ShopManager, ShopType } from '#common/charges/ShopManager';
import type { Countdown } from '#common/counters/Countdown';
import type { Pages, PageTab } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg, vipPoints } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { propsForSale } from './packs';
import { hasLooksForSale } from './ShopLooks';

/** `type`: a `ShopType`. */
export interface ShopTab extends PageTab {
  readonly type: number;
}

/** Pages that aren't there while nothing on them is for sale. */
const isOnSale: Readonly<Partial<Record<number, () => boolean>>> = {
  [ShopType.cannon]: () => StepPaymentData.getLastAllData().length > 0,
  [ShopType.looks]: hasLooksForSale,
  [ShopType.props]: () => propsForSale().length > 0,
};

/** Pages of packs; the others sell one thing at a time. */
const packPages: readonly number[] = [ShopType.daily, ShopType.weekly, ShopType.monthly, ShopType.cannon, ShopType.limited];

/** Gold, diamonds and packs for money, and how far the player is on the way to the next VIP level. */
export class ShopWinScript extends WinBase {
  readonly pages!: Pages;
  readonly coinLabel!: Label;
  readonly diamondLabel!: Label;
  readonly labCurVipLevel!: Label;
  readonly labNextVipLevel!: Label;
  readonly pbVip!: ProgressBar;
  readonly labPbVip!: Label;
  /** The free pack of the day, or how long it is until the next. */
  readonly gift!: Faces;
  readonly countdown!: Countdown;

  private type: number = ShopType.gold;

  /** The page that it opens with. */
  setShowType(type: number): void {
    this.type = type;
  }

  override onLoad(): void {
    const tabs = (this.pages.tabs as readonly ShopTab[]).filter(({ type }) => type === this.type || (isOnSale[type]?.() ?? true));
    const first = tabs.findIndex(({ type }) => type === this.type);
    this.pages.fill(tabs, Math.max(0, first));
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showMoney);
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_SHOP_VIP_INFO, this.showVip);
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_SHOP_GIFT_INFO, this.showGift);
    this.showMoney();
    this.showVip();
    this.showGift();
  }

  onPage({ type }: ShopTab): void {
    this.setTitle(packPages.includes(type) ? 'game_1642' : 'new101');
  }

  private showMoney(): void {
    this.coinLabel.string = fullNumber(PlayerRecord.Score());
    this.diamondLabel.string = fullNumber(PlayerRecord.Diamond());
  }

  private showVip(): void {
    const level = PlayerRecord.VipLevel();
    const isTop = PlayerRecord.isMaxVIp();
    const [have, need] = [FuncCfg.getCurRechangeMoney(), FuncCfg.getVipMoney()];
    this.labCurVipLevel.string = `VIP${level}`;
    this.labNextVipLevel.string = isTop ? '' : `VIP${level + 1}`;
    this.labPbVip.string = isTop ? 'Max' : `${have * vipPoints}/${need * vipPoints}`;
    this.pbVip.progress = isTop ? 1 : Math.min(1, have / need);
  }

  private showGift(): void {
    const isWaiting = ShopManager.instance.isFreeWaiting(ShopType.daily);
    this.gift.shown = isWaiting ? 'claim' : 'wait';
    if (!isWaiting) this.countdown.count(ShopManager.instance.comesAgain(ShopType.daily));
  }
}
