/*
 * Fills one offer card from a table row. The row's prizes are pairs of item and count, which show
 * splits three ways: item 0 is the gold, other items with a positive count go to the strip, and an
 * entry with count 0 names the right.
 */
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { BuyButton } from '../../../common/forms/BuyButton';
import type { ItemStrip } from '../../../common/forms/ItemStrip';
import { Res } from '../../../common/Res';
import { changleBigNum } from '../../../common/utilFunc/numbers';
import { setSpriteFrame } from '../../../common/utils/loading';
import { FuncCfg } from '../../../data/FuncCfg';
import type { OfferRow } from '../../../data/rows/offers';
import { say } from '../../../i18n/say';

/** Gold, items, and a right that lasts for the day. */
export class OfferCard extends Component {
  readonly title!: Label;
  readonly gold!: Label;
  readonly items!: ItemStrip;
  /** What costs nothing from then on. */
  readonly right!: Sprite;
  readonly rightName!: Label;
  readonly buy!: BuyButton;

  show({ id, prize, gift_title_res }: OfferRow, isBought: boolean): void {
    const awards = prize.map(([item, count]) => [item, Number(count)] as const);
    // With the prizes [0, 200000], [7, 3] and [12, 0], the right is 12. If no entry has count 0,
    // the right falls back to 0.
    const [right = 0] = awards.find(([, count]) => count === 0) ?? [];
    say(this.title, gift_title_res);
    this.gold.string = changleBigNum(awards.find(([item]) => item === 0)?.[1] ?? 0);
    this.items.fill(awards.filter(([item, count]) => item !== 0 && count > 0));
    setSpriteFrame(this.right, Res.imgItemPath(right));
    say(this.rightName, FuncCfg.getItemDataByID(right)?.Description ?? '');
    this.buy.goods = id;
    // The offer can be bought once, so what is left is 1 or 0.
    this.buy.setLeft(isBought ? 0 : 1);
  }
}
