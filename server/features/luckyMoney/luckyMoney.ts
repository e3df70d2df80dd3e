import { ErrorCodeType } from '#proto/ErrorCodeType';
import { daysForWheel, timesForDice } from '#rules/luckyMoney';
import { kept } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { followDeeds, tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { drawTaken, putOffDraws, tellDraws } from '../shop/charge';
import { drawOf, luckySum, paidDraws } from './luckySums';

/** How many sums a player can claim a day. One is worth a thousand shots in the second room. */
const timesADay = 1;
/** For new players that is ten times as much, so they get the first one only after so many milliseconds. */
const patience = 30 * 60_000;

const today = keptToday('luckyMoneyToday', () => ({ claims: 0 }));
/** `paid` has the number of bought draws that haven't been used yet, by their goods. */
const progress = kept('luckyMoney', () => ({ times: 0, days: 0, paid: {} as Record<number, number> }));

followDeeds((player, deed) => {
  if (deed.what !== 'buy' || !paidDraws[deed.goods]) return;
  const { paid } = progress(player);
  paid[deed.goods] = (paid[deed.goods] ?? 0) + 1;
});

/** Takes what a draw costs, or throws. The keys are the types of draws. */
const take: Record<number, (player: Player) => void> = {
  1(player) {
    const [day, mine] = [today(player), progress(player)];
    if (day.claims >= timesADay || waits(player) > 0) throw new Refusal(ErrorCodeType.Retry);
    if (day.claims === 0) mine.days = Math.min(daysForWheel, mine.days + 1);
    mine.times = Math.min(timesForDice, mine.times + 1);
    day.claims++;
  },
  2(player) {
    const mine = progress(player);
    if (mine.times < timesForDice) throw new Refusal(ErrorCodeType.Retry);
    mine.times = 0;
  },
  3: (player) => takePaid(player, 3),
  4(player) {
    const mine = progress(player);
    if (mine.days < daysForWheel) throw new Refusal(ErrorCodeType.Retry);
    mine.days = 0;
  },
  5: (player) => takePaid(player, 5),
};

/** Lucky money: a sum each day, and dice and wheels that multiply it. */
export default {
  messages: {
    GoodLuckGoldInfoReq(player) {
      // Clients ask each time the player comes back to the lobby, and at midnight.
      tellDraws(player);
      const { times, days } = progress(player);
      return {
        LeftTimes: timesADay - today(player).claims,
        LeftSeconds: Math.ceil(waits(player) / 1000),
        AwardTimes: times,
        AwardDays: days,
      };
    },
    GoodLuckGoldAwardReq(player, { Type = 0 }) {
      const [row, takeCost] = [drawOf(Type), take[Type]];
      if (!row || !takeCost) throw new Refusal(ErrorCodeType.Retry);
      if (Object.values(paidDraws).includes(Type) && putOffDraws(player)) return;
      takeCost(player);
      // Draws the multiple. Twice as much comes half as often. The daily sum has only one.
      const Multiple = player.dice.weigh(row.Content, (multiple) => 1 / multiple) ?? 1;
      const Score = luckySum(player.account, Type, Multiple);
      give(player, [[row.Award[0], Score]]);
      tellDeed(player, { what: 'draw', where: 'luckyMoney', count: 1 });
      return { Type, Multiple, Score };
    },
  },
} satisfies Feature;

/** Milliseconds until a new player may claim the first sum. */
const waits = ({ account, clock }: Player) => Math.max(0, account.created + patience - clock.now());

function takePaid({ account }: Player, type: number): void {
  const { paid } = progress(account);
  const id = Object.keys(paid).find((one) => paidDraws[Number(one)] === type && paid[Number(one)]);
  if (!id) throw new Refusal(ErrorCodeType.Retry);
  paid[Number(id)] = (paid[Number(id)] ?? 0) - 1;
  drawTaken(account, Number(id));
}
