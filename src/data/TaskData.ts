import { decodeNumbers } from '#GameUtils/json';
import type { ResponseOf } from '#proto/messages';
import { taskStates } from '#rules/states';
import type { Tables } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';

type ItemCount = [id: number, count: number];

/** A box that opens at a certain number of points. */
export interface TaskBox {
  id: number;
  at: number;
  awards: ItemCount;
  taken: boolean;
}

export interface DayTask {
  id: number;
  /** The kind of task. It decides where the task's button leads. */
  type: number;
  /** The text's key. */
  text: string;
  have: number;
  need: number;
  awards: ItemCount[];
  state: 'claim' | 'go' | 'done';
}

export interface WeekTask extends Omit<DayTask, 'type'> {
  target: number[];
}

export interface Tasks<Task> {
  points: number;
  /** In the order of their points. */
  boxes: TaskBox[];
  tasks: Task[];
}

/** The item's number that stands for activity points. */
const pointsItem = 99999;
const { claimable, claimed } = taskStates;

interface DayRow {
  ID?: number;
  Type?: number;
  Total?: number;
  Active?: number;
  Award?: ItemCount;
}

/** Reads the server's answers about the daily and the weekly tasks. */
export const TaskData = {
  /** Whether the player can claim a task's reward or open a box. */
  hasRewards({ points, boxes, tasks }: Tasks<Pick<DayTask, 'state'>>): boolean {
    return tasks.some(({ state }) => state === 'claim') || boxes.some(({ at, taken }) => !taken && at <= points);
  },

  /** The key of a daily task's text. */
  getDayTaskDescById(id: number): string | undefined {
    return ConfigTables.find('CfgTaskShow').find(({ ID }) => ID === id)?.Notice;
  },

  day({ TaskConfig, ActiveConfig, TaskInfo }: ResponseOf<'TaskInfo'>): Tasks<DayTask> {
    const state = decodeNumbers<{ Active?: number; ActiveID?: number[]; Task?: [id: number, have: number, claimed: number][] }>(TaskInfo);
    const boxes = decodeNumbers<{ ID: number; Active: number; Award: ItemCount }[]>(ActiveConfig);
    const texts = new Map(ConfigTables.find('CfgTaskShow').map(({ ID, Notice }) => [ID, Notice]));
    const tasks = decodeNumbers<DayRow[]>(TaskConfig).map(({ ID = 0, Type: type = 0, Total: need = 0, Active = 0, Award }): DayTask => {
      const [, progress = 0, isClaimed = 0] = state.Task?.find(([id]) => id === ID) ?? [];
      const have = Math.min(progress, need);
      return {
        id: ID,
        type,
        text: texts.get(ID) ?? '',
        have,
        need,
        awards: awardsOf(Active, Award),
        state: isClaimed === 1 ? 'done' : have === need ? 'claim' : 'go',
      };
    });
    return {
      points: state.Active ?? 0,
      boxes: boxes
        .map(({ ID, Active, Award }) => ({ id: ID, at: Active, awards: Award, taken: state.ActiveID?.includes(ID) ?? false }))
        .sort(byPoints),
      tasks,
    };
  },

  /** Reads the weekly tasks. Tasks without a row in the table are left out. */
  week({ Active = 0, TaskInfos, GiftBoxAwardCfg, GiftBoxAwardInfo }: ResponseOf<'WeekTaskInfoResp'>): Tasks<WeekTask> {
    const rows = new Map(ConfigTables.find('CfgWeekTask').map((row) => [row.ID, row]));
    const tasks = TaskInfos.flatMap(({ TaskID = 0, TaskProgress = 0, TaskState }) => {
      const row = rows.get(TaskID);
      return row ? [weekTask(row, TaskProgress, TaskState)] : [];
    });
    return {
      points: Active,
      boxes: GiftBoxAwardCfg.map(({ ID = 0, NeedActive = 0, AwardCfg }) => ({
        id: ID,
        at: NeedActive,
        awards: AwardCfg as ItemCount,
        taken: GiftBoxAwardInfo.includes(ID),
      })).sort(byPoints),
      tasks: tasks.sort((a, b) => a.id - b.id),
    };
  },
};

function weekTask({ ID, Desc, Value, WeekReward, Award, GoID }: Tables['CfgWeekTask'][number], have: number, state?: number): WeekTask {
  return {
    id: ID,
    text: Desc,
    have,
    need: Value,
    awards: awardsOf(WeekReward, Award),
    state: state === claimable ? 'claim' : state === claimed ? 'done' : 'go',
    target: GoID,
  };
}

const byPoints = (a: TaskBox, b: TaskBox) => a.at - b.at;

const awardsOf = (points: number, award?: ItemCount): ItemCount[] => [[pointsItem, points], ...(award ? [award] : [])];
