/*
 * Fills one row of the shop from a `Pack`: picture, amount, bonus, mark and buy button. `GiftPack`
 * builds on `show` and adds its own parts afterwards.
 */
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { BuyButton } from '../../common/forms/BuyButton';
import { RowBase } from '../../common/forms/Rows';
import { setSpriteFrame } from '../../common/utils/loading';
import { fullNumber } from '../../GameUtils/func/numbers';
import { say } from '../../i18n/say';
import type { Pack } from './packs';

/** A pack of gold or diamonds. */
export class ShopPack extends RowBase<Pack> {
  readonly picture!: Sprite;
  readonly amount!: Label;
  /** What it would be without the bonus, struck out. */
  readonly base!: Label;
  readonly strike!: Node;
  readonly bonus!: Label;
  readonly mark!: Label;
  readonly buy!: BuyButton;

  show({ goods, picture, amount, item, base, percent, mark, isBought }: Pack): void {
    setSpriteFrame(this.picture, `res/ui/goods/${picture}`);
    this.amount.string = fullNumber(amount);
    // A bonus of 20 percent on a base of 0 shows no old amount, and neither does a base without a
    // bonus.
    this.base.string = percent > 0 && base > 0 ? fullNumber(base) : '';
    this.strike.active = this.base.string !== '';
    // The line reaches beyond the text: a label 60 wide gets a line of 68.
    this.strike.width = this.base.node.width + 8;
    showPlate(this.bonus, percent > 0);
    this.bonus.string = `+${percent}%`;
    showPlate(this.mark, mark !== undefined);
    // Without a mark the old text stays in the label, but its plate is hidden.
    if (mark) say(this.mark, mark);
    this.buy.goods = goods;
    // A pack counts as one piece, so a bought one has 0 left.
    this.buy.setLeft(isBought ? 0 : 1);
    if (item === 0) this.buy.showBonus(amount);
  }
}

/** The label lies on it. */
function showPlate({ node }: Label, isShown: boolean): void {
  // Switching the parent hides the plate and the label together.
  if (node.parent) node.parent.active = isShown;
}
