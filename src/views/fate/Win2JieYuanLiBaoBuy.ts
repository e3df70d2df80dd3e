import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';

const goods = 8380;

/** Sells one pack with all items that can be put into the day's pool of fate. */
export class Win2JieYuanLiBaoBuy extends WinBase {
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    const pack = FuncCfg.getPaymentCfgById(goods);
    if (pack) this.list.fill([{ ...packFrom(pack), note: '投入道具，明日可瓜分对应奖励' }]);
  }
}
