import type { Countdown } from '#common/counters/Countdown';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { type FlashPack, flashPacks } from '#data/vipGifts';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';

/** Sells one pack for each VIP level, for a limited time. */
export class VipGiftScr extends PageBase {
  readonly list!: Rows<FlashPack>;
  /** The time until there are new packs. */
  readonly time!: Countdown;

  override onLoad(): void {
    this.time.write = (seconds) => `${i18nMgr._getLabel('tip_331')}\n${fmtSecToLnDHM(seconds)}`;
    this.asks('VipGiftBagInfoResp', ({ Countdown = 0, Info }) => {
      this.list.fill(flashPacks(Info));
      this.time.count(GlobalTimer.endOf(Countdown), () => this.refresh());
    });
  }
}
