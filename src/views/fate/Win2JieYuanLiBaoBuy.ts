import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { prizeOf } from '#rules/offerPrize';

const goods = 8380;

/** Sells one pack with all items that can be put into the day's pool of fate. */
export class Win2JieYuanLiBaoBuy extends WinBase {
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    const pack = FuncCfg.getPaymentCfgById(goods);
    if (pack) this.list.fill([{ goods, title: pack.gift_title_res, awards: prizeOf(pack), note: '投入道具，明日可瓜分对应奖励' }]);
  }
}
