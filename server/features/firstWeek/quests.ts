import { ItemId } from '#rules/ItemId';
import type { Tables } from '#rules/Tables';
import { kept, type Someone } from '../../accounts/Account';
import { registrationDay } from '../../accounts/registrationDay';
import { type Deed, followDeeds } from '../../deeds';
import { claimable, claimState, type Gift, tryClaim } from '../../give';
import { firstWeekEnds } from '../../keptForRooms/goldCards';
import { advance, buys, catches, comes, hasMultiple, isBoss, isPrecious, type Measure, pays, plays, uses } from '../../measures';
import { table } from '../../tables';

type Row = Tables['CfgNewUserTask'][number];

const rows = () => table('CfgNewUserTask');
/** The table also has the boxes. They belong to day 0. */
const isQuest = ({ Type }: Row) => Type > 0;

const with100 = ({ price }: { price: number }) => price >= 100;
const with1000 = ({ price }: { price: number }) => price >= 1000;
const silverCard = 7060;
const goldCard = 7061;

/** Quests that count only from their own day on. */
const onItsDay: Readonly<Record<number, Measure>> = {
  1002: catches(),
  1003: catches(),
  1004: catches(),
  2002: catches(with100),
  2003: catches((fish) => with100(fish) && isPrecious(fish)),
  2004: catches((fish) => with100(fish) && isPrecious(fish)),
  3003: uses(ItemId.NuclearBomb),
  4002: catches(with1000),
  4005: uses(ItemId.Lock),
  5002: catches(with1000),
  6002: catches(with1000),
  6005: catches((fish) => with1000(fish) && isBoss(fish)),
  7002: catches(with1000),
};
/** Quests that count from the first day on. All that are in neither list ask for a multiple. */
const always: Readonly<Record<number, Measure>> = {
  ...Object.fromEntries([1001, 2001, 3001, 4001, 5001, 6001, 7001].map((id) => [id, comes])),
  ...Object.fromEntries([3002, 4004, 5004, 6004, 7004].map((id) => [id, plays])),
  1005: buys(silverCard),
  5005: buys(goldCard),
  7005: pays,
};

/** What was done for each quest by its number, and the claimed quests and boxes. */
const progress = kept('firstWeek', () => ({ done: {} as Record<number, number>, claimed: [] as number[] }));

followDeeds((who, deed) => follow(who, deed));

export const dayOf = ({ account, clock }: Someone): number => registrationDay(account, clock.now());

function follow(who: Someone, deed?: Deed): void {
  const { account, clock } = who;
  if (clock.now() >= firstWeekEnds(account)) return;
  const { done } = progress(account);
  const day = dayOf(who);
  for (const { TaskId, TaskValue } of rows().filter((row) => isQuest(row) && (row.Type <= day || !onItsDay[row.TaskId]))) {
    const measure = onItsDay[TaskId] ?? always[TaskId] ?? hasMultiple;
    advance(done, TaskId, TaskValue, (before) => measure(account, before, deed));
  }
}

export const pointsOf = (who: Someone): number =>
  rows()
    .filter(({ TaskId }) => progress(who).claimed.includes(TaskId))
    .reduce((sum, { integral }) => sum + integral, 0);

function isDue(who: Someone, row: Row): boolean {
  if (!isQuest(row)) return pointsOf(who) >= row.TaskValue;
  return row.Type <= dayOf(who) && (progress(who).done[row.TaskId] ?? 0) >= row.TaskValue;
}

/** The state of all quests, or of all boxes. */
export function standing(who: Someone, quests: boolean) {
  follow(who);
  const mine = progress(who);
  return rows()
    .filter((row) => isQuest(row) === quests)
    .map((row) => ({
      id: row.TaskId,
      day: row.Type,
      have: Math.floor(mine.done[row.TaskId] ?? 0),
      state: claimState(mine.claimed.includes(row.TaskId), isDue(who, row)),
    }));
}

/** The days whose quests can be claimed, and the boxes that can be opened. */
export const waiting = (who: Someone) => ({
  days: [...new Set(standing(who, true).flatMap(({ day, state }) => (state === claimable ? [day] : [])))],
  boxes: standing(who, false).flatMap(({ id, state }) => (state === claimable ? [id] : [])),
});

/** Marks a quest or a box as claimed, and returns its reward. If it can't be claimed, returns the reason. */
export function claim(who: Someone, quest: boolean, id?: number): Gift | 'taken' | 'early' | 'unknown' {
  const row = rows().find((one) => one.TaskId === id && isQuest(one) === quest);
  if (!row) return 'unknown';
  return tryClaim(progress(who).claimed, row.TaskId, isDue(who, row)) ?? row.TaskReward;
}

/** Claims everything that can be claimed. Quests come first, because their points open boxes. */
export const takeQuests = (who: Someone): Gift[] =>
  [true, false].flatMap((quests) =>
    standing(who, quests).flatMap(({ id, state }) => {
      const gift = state === claimable && claim(who, quests, id);
      return gift && typeof gift !== 'string' ? [gift] : [];
    }),
  );
