import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { ShopVouchers } from './ShopVouchers';

/** Opens when the player has too few vouchers. The list begins with the smallest pack that has enough. */
export class Win3CurrencyRecharge extends WinBase {
  readonly vouchers!: ShopVouchers;

  private needCount = 0;

  /** Sets how many vouchers are missing. */
  setNeedCounts(count: number): void {
    this.needCount = count;
  }

  override onEnterComplete(): void {
    this.vouchers.beginWith(this.needCount);
  }

  onVipPowerBtnClicked(): void {
    Mgr.showWin1('Win1VipPower');
  }
}
