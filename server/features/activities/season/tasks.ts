/*
 * Counts what players do on a day of the season's event and pays for the tasks that this
 * completes. Deeds go through `measures` into `done`, and `stateOf` compares that with a task's
 * `Value`. The red point, the page, the claim and the mail for unclaimed rewards use this one
 * state, and both ways of paying rely on `claimed`.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { keptToday } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import { type Deed, followDeeds } from '../../../deeds';
import type { Feature } from '../../../Feature';
import { claimable, claimOnce, type Gift, payOut, taskState } from '../../../give';
import { deedCounts } from '../../../measures';
import { Refusal } from '../../../Refusal';
import { table } from '../../../tables';
import { mailsLeftovers } from '../leftovers';
import { waitsIn } from '../redDots';

type Task = ReturnType<typeof tasks>[number];

const NAME = 'seasonTasks';

const tasks = () => table('SummerDay');

/** What a deed adds to a task. Money is counted in tenths of a yuan. */
const measures: Readonly<Record<Task['counts'], (deed: Deed, subType: number) => number | boolean>> = {
  ...deedCounts,
  login: ({ what }) => what === 'login',
  quests: ({ what }) => what === 'finishTask',
  paid: (deed) => (deed.what === 'buy' ? 10 * deed.price : 0),
  packs: (deed) => deed.what === 'buy' && deed.price > 0,
  // `SubType` is a price in tenths here, and dearer packs count as well: with 60, a pack for 6 or
  // for 30 adds 1.
  pack: (deed, price) => deed.what === 'buy' && deed.price * 10 >= price,
  item: (deed, item) => deed.what === 'useItem' && deed.item === item,
  worth: (deed, worth) => deed.what === 'catch' && deed.worth >= worth,
};

/** What the player has done today for each task, by its number, and the claimed tasks. */
const today = keptToday(NAME, () => ({ done: {} as Record<number, number>, claimed: [] as number[] }));

followDeeds((player, deed) => {
  if (!calendarOf(player.clock).isOpen(NAME)) return;
  const { done } = today(player);
  for (const { ID, counts, SubType } of tasks()) {
    // `Number` turns true into 1, so yes-or-no measures count deeds, while the others add amounts.
    const more = Number(measures[counts](deed, SubType));
    if (more > 0) done[ID] = (done[ID] ?? 0) + more;
  }
});

const stateOf = ({ done, claimed }: ReturnType<typeof today>, { ID, Value }: Task) =>
  taskState(claimed.includes(ID), (done[ID] ?? 0) >= Value);

waitsIn(NAME, (player) => {
  const mine = today(player);
  return tasks().some((task) => stateOf(mine, task) === claimable);
});

mailsLeftovers(
  NAME,
  (player) => {
    const mine = today(player);
    const due = tasks().filter((task) => stateOf(mine, task) === claimable);
    // Marked before the rewards are returned, so that the same tasks are no longer claimable
    // afterwards.
    mine.claimed.push(...due.map(({ ID }) => ID));
    return due.flatMap(({ AwardShow }): Gift[] => AwardShow);
  },
  'day',
);

/** The daily tasks of the season's event. They pay in its currency. */
export default {
  messages: {
    // Progress is cut at `Value` and rounded down only for display: 75 of 60 is shown as 60, and
    // 59.5 as 59, which can't be claimed yet.
    SummerTaskInfoResp(player) {
      const mine = today(player);
      return {
        TaskInfos: tasks().map((task) => ({
          TaskID: task.ID,
          TaskProgress: Math.floor(Math.min(task.Value, mine.done[task.ID] ?? 0)),
          TaskState: stateOf(mine, task),
        })),
      };
    },
    SummerTaskAwardReq(player, { TaskID = 0 }) {
      const mine = today(player);
      const task = tasks().find(({ ID }) => ID === TaskID);
      // Deeds count only while `isOpen`, but a claim asks for `current` instead.
      if (!task || !calendarOf(player.clock).current(NAME)) throw new Refusal(ErrorCodeType.Retry);
      claimOnce(mine.claimed, TaskID, stateOf(mine, task) === claimable);
      return payOut(player, task.AwardShow);
    },
  },
} satisfies Feature;
