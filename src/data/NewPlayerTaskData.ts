import { fmtSecToHHMMSS, fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { taskStates } from '#rules/states';
import type { Tables } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

export interface NewPlayerTask extends Readonly<Tables['CfgMonthTask'][number]> {
  TaskProgress: number;
  TaskState: number;
  /** When the time for the big task ends, in seconds on the server's clock, or 0 if it never does. */
  ExpireTime: number;
}

export interface NewPlayerTaskGroup {
  data: NewPlayerTask[];
  /** The reward of the group's first task. */
  Award: [id: number, count: number, expire: number] | undefined;
  /** The first day on which the group is open, counted from the registration. */
  Day: number;
  BigReward: number;
}

/** Whether a group's time is over, running or still ahead. */
export const groupState = { over: 0, open: 1, closed: 2 } as const;

/** A group's state. While it is open, the number is the seconds that are left; while it is closed, the seconds until it opens. */
export type GroupTime = [state: 0, text: string] | [state: 1 | 2, seconds: number];

const { claimable, running, claimed } = taskStates;
const day = 86_400;

/** The tasks of a player's first weeks. */
export class NewPlayerTaskData {
  private static made: NewPlayerTaskData | null = null;

  /** Creates the tasks as soon as the tables have loaded, so that no message is missed on the way to the lobby. */
  static init(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_CONFIGERS_LOADED, () => this.getInstance());
  }

  static getInstance(): NewPlayerTaskData {
    this.made ??= new NewPlayerTaskData();
    return this.made;
  }

  private readonly groups: readonly NewPlayerTaskGroup[] = groupsOf(ConfigTables.find('CfgMonthTask'));
  /** The number of the last group that is open. */
  openIdx = 0;

  private constructor() {
    for (const name of ['Task30DayInfosResp', 'TaskBy30DayInfoResp'] as const) observe(this, name, this.onInfo);
    for (const name of ['Task30DayAwardReq', 'TaskBy30DayAwardReq'] as const) {
      observe(this, name, ({ TaskID }) => {
        const task = this.find(TaskID);
        if (task) task.TaskState = claimed;
        this.tellChange();
      });
    }
    observe(this, 'UpdateTask30DayCanDoneTaskResp', ({ CanDoneTaskID }) => {
      const task = this.find(CanDoneTaskID);
      if (task) Object.assign(task, { TaskProgress: task.TaskValue, TaskState: claimable });
      this.tellChange();
    });
  }

  getAllData(): readonly NewPlayerTaskGroup[] {
    return this.groups;
  }

  /** How many tabs there are on a day: one for each open group, and one more when the last group's big task is done. */
  getTabCnt(registrationDay: number): number {
    this.openIdx = Math.max(1, this.groups.findLastIndex(({ Day }) => Day <= registrationDay) + 1);
    const isDone = ({ IsBig, TaskState }: NewPlayerTask) => IsBig === 1 && TaskState !== 0 && TaskState !== running;
    const more = this.groups[this.openIdx - 1]?.data.filter(isDone).length ?? 0;
    return Math.min(this.openIdx + more, this.groups.length);
  }

  /** The group of the last tab. */
  chkNewOpen(registrationDay: number): NewPlayerTaskGroup | undefined {
    return this.groups[this.getTabCnt(registrationDay) - 1];
  }

  getLastTime(group: NewPlayerTaskGroup, registrationDay: number): GroupTime {
    const days = group.data[0]?.RegisterTime ?? [];
    const [first = 0, last = 0] = [days[0], days.at(-1)];
    if (last < registrationDay) return [groupState.over, i18nMgr._getLabel('tip_10')];
    const today = secondsLeftToday();
    if (first <= registrationDay) return [groupState.open, day * (last - registrationDay) + today];
    return [groupState.closed, day * (first - registrationDay - 1) + today];
  }

  /** The text on a group's button: its name, or the date on which it opens. */
  getBtnTxt({ data: [task], Day }: NewPlayerTaskGroup, registrationDay: number): string {
    if (Day <= registrationDay) return i18nMgr._getLabel(task?.name ?? '');
    const date = GlobalTimer.dateAt();
    date.setDate(date.getDate() + Day - registrationDay);
    return `${date.getMonth() + 1}-${date.getDate()}\n${i18nMgr._getLabel('common_4')}`;
  }

  /** Whether a tab contains a reward to claim. Tabs are counted from 0. */
  getIsWarn(tab: number): boolean {
    return tab < this.openIdx && (this.groups[tab]?.data.some(({ TaskState }) => TaskState === claimable) ?? false);
  }

  getAllWarn(): boolean {
    this.getTabCnt(PlayerRecord.RegistDay());
    return this.groups.some((_group, tab) => this.getIsWarn(tab));
  }

  /** The number of the first group with an unfinished task, or 0 if there is none. */
  chkFirstState(): number {
    const today = PlayerRecord.RegistDay();
    const hasWork = (group: NewPlayerTaskGroup) =>
      this.getLastTime(group, today)[0] !== groupState.over && group.data.some(({ TaskState }) => TaskState === running);
    return this.groups.findIndex(hasWork) + 1;
  }

  isAllGet(): boolean {
    return this.groups.every(({ data }) => data.every(({ TaskState }) => TaskState === claimed));
  }

  private onInfo({ DayIndex = 0, TaskInfos }: ResponseOf<'Task30DayInfosResp'>): void {
    PlayerRecord.setRegistDay(DayIndex);
    for (const { TaskID, TaskProgress = 0, TaskState = 0, ExpireTime = 0 } of TaskInfos) {
      const task = this.find(TaskID);
      if (task) Object.assign(task, { TaskProgress, TaskState, ExpireTime });
    }
    LNotificationCenter.postNotification(NotifyKey.ON_ACTIVITY_UPDATE_WARN);
  }

  private find(id: number | undefined): NewPlayerTask | undefined {
    return this.groups.flatMap(({ data }) => data).find(({ TaskId }) => TaskId === id);
  }

  private tellChange(): void {
    for (const name of [NotifyKey.ON_ACTIVITY_UPDATE_WARN, NotifyKey.ON_NEWPLAYERTASK_CHANGE]) LNotificationCenter.postNotification(name);
  }
}

function groupsOf(rows: Tables['CfgMonthTask']): NewPlayerTaskGroup[] {
  return [...new Set(rows.map(({ TaskGroup }) => TaskGroup))].sort().map((number) => {
    const data = rows
      .filter(({ TaskGroup }) => TaskGroup === number)
      .map((row) => ({ ...row, TaskProgress: 0, TaskState: 0, ExpireTime: 0 }));
    const [first] = data;
    const big = data.findLast(({ BigReward }) => BigReward > 0);
    return { data, Award: first?.TaskReward[0], Day: first?.RegisterTime[0] ?? 0, BigReward: big?.BigReward ?? 0 };
  });
}

/** The time until a group opens, as a text for a button. */
export const opensIn = (seconds: number) => (seconds >= day ? fmtSecToLnDHM(seconds) : fmtSecToHHMMSS(seconds));

function secondsLeftToday(): number {
  return Math.floor((GlobalTimer.getMidnight() - GlobalTimer.getServerTimer()) / 1000);
}
