import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give } from '../../give';
import { isUnderWay, pigOf, todayOf, voyageOf } from '../../keptForRooms/voyage';
import { goldOf } from '../../measures';

/** Which part of the gold that is won in rooms goes into the pig, and how much gold each minute there and each paid yuan adds. */
const [WON, MINUTE, YUAN] = [0.02, 500, 4000];

/** The sources of the pig's gold, each with the column that limits it for a day. */
const sources: readonly [column: 'CanNum' | 'OnlNum' | 'MoneyNum', gold: (deed: Deed) => number][] = [
  ['CanNum', (deed) => goldOf(deed) * WON],
  ['OnlNum', (deed) => (deed.what === 'stay' ? (deed.seconds / 60) * MINUTE : 0)],
  ['MoneyNum', (deed) => (deed.what === 'buy' ? deed.price * YUAN : 0)],
];

followDeeds((player, deed) => {
  const pig = pigOf(player);
  if (!pig || !isUnderWay(player)) return;
  for (const [place, [column, goldOf]] of sources.entries()) {
    const today = todayOf(player).pig;
    const before = today[place] ?? 0;
    const more = Math.max(0, Math.min(Math.round(goldOf(deed)), pig[column] - before));
    today[place] = before + more;
    voyageOf(player).gold += more;
  }
});

/** Claims the pig's gold if there is enough to smash it, and returns it. */
export function takePig(who: Someone): Gift[] {
  const mine = voyageOf(who);
  const { gold } = mine;
  if (gold === 0 || gold < (pigOf(who)?.LoadNum ?? 0)) return [];
  mine.gold = 0;
  return [[ItemId.Gold, gold]];
}

/** The pig of the voyage. It fills through catches, time and payments until the player smashes it. */
export default {
  messages: {
    CSZCJBInfo(player) {
      const pig = pigOf(player);
      const { gold } = voyageOf(player);
      const [FishScore, OnlineScore, RechargeScore] = todayOf(player).pig;
      return { Vip: (pig?.Id ?? 1) - 1, ToalScore: gold, FishScore, OnlineScore, RechargeScore, Can: gold >= (pig?.LoadNum ?? 0) };
    },
    CSZCJBGetGold(player) {
      const [gold] = give(player, takePig(player)).Info;
      return gold ? { ErrorCode: 'done', ToalScore: gold.Counts } : { ErrorCode: 'early' };
    },
  },
} satisfies Feature;
