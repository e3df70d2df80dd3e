/*
 * Counts what players do during the voyage, turns complete tasks into points, points into levels,
 * and levels into rewards. Deeds raise counters in the state of the day or of the voyage, and
 * stateOf compares these with the tasks. Claiming a task adds its points, from which the reached
 * level is worked out anew each time, while the kept level tells how far the rewards have been
 * claimed. Buying the second row pays it for the claimed levels at once and for later ones with
 * their claim. The same claims serve requests and the leftovers.
 */
import type { Draft, ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { OfferFamily } from '#rules/OfferFamily';
import { SpecialGame } from '#rules/room/SpecialGame';
import { voyageStates } from '#rules/states';
import { DRAWS, deedLists, SUPREME } from '#rules/voyage';
import type { Someone } from '../../accounts/Account';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give, together } from '../../give';
import { isUnderWay, todayOf, voyageOf } from '../../keptForRooms/voyage';
import type { Player } from '../../Player';
import { table } from '../../tables';
import { sellGoods } from '../shop/goods';
import { timesBought } from '../shop/limits';
import { drawPrizes, latestDraws } from './draws';

type Task = ReturnType<typeof tasks>[number];

const tasks = () => table('cfgbycj');

const catches =
  (...kinds: number[]) =>
  (deed: Deed) =>
    deed.what === 'catch' && kinds.includes(deed.kind);
const plays = (game: SpecialGame) => (deed: Deed) => deed.what === 'playGame' && deed.game === game;

/** The deeds that count for each of the daily tasks, by its number. */
const ofDay: Readonly<Record<number, (deed: Deed) => boolean>> = {
  1: (deed) => deed.what === 'draw' && deed.where === 'couponPool',
  2: plays(SpecialGame.Laser),
  3: plays(SpecialGame.Rocket),
  4: catches(GreatFish.FallenAngel),
  5: catches(GreatFish.MoneyTree, GreatFish.RootedMoneyTree),
  6: catches(GreatFish.TurntableFish),
  7: catches(GreatFish.ThorsHammer),
  8: catches(GreatFish.RagingBull),
  9: catches(GreatFish.FirePhoenix),
  // Free goods come with a price of 0 and don't count as a purchase.
  10: (deed) => deed.what === 'buy' && deed.price > 0,
};
/** Whether the deed is the catch of a golden fish: a toad, a koi, a starfish, or one of the greater ones. */
const isGolden = catches(
  13,
  29,
  39,
  GreatFish.GoldenDragonfish,
  GreatFish.GoldenTotem,
  GreatFish.TempleTurtle,
  GreatFish.GoldenPig,
  GreatFish.GoldenMooncake,
  GreatFish.GoldenDolphin,
);

followDeeds((player, deed) => {
  if (!isUnderWay(player)) return;
  const { done } = todayOf(player);
  // Object.entries gives the keys as strings, so they are turned back into task numbers. The count
  // goes on beyond a task's target.
  for (const [id, counts] of Object.entries(ofDay)) if (counts(deed)) done[Number(id)] = (done[Number(id)] ?? 0) + 1;
  if (deed.what !== 'catch') return;
  const mine = voyageOf(player);
  mine.fish++;
  // A golden fish counts twice, here and among all fish.
  if (isGolden(deed)) mine.golden++;
});

const forVoyage = { times: 1, each: 'voyage' } as const;
const isBought = (player: Someone) => timesBought(player, SUPREME, forVoyage) > 0;

/** Sells the second row of rewards. With it come the rewards for all levels that have been claimed before. */
sellGoods((id, buyer) => {
  if (id !== SUPREME) return undefined;
  // The level in the state is the claimed one, not the reached one. A player who has reached level
  // 11 but claimed only level 1 gets the second row of level 1 now, and the others when claiming
  // them.
  const paid = levels().filter(({ AchieveLevel }) => AchieveLevel <= voyageOf(buyer).level);
  return { items: together(paid.flatMap(({ AchieveAward2 }) => AchieveAward2)), kind: OfferFamily.VoyageTrack, limit: forVoyage };
});

const levels = () => table('cfgcjdj').filter(({ AchieveLevel }) => AchieveLevel > 0);

const paysOf = (who: Someone, { AchieveAward1, AchieveAward2 }: ReturnType<typeof levels>[number]): Gift[] =>
  isBought(who) ? [...AchieveAward1, ...AchieveAward2] : AchieveAward1;

