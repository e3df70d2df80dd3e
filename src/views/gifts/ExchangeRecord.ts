/*
 * Fills one row in the list of redeemed gifts. Each call of `show` sets every label and node anew,
 * with defaults for fields that the record lacks.
 */
import { RowBase } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

export type Redeemed = ResponseOf<'GiftExchangeRecord'>['Info'][number];

/** Something that the player has redeemed, and whether it has been sent. */
export class ExchangeRecord extends RowBase<Redeemed> {
  readonly order!: Label;
  readonly time!: Label;
  readonly title!: Label;
  readonly status!: Faces;
  readonly stripe!: Node;
  readonly look!: Node;

  show({ OrderID = '', Time = '', Titile = '', Status = 0, CardID }: Redeemed, index: number): void {
    this.order.string = OrderID;
    this.time.string = Time;
    say(this.title, Titile);
    // A missing status counts as 0, which is accepted but not sent.
    this.status.shown = Status === 0 ? 'accepted' : 'sent';
    this.stripe.active = index % 2 === 0;
    // There is only something to look at once a gift with a card has been sent.
    this.look.active = Boolean(CardID) && Status !== 0;
  }
}
