import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { getPayId } from '#rules/payId';
import { WearCell } from '../bag/WearCell';
import { timeLeft } from '../bag/wearables';
import type { LookForSale } from './ShopLooks';

/** A cannon or a wing on sale. */
export class LookCell extends WearCell {
  readonly state!: Faces;
  readonly price!: Label;

  protected showState({ row, goods }: LookForSale): void {
    const isOwned = CannonData.chkIsValid(row);
    this.timeLabel.string = isOwned ? timeLeft(row) : '';
    this.state.shown = isOwned ? 'owned' : 'locked';
    this.price.string = FuncCfg.getMePay(getPayId(goods.ID, false));
  }
}
