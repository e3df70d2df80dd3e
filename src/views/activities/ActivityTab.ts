import type { PageTab } from '#common/forms/Pages';
import type { Activity } from '#data/ActivityData';
import type { Label } from '#engine/text/Label';
import { timeStampToYYMMDD } from '#GameUtils/dates';
import { say } from '#i18n/say';

/** A tab of the activity centre. It tells its page when the activity runs. */
export interface ActivityTab extends PageTab {
  readonly activity: Activity;
}

/** Shows from which day to which an activity runs. */
export function sayPeriod(label: Label, { StartTime = 0, EndTime = 0 }: Activity): void {
  say(label, 'tip_392', timeStampToYYMMDD(StartTime), timeStampToYYMMDD(EndTime));
}
