import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import { type ActivityTab, sayPeriod } from './ActivityTab';

/** A page of the activity centre that shows from which day to which its activity runs. */
export abstract class ActivityPage extends PageBase {
  readonly timeLabel!: Label;

  setTab({ activity }: ActivityTab): void {
    sayPeriod(this.timeLabel, activity);
  }
}
