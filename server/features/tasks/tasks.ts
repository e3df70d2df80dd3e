/*
 * Counts deeds for daily and weekly tasks, pays for complete tasks, and opens boxes for the points
 * they bring. Each deed is checked against the rules of both lists and raises counts in `today`
 * and `thisWeek`, two separate records of the same shape. Claiming a task turns its count into a
 * reward and points, and the points of a period decide which of its boxes open. Claims and boxes
 * are checked and marked before anything is given, so a refused request pays nothing. Finished
 * tasks are told as deeds in turn, so that other features can count them.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { isUsual } from '#rules/rooms';
import { keptThisWeek, keptToday } from '../../accounts/keptToday';
import { type Deed, followDeeds, tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, give, taskState } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { drawVouchers } from './vipVouchers';

type ItemCount = readonly [id: number, count: number];
/** Whether a deed counts for a task. */
type Rule = (deed: Deed) => boolean;

const comes: Rule = ({ what }) => what === 'login';
const catches: Rule = ({ what }) => what === 'catch';
/**
 * A catch worth exactly 20 counts, one worth 19 doesn't.
 */
const catchesPrecious: Rule = (deed) => deed.what === 'catch' && deed.worth >= 20;
/**
 * Makes a rule for catches in usual rooms of the given levels: `catchesIn(3, 4)` accepts levels 3
 * and 4, and rooms that aren't usual never count.
 */
const catchesIn =
  (...levels: number[]): Rule =>
  (deed) =>
    deed.what === 'catch' && isUsual(deed.room) && levels.includes(deed.room.Level);
const usesItem: Rule = ({ what }) => what === 'useItem';
const redeems: Rule = ({ what }) => what === 'redeem';
/**
 * Purchases at price 0 don't count.
 */
const pays: Rule = (deed) => deed.what === 'buy' && deed.price > 0;
/**
 * The place must be the same word that the drawing feature tells in its deed, such as 'wishes'.
 * With a different word the task could never be completed.
 */
const drawsIn =
  (where: string): Rule =>
  (deed) =>
    deed.what === 'draw' && deed.where === where;

/** The tasks of a day, with the deeds that count for them. Clients get the other fields. `Type` tells them where to lead the player. */
const day: readonly { ID: number; Type: number; Total: number; Active: number; Award: ItemCount; counts: Rule }[] = [
  { ID: 103, Type: 1, Total: 1, Active: 10, Award: [ItemId.Gold, 2000], counts: comes },
  { ID: 0, Type: 1, Total: 100, Active: 30, Award: [ItemId.Gold, 10000], counts: catches },
  { ID: 101, Type: 1, Total: 5, Active: 20, Award: [ItemId.Diamonds, 5], counts: catchesPrecious },
  { ID: 102, Type: 1, Total: 3, Active: 20, Award: [ItemId.Lock, 2], counts: usesItem },
  { ID: 6, Type: 7, Total: 50, Active: 20, Award: [ItemId.Gold, 30000], counts: catchesIn(2) },
  { ID: 7, Type: 8, Total: 50, Active: 20, Award: [ItemId.Gold, 100000], counts: catchesIn(3) },
  { ID: 8, Type: 9, Total: 50, Active: 20, Award: [ItemId.Diamonds, 20], counts: catchesIn(4) },
  { ID: 22, Type: 23, Total: 1, Active: 10, Award: [ItemId.Gold, 2000], counts: drawsIn('wishes') },
  { ID: 5, Type: 6, Total: 1, Active: 10, Award: [ItemId.Gold, 10000], counts: drawsIn('palace') },
  { ID: 16, Type: 17, Total: 1, Active: 10, Award: [ItemId.Diamonds, 5], counts: redeems },
  { ID: 1, Type: 2, Total: 1, Active: 10, Award: [ItemId.Gold, 50000], counts: pays },
];
/**
 * The day's tasks bring 180 points together, so even the box at 100 opens without all of them. The
 * order matters, because the pack's box is also looked up by its position.
 */
