import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import type { Label } from '#engine/text/Label';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { shortNumber } from '#GameUtils/numbers';
import type { AwardItem } from '#rules/AwardItem';

/** An item that came with a mail. The text below says how many there are or how long it lasts. */
export class MailAward extends RowBase<AwardItem> {
  readonly item!: CommProp;
  readonly words!: Label;

  show({ ID = 0, Counts = 0, Expire = 0 }: AwardItem): void {
    this.item.setData({ id: ID }, true);
    this.words.string = Expire > 0 ? fmtSecToLnDHM(Expire) : String(shortNumber(Counts));
  }
}
