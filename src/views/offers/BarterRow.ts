/*
 * Fills a row with an item, its price in diamonds and the purchases used up today. The pay button
 * is hidden when none are left, and a tap is passed on as the action 'buy'.
 */
import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '../../../proto/messages';
import type { ItemStrip } from '../../common/forms/ItemStrip';
import type { PayButton } from '../../common/forms/PayButton';
import { RowBase } from '../../common/forms/Rows';
import { diamonds } from '../../data/money';

export type Barter = ResponseOf<'GameCplConvertInfoResp'>['DayInfo'][number];

/** An item for diamonds, a few times a day. */
export class BarterRow extends RowBase<Barter> {
  readonly item!: ItemStrip;
  readonly left!: Label;
  readonly pay!: PayButton;

  show({ CostProp, GetProp, CfgTimes = 0, LeftTimes = 0 }: Barter): void {
    this.item.fill(GetProp);
    // With 5 a day and 2 left this reads 3/5.
    this.left.string = `${CfgTimes - LeftTimes}/${CfgTimes}`;
    this.pay.cost = [diamonds, CostProp?.Counts ?? 0];
    this.pay.node.active = LeftTimes > 0;
  }

  onPay(): void {
    this.act(null, 'buy');
  }
}