const dayBoxes: readonly { ID: number; Active: number; Award: ItemCount }[] = [
  { ID: 1, Active: 20, Award: [ItemId.Gold, 5000] },
  { ID: 2, Active: 40, Award: [ItemId.Rage, 2] },
  { ID: 3, Active: 60, Award: [ItemId.Gold, 20000] },
  { ID: 4, Active: 80, Award: [ItemId.Diamonds, 10] },
  { ID: 5, Active: 100, Award: [ItemId.Lock, 5] },
];
/** The contents of box 4, which clients open with a message of its own. */
const pack: readonly ItemCount[] = [
  [ItemId.Diamonds, 10],
  [ItemId.Gold, 30000],
  [ItemId.TreasureChest, 2],
];
/**
 * This is the box's id, and its place in `dayBoxes` counted from 1. Both must stay the same if
 * boxes are added or moved.
 */
const packBox = 4;

/** The deeds that count for the rows of `CfgWeekTask`. */
const weekRules: Readonly<Record<number, Rule>> = {
  1001: catchesIn(3, 4),
  1002: catches,
  1003: catches,
  1004: catchesPrecious,
  1005: usesItem,
  1006: comes,
  1007: catchesIn(2),
  1008: catchesIn(4),
};
/**
 * The last row is the one that may also contain vouchers, so a box added after it would take them
 * over.
 */
const weekBoxes: readonly { ID: number; NeedActive: number; AwardCfg: ItemCount }[] = [
  { ID: 1, NeedActive: 40, AwardCfg: [ItemId.Gold, 50000] },
  { ID: 2, NeedActive: 100, AwardCfg: [ItemId.Rage, 5] },
  { ID: 3, NeedActive: 180, AwardCfg: [ItemId.Diamonds, 30] },
  { ID: 4, NeedActive: 280, AwardCfg: [ItemId.Gold, 300000] },
  { ID: 5, NeedActive: 400, AwardCfg: [ItemId.GoldBullet, 1] },
];

/** A player's points, the counts by task, and the ids of claimed tasks and opened boxes. */
const progress = () => ({ points: 0, done: {} as Record<number, number>, claimed: [] as number[], opened: [] as number[] });
type Progress = ReturnType<typeof progress>;
/**
 * `progress` is called to make a new record, so the day and the week never share a list or a
 * count.
 */
const today = keptToday('dayTasks', progress);
const thisWeek = keptThisWeek('weekTasks', progress);
/** Whether today's first login has been counted. For the tasks of the week, further logins on the same day don't count. */
const seenToday = keptToday('dayTaskSeen', () => ({ seen: false }));

// A deed can count for several tasks at once. A precious catch in a usual room of level 2 raises
// tasks 0, 101 and 6 of the day, and 1002, 1003, 1004 and 1007 of the week.
followDeeds((player, deed) => {
  count(today(player), day, deed);
  // This has to be read before `seen` is set below, or the first login of a day would already look
  // like a repeated one and never count for the week.
  const isAgain = deed.what === 'login' && seenToday(player).seen;
  if (!isAgain)
    count(
      thisWeek(player),
      Object.entries(weekRules).map(([id, counts]) => ({ ID: Number(id), counts })),
      deed,
    );
  if (deed.what === 'login') seenToday(player).seen = true;
});

