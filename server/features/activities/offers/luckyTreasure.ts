import type { OutcomeOf } from '#proto/answers';
import type { LuckyTreasure } from '#rules/activities/awards';
import { ChargeKind } from '#rules/ChargeKind';
import { ItemId } from '#rules/ItemId';
import { pick } from '#rules/pick';
import type { Someone } from '../../../accounts/Account';
import { spend } from '../../../accounts/award';
import { keptToday } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import type { Player } from '../../../Player';
import { happenings } from '../../../room/robots/rivals';
import { sellGoods } from '../../shop/goods';
import { awardsOf } from '../awards';

const NAME = 'luckyTreasure';
/** The goods with the lowest price. Those with higher prices have the numbers after it. */
const FIRST = 8231;
/** The most packs a day. */
const daily = 3;
/** How often the reels stop at each price and at each bonus. */
const often = {
  price: [30, 25, 18, 12, 9, 6],
  bonus: [40, 28, 16, 9, 5, 2],
};
/** Robots buy packs, too: one every so many milliseconds. Players see the last `told` of them. */
const [APART, told] = [23 * 60_000, 8];

/**
 * What the reels show, counted from 0, or -1 before the first turn. `lock` is 1 if the reel with the price is locked, and 2 for the one
 * with the bonus.
 */
const reels = keptToday(NAME, () => ({ price: -1, bonus: -1, lock: 0, free: 1, bought: 0 }));
const treasure = () => awardsOf<LuckyTreasure>(NAME);
const isOpen = ({ clock }: Someone) => calendarOf(clock).isOpen(NAME);

/** Only the pack that the reels show can be bought. It contains the bonus that they show at the moment of the payment. */
sellGoods((id, buyer) => {
  const mine = reels(buyer);
  const { LuckPrice, LuckAddition } = treasure();
  const price = LuckPrice[id - FIRST];
  if (!price) return undefined;
  const gold = (price.PriceCoins * (100 + (LuckAddition[mine.bonus]?.Addition ?? 0))) / 100;
  return {
    items: [[ItemId.Gold, gold]],
    kind: ChargeKind.LuckyTreasure,
    limit: { times: daily, each: 'day' },
    isClosed: !isOpen(buyer) || mine.price !== id - FIRST || mine.bought >= daily,
    paid(who) {
      const { bought, free } = reels(who);
      Object.assign(reels(who), { price: -1, bonus: -1, lock: 0, free: free + 1, bought: bought + 1 });
    },
  };
});

/** Two reels draw the price of a pack of gold, and how much more is in it. */
export default {
  messages: {
    HongYunBaoZangInfoResp: (player) => ({
      ...tell(player),
      LeftBuyTimes: daily - reels(player).bought,
      Records: lucky(player),
    }),
    HongYunBaoZangSeekResp(player) {
      const mine = reels(player);
      const { Price } = treasure().Frequency[0];
      const { account, dice } = player;
      if (!isOpen(player) || mine.bought >= daily) return { ResCode: 'closed' };
      if (mine.free > 0) mine.free--;
      else if (!spend(account, { ID: ItemId.Diamonds, Counts: Price })) return { ResCode: 'tooFew' };
      const turn = (chances: readonly number[]) => dice.weigh([...chances.entries()], ([, chance]) => chance)?.[0] ?? 0;
      if (mine.lock !== 1) mine.price = turn(often.price);
      if (mine.lock !== 2) mine.bonus = turn(often.bonus);
      return { ResCode: 'done', UserDiamond: account.profile.Diamond, ...tell(player) };
    },
    HongYunBaoZangLockReq(player, { LockID = 0 }) {
      const mine = reels(player);
      const { account } = player;
      const answer = (ResCode: OutcomeOf<'HongYunBaoZangLockReq'>) => ({
        ResCode,
        UserDiamond: account.profile.Diamond,
        LockState: mine.lock,
      });
      if (![1, 2].includes(LockID) || !isOpen(player)) return answer('failed');
      if (mine.lock) return answer(mine.lock === LockID ? 'again' : 'otherReel');
      if (mine.price < 0) return answer('nothing');
      if (!spend(account, { ID: ItemId.Diamonds, Counts: treasure().Frequency[1].Locking })) return answer('tooFew');
      mine.lock = LockID;
      return answer('done');
    },
    HongYunBaoZangUnLockReq(player, { UnLockID }) {
      const mine = reels(player);
      const isLocked = mine.lock > 0 && mine.lock === UnLockID;
      if (isLocked) mine.lock = 0;
      return { ResCode: isLocked ? 'done' : 'open', LockState: mine.lock };
    },
  },
} satisfies Feature;

function tell(player: Player) {
  const { price, bonus, lock, free } = reels(player);
  const { LuckPrice, LuckAddition } = treasure();
  return {
    SMoney: LuckPrice[price]?.Price ?? 0,
    Addition: LuckAddition[bonus]?.Addition ?? 0,
    GoodsID: price < 0 ? 0 : FIRST + price,
    LockState: lock,
    FreeTimes: free,
  };
}

/** Who has bought a rich pack lately. */
function lucky({ clock }: Player) {
  const { LuckPrice, LuckAddition } = treasure();
  const now = clock.now();
  return happenings(NAME, APART, now - told * APART, now).map(({ who, luck }) => ({
    VipLevel: who.account.profile.VipLevel,
    NickName: who.account.profile.NickName,
    SMoney: pick(LuckPrice, luck)?.Price,
    Addition: LuckAddition[LuckAddition.length - 1 - (Math.floor(luck * 30) % 4)]?.Addition,
  }));
}
