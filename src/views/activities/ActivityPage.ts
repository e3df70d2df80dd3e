import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { type ActivityTab, sayPeriod } from './ActivityTab';

/** A page of the activity centre that shows from which day to which its activity runs. */
export abstract class ActivityPage extends PageBase {
  readonly timeLabel!: Label;
  /** When the activity begins and ends, in seconds of the server's clock. Set before `onLoad` is called. */
  protected begins = 0;
  protected ends = 0;

  setTab({ activity }: ActivityTab): void {
    this.begins = activity.StartTime ?? 0;
    this.ends = activity.EndTime ?? 0;
    sayPeriod(this.timeLabel, activity);
  }
}