/** The tasks of the day and of the week, and the boxes that open for the points from them. */
export default {
  // The login goes through the same handler as other deeds, which completes task 103 and adds a
  // day to the weekly task 1006.
  cameToday: (player) => tellDeed(player, { what: 'login' }),
  messages: {
    // Answers with three JSON texts: the tasks without their rules, the boxes, and the player's
    // own progress. A task there is a row of id, count and 0 or 1 for claimed, for example [103,
    // 1, 0] after the first login.
    TaskInfo(player) {
      const mine = today(player);
      return {
        TaskConfig: JSON.stringify(day.map(({ counts, ...row }) => row)),
        ActiveConfig: JSON.stringify(dayBoxes),
        TaskInfo: JSON.stringify({
          Active: mine.points,
          ActiveID: mine.opened,
          Task: day.map(({ ID }) => [ID, mine.done[ID] ?? 0, Number(mine.claimed.includes(ID))]),
        }),
      };
    },
    TaskRewardInfo: (player, { TaskID }) => claimDay(player, TaskID),
    TaskActiveInfo: (player, { ActiveID }) => openDay(player, ActiveID),
    // The message opens box 4 whatever value the client sends. The points needed come from the
    // box's row, and `open` throws if they are missing or the box is open already, so the pack and
    // its vouchers are given once a day.
    ActiveGiftPackReq(player) {
      open(today(player), packBox, dayBoxes[packBox - 1]?.Active);
      return { Award: give(player, [...pack, ...drawVouchers(player.account.profile.VipLevel, 'day', player.dice)]) };
    },

    WeekTaskInfoResp(player) {
      const mine = thisWeek(player);
      // The state is worked out for each request from the claimed ids and the count, and isn't
      // saved anywhere.
      const state = (id: number, value: number) => taskState(mine.claimed.includes(id), (mine.done[id] ?? 0) >= value);
      return {
        TaskInfos: table('CfgWeekTask').map(({ ID, Value }) => ({ TaskID: ID, TaskProgress: mine.done[ID], TaskState: state(ID, Value) })),
        GiftBoxAwardCfg: weekBoxes,
        GiftBoxAwardInfo: mine.opened,
        Active: mine.points,
      };
    },
    WeekTaskAwardReq(player, { TaskID }) {
      const mine = thisWeek(player);
      const row = table('CfgWeekTask').find(({ ID }) => ID === TaskID);
      // An unknown id makes `row` undefined, and `claim` then throws. The lines after it run only
      // for a task that exists and has just been claimed.
      claim(mine, row && { id: row.ID, need: row.Value, points: row.WeekReward });
      // Tells the points, not only that a task is done: the seven days add them up with those of
      // daily tasks.
      tellDeed(player, { what: 'finishWeekTask', active: row?.WeekReward ?? 0 });
      return { TaskID, Active: mine.points, CfgAwards: give(player, row?.Award ? [row.Award] : []) };
    },
    WeekTaskGiftBoxAwardReq(player, { GiftBoxID }) {
      const box = weekBoxes.find(({ ID }) => ID === GiftBoxID);
      // For an unknown box the points needed are undefined, which `open` refuses, so nothing below
      // is drawn or given.
      open(thisWeek(player), GiftBoxID, box?.NeedActive);
      // Compares the row itself and not an id, so vouchers are drawn only for the greatest box.
      const vouchers = box === weekBoxes.at(-1) ? drawVouchers(player.account.profile.VipLevel, 'week', player.dice) : [];
      const awards = give(player, box ? [box.AwardCfg, ...vouchers] : []);
      return { GiftBoxID, RealAwards: awards, CfgAwards: awards };
    },
  },
} satisfies Feature;

/**
 * Claims first, since that throws for unknown, incomplete and claimed tasks. Only then is the deed
 * told and the reward given. The answer holds a single award, because a daily task has just one.
 */
function claimDay(player: Player, id?: number) {
  const mine = today(player);
  const row = day.find(({ ID }) => ID === id);
  claim(mine, row && { id: row.ID, need: row.Total, points: row.Active });
  tellDeed(player, { what: 'finishTask', active: row?.Active ?? 0 });
  const [Award] = give(player, row ? [row.Award] : []).Info;
  return { TaskID: id, Active: mine.points, Award };
}

function openDay(player: Player, id?: number) {
  // Box 4 is left out on purpose of the lookup: asking for it here ends like an unknown id, with a
  // refusal. Otherwise it could be opened for its row's award instead of the pack.
  const box = dayBoxes.find(({ ID }) => ID === id && ID !== packBox);
  open(today(player), id, box?.Active);
  give(player, box ? [box.Award] : []);
  return { ActiveID: id };
}

/**
 * Marks a task as claimed and adds its points. The points come after `claimOnce`, which throws for
 * a repeated or early claim, so a task can't add them twice.
 */
function claim(mine: Progress, task: { id: number; need: number; points: number } | undefined): void {
  if (!task) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
  claimOnce(mine.claimed, task.id, (mine.done[task.id] ?? 0) >= task.need);
  mine.points += task.points;
}

/**
 * Opening a box doesn't use up points. With 85 points the boxes at 20, 40, 60 and 80 can all be
 * opened, each once, in any order.
 */
function open(mine: Progress, id: number | undefined, at: number | undefined): void {
  if (id === undefined || at === undefined) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
  claimOnce(mine.opened, id, mine.points >= at);
}

/**
 * Adds 1 for each matching deed, whatever its size, and doesn't stop at the total. Counts can
 * therefore be higher than needed, which is why claims compare with `>=`.
 */
function count(mine: Progress, rows: readonly { ID: number; counts: Rule }[], deed: Deed): void {
  for (const { ID, counts } of rows) if (counts(deed)) mine.done[ID] = (mine.done[ID] ?? 0) + 1;
}
