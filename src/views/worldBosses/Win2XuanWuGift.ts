import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { i18nMgr } from '#i18n/i18nMgr';
import { OfferFamily } from '#rules/OfferFamily';

/** Sells two packs for the hunt of the black tortoise. Players who buy both get more. */
export class Win2XuanWuGift extends WinBase {
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    const packs = FuncCfg.getPaymentCfg(OfferFamily.Tortoise).slice(0, 2);
    this.list.fill(
      packs.map((pack) => ({
        ...packFrom(pack),
        note: [pack.gift_desc1, pack.gift_desc2].map((key) => i18nMgr._getLabel(key)).join('\n'),
      })),
    );
  }
}
