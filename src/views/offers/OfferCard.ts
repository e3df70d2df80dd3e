/*
 * Sorts an offer's prizes into three places: gold becomes a number, counted items fill a strip,
 * and the prize with a count of 0 is shown as the right. The button then gets the offer's id and
 * whether it can still be bought.
 */
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { BuyButton } from '../../common/forms/BuyButton';
import type { ItemStrip } from '../../common/forms/ItemStrip';
import { Res } from '../../common/res/Res';
import { setSpriteFrame } from '../../common/utils/loading';
import { FuncCfg } from '../../data/FuncCfg';
import { gold } from '../../data/money';
import { prizeCount, prizeOf } from '../../data/offerPrize';
import type { OfferRow } from '../../data/rows/offers';
import { fullNumber } from '../../GameUtils/func/numbers';
import { say } from '../../i18n/say';

/** Gold, items, and a right that lasts for the day. */
export class OfferCard extends Component {
  readonly title!: Label;
  readonly gold!: Label;
  readonly items!: ItemStrip;
  /** What costs nothing from then on. */
  readonly right!: Sprite;
  readonly rightName!: Label;
  readonly buy!: BuyButton;

  show(offer: OfferRow, isBought: boolean): void {
    const awards = prizeOf(offer);
    // Of [[gold, 5000], [12, 3], [40, 0]] the right is 40. If no count is 0, it falls back to item
    // 0.
    const [right = 0] = awards.find(([, count]) => count === 0) ?? [];
    say(this.title, offer.gift_title_res);
    this.gold.string = fullNumber(prizeCount(offer, gold));
    // Leaves only [12, 3] in that example, since the other two have places of their own.
    this.items.fill(awards.filter(([item, count]) => item !== gold && count > 0));
    setSpriteFrame(this.right, Res.imgItemPath(right));
    say(this.rightName, FuncCfg.getItemDataByID(right)?.Description ?? '');
    this.buy.goods = offer.id;
    this.buy.setLeft(isBought ? 0 : 1);
  }
}
