import { ErrorCodeType } from '#proto/ErrorCodeType';
import { OfferFamily } from '#rules/OfferFamily';
import { taskStates } from '#rules/states';
import { type Account, kept, type Someone } from '../../accounts/Account';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, give, tellDuration } from '../../give';
import { advance, deedCounts, goldOf } from '../../measures';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { purchases } from '../shop/purchases';

type Task = ReturnType<typeof tasks>[number];

const tasks = () => table('CfgSeaKing');
/** Tasks open in groups of `CHAPTER`, as soon as `ENOUGH` of the group before are done. */
const CHAPTER = 10;
const ENOUGH = 7;
const { claimable, running } = taskStates;

/** What a deed adds to a task. */
const measures: Readonly<Record<string, (deed: Deed, of: number) => number>> = {
  ...deedCounts,
  kind: (deed, of) => Number(deed.what === 'catch' && deed.kind === of),
  bosses: (deed) => Number(deed.what === 'catch' && deed.isBoss && !deed.isPart),
  gold: goldOf,
};

/** What was counted for each task by its number, and the claimed columns of each task. */
const legend = kept('legend', () => ({ done: {} as Record<number, number>, claimed: {} as Record<number, number[]> }));

followDeeds((player, deed) => {
  const { done } = legend(player);
  for (const { Task_ID, Value, Count, Of } of openTo(player)) {
    const more = measures[Count]?.(deed, Of) ?? 0;
    if (more > 0) advance(done, Task_ID, Value, (before) => before + more);
  }
});

/** A hundred tasks. Two passes add further rewards to each of them. */
export default {
  messages: {
    seaLegendList(player) {
      const mine = legend(player);
      const [, gold, diamond] = passesOf(player.account);
      return {
        AwardLock1: Number(gold),
        AwardLock2: Number(diamond),
        TaskInfos: openTo(player).map((task) => ({
          TaskID: task.Task_ID,
          TaskState: isDone(player, task) ? claimable : running,
          TaskProgress: Math.floor(mine.done[task.Task_ID] ?? 0),
          AwardState: [0, 1, 2].map((column) => Number(mine.claimed[task.Task_ID]?.includes(column) ?? false)),
        })),
      };
    },
    seaLegendAward(player, { TaskID = 0, AwardIndex = 0 }) {
      const task = openTo(player).find(({ Task_ID }) => Task_ID === TaskID);
      const award = task?.Award[AwardIndex];
      if (!award) throw new Refusal(ErrorCodeType.Retry);
      const { claimed } = legend(player);
      claimed[TaskID] ??= [];
      claimOnce(claimed[TaskID], AwardIndex, isDone(player, task) && passesOf(player.account)[AwardIndex] === true);
      const awards = [[award[0], award[1]] as const];
      return { RealAwards: give(player, awards), CfgAwards: tellDuration(awards) };
    },
  },
} satisfies Feature;

/** Whether the player may claim each column: the first one is free, and the others need a pass. */
function passesOf(account: Account): boolean[] {
  const goods = table('CfgPreferential').filter(({ type }) => type === OfferFamily.LegendPasses);
  return [true, ...goods.map(({ id }) => purchases(account).FirstRecharge.includes(id))];
}

const isDone = (player: Pick<Someone, 'account'>, { Task_ID, Value }: Task) => (legend(player).done[Task_ID] ?? 0) >= Value;

function openTo(player: Pick<Someone, 'account'>): Task[] {
  const all = tasks();
  let open = CHAPTER;
  while (open < all.length && all.slice(open - CHAPTER, open).filter((task) => isDone(player, task)).length >= ENOUGH) open += CHAPTER;
  return all.slice(0, open);
}
