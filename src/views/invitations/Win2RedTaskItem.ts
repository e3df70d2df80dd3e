import type { ItemStrip } from '#common/forms/ItemStrip';
import { jump } from '#common/navigation/jump';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import type { InvitationRow } from '#rules/Tables';
import { growthText } from './growthText';

/** Explains the task of an island that the player hasn't reached yet, and shows its award. */
export class Win2RedTaskItem extends WinBase {
  readonly award!: ItemStrip;
  readonly desLabel!: Label;

  private row: InvitationRow | null = null;

  setItemInfo(row: InvitationRow): void {
    this.row = row;
    this.award.fill(row.Award);
    this.desLabel.string = growthText(row);
  }

  onGoBtnClicked(): void {
    if (this.row) jump(this.row.GoID);
  }
}
