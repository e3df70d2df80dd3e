import { ErrorCodeType } from '../../proto/ErrorCodeType';
import { kept } from '../accounts/Account';
import { keptToday } from '../accounts/keptToday';
import { tellUnheard } from '../charge';
import { followDeeds } from '../deeds';
import type { Feature } from '../Feature';
import { give } from '../give';
import type { Player } from '../Player';
import { Refusal } from '../Refusal';
import { Dice } from '../room/Dice';
import { table } from '../tables';

/** Sums a day, and the milliseconds between two. */
const timesADay = 5;
const pause = 10 * 60_000;
/** Sums until the free dice, and days with a sum until the free wheel. */
const [timesForDice, daysForWheel] = [5, 4];
/** What is sold, by the draw that it pays. */
const goods: Partial<Record<number, number>> = { 3: 9022, 5: 9023 };

const today = keptToday('luckyMoneyToday', () => ({ claims: 0, next: 0 }));
/** `paid`: draws that wait for their player, by the goods. */
const progress = kept('luckyMoney', () => ({ times: 0, days: 0, paid: {} as Record<number, number> }));

followDeeds((account, deed) => {
  if (deed.what !== 'buy' || !Object.values(goods).includes(deed.goods)) return;
  const { paid } = progress(account);
  paid[deed.goods] = (paid[deed.goods] ?? 0) + 1;
});

/** By a draw's type: takes what it costs, or refuses. */
const take: Record<number, (player: Player) => void> = {
  1({ account, clock }) {
    const [day, mine] = [today(account, clock.now()), progress(account)];
    if (day.claims >= timesADay || clock.now() < day.next) throw new Refusal(ErrorCodeType.Retry);
    if (day.claims === 0) mine.days = Math.min(daysForWheel, mine.days + 1);
    mine.times = Math.min(timesForDice, mine.times + 1);
    day.claims++;
    day.next = clock.now() + pause;
  },
  2({ account }) {
    const mine = progress(account);
    if (mine.times < timesForDice) throw new Refusal(ErrorCodeType.Retry);
    mine.times = 0;
  },
  3: (player) => takePaid(player, 3),
  4({ account }) {
    const mine = progress(account);
    if (mine.days < daysForWheel) throw new Refusal(ErrorCodeType.Retry);
    mine.days = 0;
  },
  5: (player) => takePaid(player, 5),
};

/** Lucky money: a sum several times a day, and dice and wheels that multiply it. */
export default {
  messages: {
    GoodLuckGoldInfoReq(player) {
      const { account, clock } = player;
      // The lobby asks whenever the player comes back to it.
      tellUnheard(player);
      const { claims, next } = today(account, clock.now());
      const { times, days } = progress(account);
      player.send('GoodLuckGoldInfoReq', {
        LeftTimes: timesADay - claims,
        LeftSeconds: Math.max(0, Math.ceil((next - clock.now()) / 1000)),
        AwardTimes: times,
        AwardDays: days,
      });
    },
    GoodLuckGoldAwardReq(player, { Type = 0 }) {
      const row = table('CfgHyj').find(({ ID }) => ID === Type);
      if (!row) throw new Refusal(ErrorCodeType.Retry);
      take[Type]?.(player);
      // What is worth four times as much comes half as often. The daily sum has no multiples.
      const Multiple = new Dice(() => player.random()).weigh(row.Content, (multiple) => 1 / Math.sqrt(multiple)) ?? 1;
      const bonus = table('CfgVipPower')[player.account.profile.VipLevel - 1]?.LuckyAdd ?? 0;
      const [id, sum] = row.Award;
      const Score = Math.round((sum * (100 + bonus) * Multiple) / 100);
      give(player, [[id, Score]]);
      player.send('GoodLuckGoldAwardReq', { Type, Multiple, Score });
    },
  },
} satisfies Feature;

function takePaid({ account }: Player, type: number): void {
  const { paid } = progress(account);
  const id = goods[type] ?? 0;
  const left = paid[id] ?? 0;
  if (left === 0) throw new Refusal(ErrorCodeType.Retry);
  paid[id] = left - 1;
}
