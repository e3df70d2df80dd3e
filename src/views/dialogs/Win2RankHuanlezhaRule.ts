import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';

/** Rules, or any other long text. */
export class Win2RankHuanlezhaRule extends WinBase {
  readonly ruleLabel!: Label;

  /** The text is shown as it is. Without a title the window says "Rules". */
  onSetRules(text: string, title = ''): void {
    this.ruleLabel.string = text;
    if (title) this.setTitle(title);
  }
}