/**
 * Counts the levels that the points pay for, where each level costs its own points on top of those
 * before. If three levels cost 10, 20 and 30, then 35 points leave 25, 5 and -25, which makes
 * level 2. This needs the rows in the order of their levels.
 */
function levelBy(points: number): number {
  let left = points;
  return levels().filter(({ AchievePoint }) => {
    left -= AchievePoint;
    return left >= 0;
  }).length;
}

const { claimable, ahead, claimed } = voyageStates;

function stateOf(player: Someone, { Id, AchieveType, TotalVal }: Task): { Value: number; Status: number } {
  const mine = voyageOf(player);
  const today = todayOf(player);
  const isOfDay = AchieveType === deedLists.day;
  const done = isOfDay ? (today.done[Id] ?? 0) : AchieveType === deedLists.fish ? mine.fish : mine.golden;
  const isPaid = (isOfDay ? today : mine).paid.includes(Id);
  // Only the shown value is capped: 25 fish for a target of 20 are told as 20, and the task is
  // claimable.
  return { Value: Math.min(TotalVal, done), Status: isPaid ? claimed : done >= TotalVal ? claimable : ahead };
}

/** Claims the tasks of the whole voyage that are complete, and the reached levels. Returns their rewards. */
export function takeDeeds(who: Someone): Gift[] {
  const mine = voyageOf(who);
  const done = tasks().filter((task) => task.AchieveType !== deedLists.day && stateOf(who, task).Status === claimable);
  const won = done.map((task) => take(who, task));
  // Must come after the tasks are taken, because their points can lift the player to further
  // levels, which are then paid here as well.
  const reached = levels().filter(({ AchieveLevel }) => AchieveLevel > mine.level && AchieveLevel <= levelBy(mine.points));
  // Adding the number of rows gives the new level only because levels follow each other without
  // gaps.
  mine.level += reached.length;
  return [...won, ...reached.flatMap((level) => paysOf(who, level))];
}

/** Claims the complete tasks of that day, and returns their rewards. */
export function takeDeedsOfDay(who: Someone): Gift[] {
  const done = tasks().filter((task) => task.AchieveType === deedLists.day && stateOf(who, task).Status === claimable);
  return done.map((task) => take(who, task));
}

/** Tasks that bring points. Points raise the player's level, which brings rewards, and can be spent on draws. */
export default {
  messages: {
    CSBYCJInfo(player) {
      // Draws raise what is spent and leave the points alone, so spending never lowers the level.
      const { points, spent, level } = voyageOf(player);
      return {
        AchieveLevel: levelBy(points),
        CurAchieveLevel: level,
        TotalAchievePoint: points,
        CurAchievePoint: points - spent,
        IsBuy: isBought(player),
      };
    },
    CSBYCJTaskInfo(player, { TaskType }) {
      if (TaskType === DRAWS) player.send('SCBYCJRecord', { Records: latestDraws(player) });
      const list = tasks().filter(({ AchieveType }) => AchieveType === TaskType);
      return { TaskInfo: list.map((task) => ({ Id: task.Id, ...stateOf(player, task) })) };
    },
    CSBYCJCompleteTask: (player, { Id }) => ({ Reward: complete(player, Id) }),
    CSBYCJAchieveReward(player) {
      const mine = voyageOf(player);
      // Each request claims a single level, the one after the last claimed, so none can be
      // skipped.
      const next = levels().find(({ AchieveLevel }) => AchieveLevel === mine.level + 1);
      if (!next || next.AchieveLevel > levelBy(mine.points)) return { Reward: [] };
      mine.level++;
      return { Reward: give(player, paysOf(player, next)).Info };
    },
    CSBYCJBuy: (player, { Num }): Draft<ResponseOf<'CSBYCJBuy'>> => ({ Reward: drawPrizes(player, Num).map((ID) => ({ ID })) }),
  },
} satisfies Feature;

/** Claims a task. Returns nothing if it isn't complete, or was claimed before. */
function complete(player: Player, id?: number) {
  const task = tasks().find(({ Id }) => Id === id);
  if (!task || stateOf(player, task).Status !== claimable) return [];
  return give(player, [take(player, task)]).Info;
}

/**
 * Marks a task as paid and adds its points, without checking its state or handing out the award.
 * Callers must make sure that it is claimable, and must give or mail what is returned.
 */
function take(who: Someone, { Id, AchieveType, AchievePoint, Award }: Task): Gift {
  const mine = voyageOf(who);
  (AchieveType === deedLists.day ? todayOf(who) : mine).paid.push(Id);
  mine.points += AchievePoint;
  return Award;
}
