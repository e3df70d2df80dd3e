/*
 * Fills a page for a single item from the first row of `propsForSale`. That row supplies the item,
 * its amount, the note on added stones and the id that the buy button sells. All of it is set
 * once, on loading.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import type { CommProp } from '#common/items/CommProp';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { propsForSale } from './packs';
import { stonesNote } from './stonesNote';

/** Sells the only item that can be bought with money. */
export class ShopProp extends PageBase {
  readonly item!: CommProp;
  readonly title!: Label;
  readonly text!: Label;
  readonly stones!: RichText;
  readonly buy!: BuyButton;

  override onLoad(): void {
    const [goods] = propsForSale();
    // Without a row, the labels and the buy button stay untouched.
    if (!goods) return;
    const [id, num] = goods.FirstGet;
    // An item that the table doesn't know gets empty words instead of stopping the page.
    const { Name = '', Description = '' } = FuncCfg.getItemDataByID(id) ?? {};
    this.item.setData({ id });
    this.title.string = `${i18nMgr._getLabel(Name)} ×${num}`;
    say(this.text, Description);
    this.stones.string = stonesNote(goods.add_prize_qh ?? 0);
    this.buy.goods = goods.ID;
  }
}
