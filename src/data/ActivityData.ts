import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { decode } from '#GameUtils/json';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { ActivityAwards, AwardStep } from '#rules/activities/awards';
import { ConfigTables } from './ConfigTables';

export type Activity = ResponseOf<'ActivityList'>['Info'][number];

/** The numbers of the activities that together are the moon festival. */
const [firstOfMoon, lastOfMoon] = [3071, 3079];

/** The activities that are open now, as the server lists them. */
export class ActivityData {
  private static list: readonly Activity[] = [];

  static init(): void {
    observe(this, 'ActivityList', ({ Info }) => {
      this.list = Info.toSorted((a, b) => (b.Sort ?? 0) - (a.Sort ?? 0));
    });
  }

  /** All activities, in the order in which they are shown. */
  static all(): readonly Activity[] {
    return this.list;
  }

  static getActivityListById(id: number): Activity | undefined {
    return this.list.find((one) => one.ActivityID === id);
  }

  static isActivityOpen(id: number): boolean {
    return this.getActivityListById(id) !== undefined;
  }

  /** Whether an activity is over but still listed, so that players can claim its rewards. */
  static isActivityLastDay(id: number): boolean {
    const activity = this.getActivityListById(id);
    return activity !== undefined && (activity.EndTime ?? 0) < GlobalTimer.getServerTimeM();
  }

  /** The awards of an activity. Each call parses them again, so a page may change the result. */
  static getAllAward<Awards = ActivityAwards>(id: number): Awards | undefined {
    const row = ConfigTables.find('CfgActivity').find(({ ID }) => ID === id);
    return row && decode<Awards>(row.Award);
  }

  /** The steps of an activity, or an empty list if it has none. */
  static getActiveList(id: number): AwardStep[] {
    return this.getAllAward(id)?.Awards ?? [];
  }

  static getHHYYIsOpen(): boolean {
    return this.list.some(({ ActivityID = 0 }) => ActivityID >= firstOfMoon && ActivityID <= lastOfMoon);
  }
}
