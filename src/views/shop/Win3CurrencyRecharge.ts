import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { ShopVouchers } from './ShopVouchers';

/** Opens where vouchers are missing, and begins with the smallest pack that is enough. */
export class Win3CurrencyRecharge extends WinBase {
  readonly vouchers!: ShopVouchers;

  private needCount = 0;

  /** For the opener: how many vouchers are missing. */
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
