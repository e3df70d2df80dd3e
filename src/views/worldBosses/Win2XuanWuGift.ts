import type { Pack } from '#common/forms/PackCard';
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
      packs.map(({ id, gift_title_res, gift_desc1, gift_desc2, prize }) => ({
        goods: id,
        title: gift_title_res,
        note: [gift_desc1, gift_desc2].map((key) => i18nMgr._getLabel(key)).join('\n'),
        awards: prize as [number, number][],
      })),
    );
  }
}
