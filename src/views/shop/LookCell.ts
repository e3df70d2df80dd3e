/*
 * Adds the shop's part to a wardrobe cell: the time left and the 'owned' face for something the
 * player has, or the 'locked' face and no time. The price is set in both cases.
 */
import type { Price } from '#common/forms/Price';
import { CannonData } from '#data/CannonData';
import type { Faces } from '#GamePrefab/Faces';
import { getPayId } from '#rules/shop/payId';
import { WearCell } from '../bag/WearCell';
import { timeLeft } from '../bag/wearables';
import type { LookForSale } from './ShopLooks';

/** A cannon or a wing for sale. */
export class LookCell extends WearCell {
  readonly state!: Faces;
  readonly price!: Price;

  protected showState({ row, goods }: LookForSale): void {
    const isOwned = CannonData.chkIsValid(row);
    this.timeLabel.string = isOwned ? timeLeft(row) : '';
    this.state.shown = isOwned ? 'owned' : 'locked';
    // `false` asks for the normal price. `ShopLooks` passes its seven-day toggle in this place.
    this.price.goods = getPayId(goods.ID, false);
  }
}
