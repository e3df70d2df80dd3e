import { dailyDeeds, type LoveDeed, type LoveTask, loveStages, trialRooms } from '#rules/love';
import { isAmong } from '#rules/rooms';
import { voyageStates } from '#rules/states';
import type { Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give, tryClaim } from '../../give';
import type { Player } from '../../Player';
import type { World } from '../../World';
import { mailsLeftovers } from '../activities/leftovers';
import { hasTrial, isOnTrial, trialOf } from './packs';

/** The states of a task. */
const { claimable, ahead, claimed } = voyageStates;
/** A catch counts as a great one if it wins so many times its price. */
const GREAT = 50;

const today = keptToday('loveTrial', () => ({ done: {} as Record<string, number>, claimed: [] as number[] }));

/** The stage for whose red point each player was told last, or 0. */
const told = new WeakMap<Player, number>();

followDeeds((player, deed) => {
  if (!('room' in deed) || !isAmong(trialRooms, deed.room)) return;
  if (!calendarOf(player.clock).isOpen('love')) return;
  // Deeds on the day of the purchase count for the daily tasks, even if they came before it.
  const isBegun = isOnTrial(player);
  const { level, done } = trialOf(player);
  const fish = loveStages[level - 1]?.fish ?? 0;
  const day = today(player).done;
  for (const [name, more] of Object.entries(measure(deed, fish))) {
    const isOfDay = dailyDeeds.includes(name as LoveDeed);
    const counter = isOfDay ? day : done;
    if (isOfDay || isBegun) counter[name] = (counter[name] ?? 0) + more;
  }
});

/** What a deed in the dragon king's sea adds to each count. */
function measure(deed: Deed, theme: number): Partial<Record<LoveDeed, number>> {
  if (deed.what === 'enterRoom') return { enter: 1 };
  if (deed.what === 'stay') return { minutes: deed.seconds / 60 };
  if (deed.what === 'fire') return { shots: deed.bullets, allShots: deed.bullets };
  if (deed.what !== 'catch') return {};
  const gold = deed.price * deed.worth;
  const boss = Number(deed.isBoss);
  return { gold, allGold: gold, bosses: boss, theme: Number(deed.kind === theme), greats: Number(deed.worth >= GREAT) };
}

/** The lovers' trial: tasks bring fate, fate brings rewards, and with enough of it the next stage begins. */
export default {
  messages: {
    SCGetQiXiChuangGuanInfo(player) {
      const { level, fate } = trialOf(player);
      return {
        Level: level,
        IsComplete: level > loveStages.length,
        CurActiveValue: fate,
        TaskInfo: (loveStages[level - 1]?.tasks ?? []).map((task) => ({
          TaskId: task.id,
          CurCollection: doneOf(player, task),
          TaskStatus: statusOf(player, task),
        })),
      };
    },
    SCGetChuangGuanReward(player, { Level = 0, TaskId = 0 }) {
      const { level } = trialOf(player);
      const task = loveStages[level - 1]?.tasks.find(({ id }) => id === TaskId);
      const isDue = isOnTrial(player) && Level === level && task !== undefined && statusOf(player, task) === claimable;
      if (!task || tryClaim(claimedOf(player, task), TaskId, isDue)) return { ErrorCode: 'refused' };
      const won = rise(player, task);
      if (won.length > 0) player.send('SCGetQiXiChuangGuanReward', { CfgAward: give(player, won).Info });
      return { ErrorCode: 'done', ActiveValue: task.fate };
    },
  },
  everySecond({ players }) {
    for (const player of players) {
      const { level } = trialOf(player);
      const tasks = isOnTrial(player) ? (loveStages[level - 1]?.tasks ?? []) : [];
      const waits = tasks.some((task) => statusOf(player, task) === claimable) ? level : 0;
      if (waits && waits !== told.get(player)) player.send('SCQiXiChuangGuanRed', { ShowRed: true, Level: level });
      told.set(player, waits);
    }
  },
} satisfies Feature;

/** Adds the fate of a task, and returns the rewards that are reached by it. The last one leads to the next stage. */
function rise(who: Someone, { fate }: LoveTask): Gift[] {
  const trial = trialOf(who);
  const { rewards = [] } = loveStages[trial.level - 1] ?? {};
  const before = trial.fate;
  trial.fate += fate;
  const won = rewards.filter(({ at }) => before < at && trial.fate >= at).flatMap(({ awards }) => awards);
  if (trial.fate >= (rewards.at(-1)?.at ?? 0)) Object.assign(trial, { level: trial.level + 1, fate: 0, done: {}, claimed: [] });
  return won;
}

const isDaily = ({ deed }: LoveTask) => dailyDeeds.includes(deed);

/**
 * Claims all tasks that are due, and returns the rewards that their fate reaches. That may lead to the next stage, where today's deeds
 * count for the daily tasks, too.
 */
function takeTasks(who: Someone, world: World, isDue: (task: LoveTask) => boolean): Gift[] {
  const { level } = trialOf(who);
  if (!hasTrial(who)) return [];
  const won = (loveStages[level - 1]?.tasks ?? []).filter(isDue).flatMap((task) => {
    const isDone = trialOf(who).level === level && statusOf(who, task) === claimable;
    return tryClaim(claimedOf(who, task), task.id, isDone) ? [] : rise(who, task);
  });
  // The fate must be saved even if it hasn't reached a reward.
  world.accounts.save(who.account);
  return trialOf(who).level > level ? [...won, ...takeTasks(who, world, isDue)] : won;
}
mailsLeftovers('love', (who, world) => takeTasks(who, world, () => true));
mailsLeftovers('love', (who, world) => takeTasks(who, world, isDaily), 'day');

const claimedOf = (player: Someone, task: LoveTask) => (isDaily(task) ? today(player) : trialOf(player)).claimed;

function doneOf(player: Someone, task: LoveTask): number {
  const { done } = isDaily(task) ? today(player) : trialOf(player);
  return Math.floor(done[task.deed] ?? 0);
}

function statusOf(player: Someone, task: LoveTask): number {
  if (claimedOf(player, task).includes(task.id)) return claimed;
  return doneOf(player, task) >= task.need ? claimable : ahead;
}
