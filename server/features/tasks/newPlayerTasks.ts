import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { taskStates } from '#rules/states';
import { type Account, kept } from '../../accounts/Account';
import { registrationDay } from '../../accounts/registrationDay';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, give, tellDuration, tryClaim } from '../../give';
import { advance, hasMultiple, hasVip, type Measure, signsIn } from '../../measures';
import { type Player, playerOf } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { sendMail } from '../mail/mails';

type Task = ReturnType<typeof tasks>[number];

const fires: Measure = (_account, before, deed) => before + (deed?.what === 'fire' && deed.room.Level > 1 ? deed.bullets : 0);

const tasks = () => table('CfgMonthTask');
/** Each group has one task of each kind, in this order. */
const rules = [signsIn, fires, hasMultiple, hasVip];
const ruleOf = (task: Task) =>
  rules[
    tasks()
      .filter(({ TaskGroup }) => TaskGroup === task.TaskGroup)
      .indexOf(task)
  ] ?? signsIn;

/** The first and the last day of a task's group, counted from the registration. */
const firstDay = ({ RegisterTime }: Task) => RegisterTime[0] ?? 0;
const lastDay = ({ RegisterTime }: Task) => RegisterTime.at(-1) ?? 0;

const { closed, claimable, running, claimed } = taskStates;

/** What was counted for each task by its number, and the tasks whose reward was claimed. */
const progress = kept('newPlayerTasks', () => ({ done: {} as Record<number, number>, claimed: [] as number[] }));

followDeeds(({ account, clock }, deed) => {
  const done = follow(account, clock.now(), deed);
  // After a login the client itself asks for the tasks.
  if (deed.what === 'login') return;
  for (const CanDoneTaskID of done) playerOf(account)?.send('UpdateTask30DayCanDoneTaskResp', { CanDoneTaskID });
});

/**
 * The tasks of a player's first weeks. A group's tasks count from its first day on, but its big task must be done within the group's days.
 */
export default {
  cameToday: settle,
  messages: {
    Task30DayInfosResp: (player) => infoOf(player),
    Task30DayAwardReq: (player, { TaskID }) => claim(player, TaskID),
  },
} satisfies Feature;

/** Whether the last group is over. From then on, clients don't lead to these tasks any more, and nothing counts for them. */
const isOver = (account: Account, now: number) => registrationDay(account, now) > Math.max(...tasks().map(lastDay));

/** When everything is over, mails rewards that weren't claimed. */
function settle(player: Player): void {
  const { account, clock } = player;
  if (!isOver(account, clock.now())) return;
  const mine = progress(account);
  const awards = tasks().flatMap(({ TaskId, TaskValue, TaskReward }) =>
    tryClaim(mine.claimed, TaskId, (mine.done[TaskId] ?? 0) >= TaskValue) ? [] : TaskReward,
  );
  if (awards.length > 0) sendMail(player, { title: 'mail_steps', text: 'mail_steps_text', awards });
}

/** Counts a deed, and returns the tasks that are complete now but weren't before. */
function follow(account: Account, now: number, deed?: Deed): number[] {
  if (isOver(account, now)) return [];
  const { done } = progress(account);
  const today = registrationDay(account, now);
  return tasks()
    .filter((task) => firstDay(task) <= today && (!task.IsBig || lastDay(task) >= today))
    .filter((task) => advance(done, task.TaskId, task.TaskValue, (before) => ruleOf(task)(account, before, deed)))
    .map(({ TaskId }) => TaskId);
}

function infoOf({ account, clock }: Player): Draft<ResponseOf<'Task30DayInfosResp'>> {
  follow(account, clock.now());
  const DayIndex = registrationDay(account, clock.now());
  const mine = progress(account);
  const stateOf = (task: Task) => {
    if (mine.claimed.includes(task.TaskId)) return claimed;
    if ((mine.done[task.TaskId] ?? 0) >= task.TaskValue) return claimable;
    return firstDay(task) > DayIndex ? closed : running;
  };
  // When the last day is over, no end is told any more.
  const endOf = (task: Task) =>
    task.IsBig && lastDay(task) >= DayIndex ? new Date(account.created).setHours(24 * lastDay(task), 0, 0, 0) / 1000 : undefined;
  return {
    DayIndex,
    TaskInfos: tasks().map((task) => ({
      TaskID: task.TaskId,
      TaskProgress: mine.done[task.TaskId],
      TaskState: stateOf(task),
      ExpireTime: endOf(task),
    })),
  };
}

function claim(player: Player, id?: number): Draft<ResponseOf<'Task30DayAwardReq'>> {
  const mine = progress(player.account);
  const task = tasks().find(({ TaskId }) => TaskId === id);
  if (!task) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
  claimOnce(mine.claimed, task.TaskId, (mine.done[task.TaskId] ?? 0) >= task.TaskValue);
  return { TaskID: id, RealAwards: give(player, task.TaskReward), CfgAwards: tellDuration(task.TaskReward) };
}
