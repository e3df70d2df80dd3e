import type { EditBox } from '#engine/controls/EditBox';
import { hasFault } from '../../common/forms/input';
import { WinBase } from '../../common/windows/WinBase';

/** Redeems a code. What it brings, or why it brings nothing, is told to the player wherever the answer finds them. */
export class Win1Exchange extends WinBase {
  readonly code!: EditBox;

  onChangeBtnClicked(): void {
    const Code = this.code.string;
    if (!hasFault([Code === '', 'tip_613'], [!/^\w*$/.test(Code), 'tip_614'])) this.sends('ActivityUseCode', { Code });
  }
}
