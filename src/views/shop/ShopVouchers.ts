import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { voucherPacks } from './packs';

/** Sells vouchers and shows how many the player has. */
export class ShopVouchers extends PageBase {
  readonly owned!: Label;
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    this.list.fill(voucherPacks());
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showOwned);
    this.showOwned();
  }

  /** Scrolls to the smallest pack with at least so many vouchers, or to the first pack if there is none. */
  beginWith(count: number): void {
    this.list.scrollTo(
      Math.max(
        0,
        voucherPacks().findIndex(({ heap }) => (heap?.[2] ?? 0) >= count),
      ),
    );
  }

  private showOwned(): void {
    this.owned.string = fullNumber(PlayerRecord.SMoney());
  }
}
