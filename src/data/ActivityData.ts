import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { decode } from '#GameUtils/json';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { ActivityAwards, AwardStep } from '#rules/activities/awards';
import { ConfigTables } from './ConfigTables';

export type Activity = ResponseOf<'ActivityList'>['Info'][number];

/** The festival of flowers and the full moon is several activities. */
const [firstOfMoon, lastOfMoon] = [3071, 3079];

/** The activities that run, as the server lists them. */
export class ActivityData {
  private static list: readonly Activity[] = [];

  static init(): void {
    observe(this, 'ActivityList', ({ Info }) => {
      this.list = Info.toSorted((a, b) => (b.Sort ?? 0) - (a.Sort ?? 0));
    });
  }

  /** Those to be shown first stand first. */
  static all(): readonly Activity[] {
    return this.list;
  }

  static getActivityListById(id: number): Activity | undefined {
    return this.list.find((one) => one.ActivityID === id);
  }

  static isActivityOpen(id: number): boolean {
    return this.getActivityListById(id) !== undefined;
  }

  /** It is still listed, although its end has passed: only its rewards are left. */
  static isActivityLastDay(id: number): boolean {
    const activity = this.getActivityListById(id);
    return activity !== undefined && (activity.EndTime ?? 0) < GlobalTimer.getServerTimeM();
  }

  /** What an activity pays, read anew each time: its page may change what it gets. */
  static getAllAward<Awards = ActivityAwards>(id: number): Awards | undefined {
    const row = ConfigTables.find('CfgActivity').find(({ ID }) => ID === id);
    return row && decode<Awards>(row.Award);
  }

  /** Its steps, if it has any. */
  static getActiveList(id: number): AwardStep[] {
    return this.getAllAward(id)?.Awards ?? [];
  }

  static getHHYYIsOpen(): boolean {
    return this.list.some(({ ActivityID = 0 }) => ActivityID >= firstOfMoon && ActivityID <= lastOfMoon);
  }
}
