import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';

/** Shows rules or any other long text. */
export class Win2RankHuanlezhaRule extends WinBase {
  readonly ruleLabel!: Label;

  /** `text` is shown without translation. Without a title the window's title is "Rules". */
  onSetRules(text: string, title = ''): void {
    this.ruleLabel.string = text;
    if (title) this.setTitle(title);
  }
}
