import type { Countdown } from '#common/counters/Countdown';
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prizeOf } from '#rules/offerPrize';

const goods = 8388;

/** The dragon girl's surprise: a pack that is for sale for a short time once a day. The window closes when it is bought or over. */
export class Win1JingXiLB extends WinBase {
  readonly timeLabel!: Countdown;
  readonly awards!: ItemStrip;
  readonly buy!: BuyButton;

  override onLoad(): void {
    const pack = FuncCfg.getPaymentCfgById(goods);
    this.awards.fill(pack && prizeOf(pack));
    this.asks('LongnvSurpriseGiftResp', ({ LeftSeconds = 0 }) => {
      if (LeftSeconds > 0) this.timeLabel.count(GlobalTimer.getServerTimeM() + LeftSeconds, this.close);
      else this.close();
    });
  }
}
