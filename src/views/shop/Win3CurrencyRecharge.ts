import type { Label } from '#engine/text/Label';
import type { Pack } from '../../common/forms/PackCard';
import type { Rows } from '../../common/forms/Rows';
import { Mgr } from '../../common/Mgr';
import { WinBase } from '../../common/windows/WinBase';
import { PlayerRecord } from '../../data/PlayerRecord';
import { fullNumber } from '../../GameUtils/func/numbers';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { NotifyKey } from '../../GameUtils/NotifyKey';
import { voucherPacks } from './packs';

/** Sells vouchers, and begins with the smallest pack that is enough for what the player wants to buy. */
export class Win3CurrencyRecharge extends WinBase {
  readonly owned!: Label;
  readonly list!: Rows<Pack>;

  private needCount = 0;

  /** For the opener: how many vouchers are missing. */
  setNeedCounts(count: number): void {
    this.needCount = count;
  }

  override onLoad(): void {
    const packs = voucherPacks();
    this.list.fill(packs);
    this.list.scrollTo(
      Math.max(
        0,
        packs.findIndex(({ heap }) => (heap?.[2] ?? 0) >= this.needCount),
      ),
    );
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showOwned);
    this.showOwned();
  }

  onVipPowerBtnClicked(): void {
    Mgr.showWin1('Win1VipPower');
  }

  private showOwned(): void {
    this.owned.string = fullNumber(PlayerRecord.SMoney());
  }
}
