import { CannonData } from '#data/CannonData';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import { shopPrice } from './obtaining';
import { WearCell } from './WearCell';
import { timeLeft, type Wearable } from './wearables';

/** A cannon or a wing in the bag. If the player doesn't have it, the card says how to get it. */
export class WingItemScr extends WearCell {
  readonly btnTypes!: Faces;
  readonly price!: Label;
  readonly way!: Label;

  protected showState({ row, isWorn }: Wearable): void {
    const price = shopPrice(row);
    this.timeLabel.string = row.isHave ? timeLeft(row) : '';
    if (isWorn) this.btnTypes.shown = 'worn';
    else if (CannonData.chkIsValid(row)) this.btnTypes.shown = 'owned';
    else this.btnTypes.shown = price ? 'shop' : 'other';
    this.price.string = price;
    say(this.way, row.GetType);
  }
}
