/*
 * Fills one row with a prize of the chest: the item with its light effect and, beside it, the
 * text; winner rows reuse it.
 */
import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import type { BoxPrize } from '#data/boxPrizes';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';

/** A prize from the dragon's chest, with its amount. */
export class ChestPrize extends RowBase<BoxPrize> {
  readonly item!: CommProp;
  readonly words!: Label;

  show({ item, text, light }: BoxPrize): void {
    this.item.setData({ id: item, effId: light }, true);
    say(this.words, text);
  }
}
