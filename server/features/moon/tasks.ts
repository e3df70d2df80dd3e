import { ItemId } from '#rules/ItemId';
import { moonTasks } from '#rules/moon';
import type { Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { registrationDay } from '../../accounts/registrationDay';
import { calendarOf } from '../../calendar';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimable, claimed, claimState, type Gift, payOut, tellDuration } from '../../give';
import { goldOf } from '../../measures';
import { waitsIn } from '../activities/redDots';
import { moonOf, noTasks } from './record';

/** A catch counts as a golden one if it wins so many times its price. */
const precious = 20;

/** What a deed adds to each task. The first task counts days, which is done elsewhere. */
const measures: readonly ((deed: Deed) => number)[] = [
  () => 0,
  (deed) => (deed.what === 'buy' ? deed.price : 0),
  (deed) => Number(deed.what === 'catch'),
  (deed) => Number(deed.what === 'catch' && deed.worth >= precious),
  goldOf,
  (deed) => (deed.what === 'buy' ? deed.price : 0),
];

const today = keptToday('moonTasks', noTasks);
/** The tasks that last for the whole festival, and those that start again each day. */
export const lasting = [0, 5];
export const daily = [1, 2, 3, 4];

const partOf = (player: Someone, task: number) => (lasting.includes(task) ? moonOf(player).tasks : today(player));

followDeeds((player, deed) => {
  if (!calendarOf(player.clock).isOpen('moon')) return;
  const mine = moonOf(player);
  const day = registrationDay(player.account, player.clock.now());
  if (deed.what === 'login' && mine.lastDay !== day) {
    mine.lastDay = day;
    mine.tasks.done[0] = (mine.tasks.done[0] ?? 0) + 1;
  }
  const { done } = today(player);
  measures.forEach((measure, i) => {
    const counts = lasting.includes(i) ? mine.tasks.done : done;
    counts[i] = (counts[i] ?? 0) + measure(deed);
  });
});

waitsIn('moon', (player) => moonTasks.some((_, i) => tell(player, i).Status === claimable));

/** The tasks of the full moon's festival. Each has several stages, which ask for more and more. */
export default {
  messages: {
    ZhongQiuShangYueInfoResp: (player) => ({ TaskList: moonTasks.map((_, i) => tell(player, i)) }),
    ZhongQiuShangYueAwardReq(player, { ID = 0 }) {
      const { Status } = tell(player, ID - 1);
      if (Status !== claimable || !calendarOf(player.clock).current('moon')) return { ResCode: Status === claimed ? 'taken' : 'early' };
      const won = awardsOf(ID - 1, partOf(player, ID - 1).paid[ID - 1] ?? 0);
      const { paid } = partOf(player, ID - 1);
      paid[ID - 1] = (paid[ID - 1] ?? 0) + 1;
      return { ResCode: 'done', ...payOut(player, won) };
    },
  },
} satisfies Feature;

function awardsOf(task: number, stage: number): Gift[] {
  const [, gold, experience] = moonTasks[task]?.stages[stage] ?? [];
  return gold && experience
    ? [
        [ItemId.Gold, gold],
        [ItemId.CeremonyExperience, experience],
      ]
    : [];
}

/** Claims all finished stages of these tasks, and returns their rewards. */
export const takeTasks = (who: Someone, tasks: readonly number[]): Gift[] =>
  tasks.flatMap((task) => {
    const won: Gift[] = [];
    while (tell(who, task).Status === claimable) {
      const { paid } = partOf(who, task);
      won.push(...awardsOf(task, paid[task] ?? 0));
      paid[task] = (paid[task] ?? 0) + 1;
    }
    return won;
  });

function tell(player: Someone, task: number) {
  const { stages = [] } = moonTasks[task] ?? {};
  const mine = partOf(player, task);
  const paid = mine.paid[task] ?? 0;
  const stage = Math.min(paid, stages.length - 1);
  const Progress = Math.floor(mine.done[task] ?? 0);
  const [Condition = 0] = stages[stage] ?? [];
  const Status = claimState(paid >= stages.length, Progress >= Condition);
  return { ID: task + 1, Progress, Condition, Award: tellDuration(awardsOf(task, stage)), Status };
}
