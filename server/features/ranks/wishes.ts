import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { type Account, kept } from '../../accounts/Account';
import { pay } from '../../accounts/purse';
import { addDays, midnight } from '../../days';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { pointsIn } from '../../keptForRooms/rankPoints';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { happenings } from '../../room/robots/rivals';
import type { World } from '../../World';
import { sendMail } from '../mail/mails';
import { daysOver } from './daysOver';
import { standings } from './standings';

const COST = 1000;
const WISHES_A_DAY = 3;
/** For so many milliseconds before midnight no wishes are accepted. */
const CLOSED = 600_000;

/** How many coins are in the pool at midnight, and how many are added each second. */
const POOL = { begins: 2_000_000, grows: 25 };
/** The shares of the day's pool for the players with the most peak points, in per cent. */
const SHARES = [10, 6, 4, 3, 2];
/** For how many days wishes are remembered, and shares are paid to players who don't come. */
const PAID_FOR = 15;

/** What may be won, and how often in a hundred wishes. */
const prizes: readonly { often: number; won?: readonly [item: number, count: number] }[] = [
  { often: 40 },
  { often: 25, won: [ItemId.Gold, 1000] },
  { often: 15, won: [ItemId.Rage, 1] },
  { often: 12, won: [ItemId.Gold, 3000] },
  { often: 6, won: [ItemId.Diamonds, 10] },
  { often: 2, won: [ItemId.Gold, 20_000] },
];

/** How many of each player's wins of coins are remembered, and how many of all players are listed. */
const [keptWins, toldWins] = [10, 50];

/** Robots win coins, too: one every so many milliseconds. */
const APART = 15 * 60_000;
const coinsBy = (luck: number) => [1000, 1000, 1000, 3000, 3000, 20_000][Math.floor(luck * 6)] ?? 1000;

/** Both lists begin with the latest entry. `settled` is the day up to which shares of the pool have been paid. */
const wishes = kept('wishes', () => ({
  days: [] as { start: number; count: number }[],
  wins: [] as { time: number; coins: number }[],
  settled: 0,
}));

const winsOfAll = ofAll(({ account }) => wishes(account).wins.map((win) => ({ account, ...win })));
const wishesOfAll = ofAll(({ account }, start: number) => wishes(account).days.filter((day) => day.start === start));

/** For some coins players can make a few wishes a day, and may win something. The coins go into a pool for the best players of the day. */
export default {
  cameToday: settle,
  messages: {
    WishInfoResp(player) {
      settle(player);
      const TotalPoolScore = poolOf(player.world, player.clock.now());
      return { LeftDrawCount: left(player), NeedCostScore: COST, TotalPoolScore };
    },
    WishDrawResp(player) {
      const { account, clock, world } = player;
      if (left(player) === 0) throw new Refusal(ErrorCodeType.Retry);
      if (!pay(account, 'Score', COST)) throw new Refusal(ErrorCodeType.Retry);
      today(account, clock.now()).count++;
      const { won } = player.dice.weigh(prizes, ({ often }) => often) ?? {};
      tellDeed(player, { what: 'draw', where: 'wishes', count: 1 });
      const mine = wishes(account);
      if (won?.[0] === ItemId.Gold) mine.wins = [{ time: clock.now(), coins: won[1] }, ...mine.wins].slice(0, keptWins);
      return {
        LeftDrawCount: left(player),
        NeedCostScore: COST,
        WishPoolTotalSocre: poolOf(world, clock.now()),
        Prop: give(player, won ? [won] : []),
      };
    },
    WishHitRecordResp(player) {
      const today = midnight(player.clock.now());
      const best = standings(player.world, 'peak', 'yesterday', today).slice(0, SHARES.length);
      const others = happenings('wishes', APART, player.clock.now() - keptWins * APART, player.clock.now());
      return {
        RankUserHitRecords: best.map(({ account }, place) => recordOf(account, shareOf(player.world, today, place))),
        LuckUserHitRecords: [
          ...winsOfAll(player.world),
          ...others.map(({ at, who, luck }) => ({ account: who.account, time: at, coins: coinsBy(luck) })),
        ]
          .sort((a, b) => b.time - a.time)
          .slice(0, toldWins)
          .map(({ account, coins }) => recordOf(account, coins)),
      };
    },
  },
} satisfies Feature;

function today(account: Account, now: number) {
  const mine = wishes(account);
  const start = midnight(now);
  const day = mine.days.find((one) => one.start === start) ?? { start, count: 0 };
  if (mine.days[0] !== day) mine.days = [day, ...mine.days].slice(0, PAID_FOR + 1);
  return day;
}

function left({ account, clock }: Player): number {
  const now = clock.now();
  return now >= addDays(now, 1) - CLOSED ? 0 : WISHES_A_DAY - today(account, now).count;
}

/** How much was in the pool at that moment. */
function poolOf(world: World, moment: number): number {
  const start = midnight(moment);
  const count = wishesOfAll(world, start).reduce((sum, day) => sum + day.count, 0);
  return POOL.begins + Math.floor(((moment - start) / 1000) * POOL.grows) + count * COST;
}

/** A place's share of the pool, for the day that ended at that midnight. `place` is counted from 0. */
const shareOf = (world: World, end: number, place: number): number => Math.floor((poolOf(world, end - 1) * (SHARES[place] ?? 0)) / 100);

function recordOf({ profile: { NickName, FaceID, VipLevel } }: Account, Score: number) {
  return { UserName: NickName, FaceID, VipLevel, Score };
}

/** Mails what the player has won as one of the best on days that are over. */
function settle(player: Player): void {
  const { account, world } = player;
  for (const end of daysOver(player, wishes(account), PAID_FOR)) {
    if (pointsIn(account, 'peak', 'yesterday', end) === 0) continue;
    const place = standings(world, 'peak', 'yesterday', end).findIndex((one) => one.account === account);
    const share = shareOf(world, end, place);
    if (share === 0) continue;
    sendMail(player, {
      title: 'mail_peak',
      text: 'mail_peak_text',
      textParams: [`${place + 1}`],
      awards: [[ItemId.Gold, share]],
    });
  }
}
