import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Awards } from '#common/items/awardItems';
import { FuncCfg } from '#data/FuncCfg';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';

/** A pack in three variants: for the first purchase, for the second, and for all later ones. */
export interface Tier {
  readonly variants: readonly { readonly goods: number; readonly awards: Awards }[];
  /** The index of the variant that is for sale. */
  readonly current: number;
}

/** Shows all variants of a pack. Only the current one can be bought. */
export class ZQLBItem extends RowBase<Tier> {
  readonly faces!: Faces[];
  readonly awards!: ItemStrip[];
  readonly title!: Label;
  readonly buy!: BuyButton;

  show({ variants, current }: Tier): void {
    this.faces.forEach((face, i) => {
      face.shown = i === current ? 'current' : 'other';
    });
    this.awards.forEach((strip, i) => {
      strip.fill(variants[i]?.awards, i !== current);
    });
    const goods = variants[current]?.goods ?? 0;
    this.title.string = `${FuncCfg.getMePay(goods)} ${i18nMgr._getLabel('game_1283')}`;
    this.buy.goods = goods;
  }
}
