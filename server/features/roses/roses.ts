/*
 * Runs an event in which players spend roses on random prizes, and claim further awards for the
 * number of roses sent and for two daily tasks. Deeds fill the day's task counters and sending
 * fills the event's own counter; `percent` and `stateOf` turn these into what can be claimed. The
 * message handlers, the red dot and the mails for leftovers all rely on the same two records, so
 * an award claimed in one way isn't paid again in another. Handlers take the price or mark the
 * claim first, and only then give something.
 */
import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { isUsual } from '#rules/rooms';
import { ROSES_OF_ALL, rosePieces, rosePrizes, roseSteps, roseTasks } from '#rules/roses';
import type { Someone } from '../../accounts/Account';
import { held, spend } from '../../accounts/award';
import { isOwned } from '../../accounts/bag';
import { keptFor, keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { followDeeds, tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimable, claimState, type Gift, give, tellDuration, tryClaim } from '../../give';
import type { Player } from '../../Player';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';

/** How often a rose brings each prize, in ten thousand times. A player gets the cannon and the wings for good only once. */
const often = [2, 3, 20, 15, 120, 20, 60, 60, 20, 30, 60, 250, 300, 350, 800, 900, 900, 1090, 300, 1100, 980, 250, 700, 820, 350, 200, 300];
/** How many times as often sparkling prizes come if ten roses are sent together. */
const TOGETHER = 1.5;

/**
 * `steps` holds the indexes of claimed entries in `roseSteps`, and `exchanged` counts up to
 * `rosePieces.times`. These last for the event, while the task record below is kept for a day.
 */
const mine = keptFor('roses', () => ({ sent: 0, steps: [] as number[], exchanged: 0 }));
/**
 * `done` and `claimed` go by the place in `roseTasks`: 0 is the task for activity, 1 the one for
 * shots. Reordering the tasks would mix up their counters.
 */
const today = keptToday('roseTasks', () => ({ done: roseTasks.map(() => 0), claimed: [] as number[] }));

followDeeds((player, deed) => {
  // Deeds outside the event leave no trace, so nobody can work ahead for it.
  if (!calendarOf(player.clock).isOpen('roses')) return;
  const { done } = today(player);
  // Adds the activity that the task is worth, not 1 for the task.
  if (deed.what === 'finishTask') done[0] = (done[0] ?? 0) + deed.active;
  const isDragonKings = deed.what === 'fire' && isUsual(deed.room) && deed.room.Level === 4;
  if (isDragonKings) done[1] = (done[1] ?? 0) + deed.bullets;
});

// The dot shows as long as there is something to do: a step reached but not claimed, a rose to
// send, or a task to claim.
waitsIn('roses', (player) => {
  const { steps } = mine(player);
  const hasStep = roseSteps.some(({ at }, i) => percent(player) >= at && !steps.includes(i));
  return hasStep || held(player.account, ItemId.Rose) > 0 || roseTasks.some((_, i) => stateOf(player, i) === claimable);
});

// `tryClaim` returns a reason when it refuses and nothing when it succeeds, hence the empty list
// in the first branch. It also marks the step, so what is mailed can't be claimed again.
mailsLeftovers('roses', (who) =>
  roseSteps.flatMap(({ at, awards }, i) => (tryClaim(mine(who).steps, i, percent(who) >= at) ? [] : awards)),
);

// The same for tasks, but at the end of each day. A task has a single gift, which is wrapped in a
// list here, while a step already has a list of them.
mailsLeftovers(
  'roses',
  (who) => roseTasks.flatMap(({ awards }, i) => (tryClaim(today(who).claimed, i, stateOf(who, i) === claimable) ? [] : [awards])),
  'day',
);

/** Players send roses to two lovers. Each rose brings something, and many together bring more. */
export default {
  messages: {
    QiXiActiveLoginDataResp(player) {
      const { account } = player;
      const { sent, steps, exchanged } = mine(player);
      const [active = 0, shots = 0] = today(player).done;
      return {
        PropNum: held(account, ItemId.Rose),
        FlyCount: sent,
        FlyMaxCfg: ROSES_OF_ALL,
        GainGiftInfo: steps,
        ActiveTaskProcess: active,
        ActiveTaskState: stateOf(player, 0),
        FireTaskProcess: shots,
        FireTaskState: stateOf(player, 1),
        PropPieceNum: held(account, ItemId.RosePiece),
        LeftExchangeCount: rosePieces.times - exchanged,
      };
    },
    QiXiActiveLoginFlyReq(player, { Ten = false }) {
      const { account } = player;
      const count = Ten ? 10 : 1;
      const isOpen = calendarOf(player.clock).isOpen('roses');
      // While the event is closed `spend` isn't reached, so no roses are lost. The client gets the
      // same `tooFew` as for missing roses.
      const isPaid = isOpen && spend(account, { ID: ItemId.Rose, Counts: count });
      if (!isPaid) return { ResCode: 'tooFew', LeftXiqueNum: held(account, ItemId.Rose), FlyCount: mine(player).sent };
      mine(player).sent += count;
      tellDeed(player, { what: 'draw', where: 'roses', count });
      // One after the other, so that nobody can win twice what a player gets only once.
      const won = Array.from({ length: count }, () => {
        // `draw` looks at what the account owns, so the prize must be given before the next draw.
        const prize = draw(player, Ten);
        return { shown: tellDuration([prize]).Info, real: give(player, [prize]).Info };
      });
      return {
        ResCode: 'done',
        LeftXiqueNum: held(account, ItemId.Rose),
        FlyCount: mine(player).sent,
        RealAwards: { Info: won.flatMap(({ real }) => real) },
        CfgAwards: { Info: won.flatMap(({ shown }) => shown) },
      };
    },
    QiXiActiveLoginGainPhaseAwardReq(player, { PhaseID = 0 }) {
      const step = roseSteps[PhaseID];
      // An unknown `PhaseID` has no step, so the condition is false and the claim is refused
      // without being marked.
      const refused = tryClaim(mine(player).steps, PhaseID, step !== undefined && percent(player) >= step.at);
      if (refused || !step) return { ResCode: refused ?? 'early', PhaseID };
      return { ResCode: 'done', PhaseID, ...paidWith(player, step.awards) };
    },
    QiXiActiveLoginGainTaskAwardReq(player, { FireTask = false }) {
      // `false` becomes 0 and `true` becomes 1, the places of the two tasks.
      const place = Number(FireTask);
      const task = roseTasks[place];
      const refused = tryClaim(today(player).claimed, place, stateOf(player, place) === claimable);
      if (refused || !task) return { ResCode: refused ?? 'early', FireTask };
      return { ResCode: 'done', FireTask, ...paidWith(player, [task.awards]) };
    },
    QiXiActiveLoginExchangeXiqueResp(player) {
      const { account } = player;
      const saved = mine(player);
      // A function, so that the numbers are read when the answer is made. After a successful
      // exchange they already include the pieces spent and the raised count.
      const answer = (ResCode: OutcomeOf<'QiXiActiveLoginExchangeXiqueResp'>) => ({
        ResCode,
        XiquePieceNum: held(account, ItemId.RosePiece),
        LeftExchangeCount: rosePieces.times - saved.exchanged,
      });
      // Checked before anything is spent, so an exchange over the limit costs no pieces.
      if (saved.exchanged >= rosePieces.times) return answer('tooOften');
      const isOpen = calendarOf(player.clock).isOpen('roses');
      if (!isOpen || !spend(account, { ID: ItemId.RosePiece, Counts: rosePieces.cost })) return answer('tooFew');
      saved.exchanged++;
      return { ...answer('done'), ...paidWith(player, [[ItemId.Rose, 1]]) };
    },
  },
} satisfies Feature;

/**
 * Rounded, so 9.5 per cent already reaches a step at 10. There is no upper limit: sending goes on
 * beyond `ROSES_OF_ALL`.
 */
const percent = (player: Someone) => Math.round((100 * mine(player).sent) / ROSES_OF_ALL);

function stateOf(player: Someone, place: number): number {
  const { done, claimed } = today(player);
  return claimState(claimed.includes(place), (done[place] ?? 0) >= (roseTasks[place]?.need ?? 0));
}

/**
 * Picks one prize by weight but doesn't give it. Weights are matched to `rosePrizes` by index, so
 * both lists must keep the same length and order. In a sending of ten, a sparkling prize of weight
 * 20 counts as 30.
 */
function draw({ account, dice }: Player, isTen: boolean): Gift {
  const chances = rosePrizes.map(([item, count, seconds, light = 0], i) => {
    // Players who have it only for a time can still win it.
    const chance = (often[i] ?? 0) * (isTen && light > 1 ? TOGETHER : 1);
    // What a player owns for good gets weight 0 and can't come again.
    return { gift: [item, count, seconds] as Gift, chance: isOwned(account, item) ? 0 : chance };
  });
  // The coins are the fallback if the dice return no prize.
  return dice.weigh(chances, ({ chance }) => chance)?.gift ?? [ItemId.Gold, 500_000];
}

/**
 * Calling this pays the awards out, so it may run only after the claim or payment has succeeded.
 */
const paidWith = (player: Player, awards: readonly Gift[]) => ({
  CfgAwards: tellDuration(awards),
  RealAwards: give(player, awards),
});
