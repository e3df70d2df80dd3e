import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give } from '../../give';
import { isUnderWay, pigOf, todayOf, voyageOf } from '../../keptForRooms/voyage';
import { goldOf } from '../../measures';

/** This part of what is won in the rooms, so much gold for each minute there, and for each yuan that is paid. */
const [WON, MINUTE, YUAN] = [0.02, 500, 4000];

/** Where a pig's gold comes from, with the columns that tell how much of it a day. */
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

/** Takes the gold of a pig that is full enough to be smashed. */
export function takePig(who: Someone): Gift[] {
  const mine = voyageOf(who);
  const { gold } = mine;
  if (gold === 0 || gold < (pigOf(who)?.LoadNum ?? 0)) return [];
  mine.gold = 0;
  return [[ItemId.Gold, gold]];
}

/** The voyage's pig: it fills by fishing, time and payments until it is smashed. */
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
