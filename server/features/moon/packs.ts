import { ItemId } from '#rules/ItemId';
import { VARIANTS } from '#rules/moon';
import { OfferFamily } from '#rules/OfferFamily';
import type { Account, Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { ofAll } from '../../ofAll';
import { diceOf } from '../../Player';
import { happenings } from '../../room/robots/rivals';
import { table } from '../../tables';
import type { World } from '../../World';
import { mailAwards } from '../mail/mails';
import { sellGoods } from '../shop/goods';
import { moonOf } from './record';

/**
 * The length of a round in milliseconds, how many buyers it takes, and how many of them are other players. These alone are enough to fill
 * it.
 */
const [ROUND, BUYERS, OTHERS] = [3 * 3600_000, 60, 64];
/** How often a player can buy a pack in a round, and in how many rounds a day. */
const [EACH_ROUND, EACH_DAY] = [2, 3];
/** One of so many buyers wins a share, and which part of the pool that is. */
const [LUCKY, SHARE] = [4, 0.08];
/** How much gold is in a pack's pool for each tenth of a yuan of its price. */
const POOL = 120_000;
/** For how many rounds the winners are listed, and how many of each. */
const [told, longest] = [6, 50];

const today = keptToday('mooncakes', () => ({ rounds: [] as string[] }));

const packsOf = (family: number) => table('CfgPreferential').filter(({ type }) => type === family);
const roundAt = (time: number) => Math.floor(time / ROUND);
/** These packs have no limit for the whole festival: `isClosed` tells when each can be bought. */
const ofMoon = { times: 1000, each: 'moon' } as const;

/** The packs of each tier get better with the second purchase, and again with the third. */
sellGoods((id, buyer) => {
  const place = packsOf(OfferFamily.MidAutumn).findIndex((pack) => pack.id === id);
  const pack = packsOf(OfferFamily.MidAutumn)[place];
  if (!pack) return undefined;
  const tier = Math.floor(place / VARIANTS);
  const bought = moonOf(buyer).tiers[tier] ?? 0;
  return {
    items: pack.prize as [number, number][],
    kind: OfferFamily.MidAutumn,
    isOfRooms: true,
    limit: ofMoon,
    isClosed: place % VARIANTS !== Math.min(bought, VARIANTS - 1),
    paid(who) {
      const { tiers } = moonOf(who);
      for (let i = 0; i <= tier; i++) tiers[i] ??= 0;
      tiers[tier] = bought + 1;
    },
  };
});

/** The packs whose buyers share a pool. */
sellGoods((id, buyer) => {
  const pack = packsOf(OfferFamily.Mooncakes).find((one) => one.id === id);
  if (!pack) return undefined;
  return {
    items: pack.prize as [number, number][],
    kind: OfferFamily.Mooncakes,
    isOfRooms: true,
    limit: ofMoon,
    isClosed: !mayJoin(buyer, id),
    paid(who) {
      const round = roundAt(who.clock.now());
      const { rounds } = moonOf(who);
      const entry = entryOf(who, round, id) ?? { round, goods: id, count: 0, isLucky: false, isPaid: false };
      if (entry.count++ === 0) rounds.push(entry);
      // Each purchase is a chance. Players are told only when the round is over.
      entry.isLucky ||= diceOf(who.account).random() * LUCKY < 1;
      const key = `${round} ${id}`;
      if (!today(who).rounds.includes(key)) today(who).rounds.push(key);
    },
  };
});

/** The round up to which each server has paid. */
const paidTill = new WeakMap<World, number>();

/** The packs of the full moon's festival. */
export default {
  /** Mails the shares of rounds that are over, also to players who are away. */
  everySecond(world) {
    const now = roundAt(world.clock.now());
    if (paidTill.get(world) === now) return;
    paidTill.set(world, now);
    for (const account of world.accounts.all) payShares(world, account, now);
  },
  messages: {
    MidAutumnGiftResp: (player) => ({
      BuyTimes: Array.from({ length: packsOf(OfferFamily.MidAutumn).length / VARIANTS }, (_, tier) => moonOf(player).tiers[tier] ?? 0),
    }),
    CSGetJiXiangYueBing(player, { Id = 0 }) {
      const now = player.clock.now();
      const round = roundAt(now);
      const BuyTimes = timesIn(player, round, Id);
      const all = roundsOfAll(player.world)
        .filter((entry) => entry.round === round && entry.goods === Id)
        .reduce((sum, { count }) => sum + count, 0);
      const others = Math.floor(OTHERS * ((now % ROUND) / ROUND));
      return {
        BuyNum: Math.min(BUYERS, others + all),
        TotalNum: BUYERS,
        Jackpot: poolOf(Id),
        BuyTimes,
        LimitTimes: EACH_ROUND,
        JoinRound: othersToday(player, Id),
        LimitRound: EACH_DAY,
      };
    },
    CSGetYueBingRecord(player, { Id = 0 }) {
      const now = player.clock.now();
      const last = roundAt(now) - 1;
      // Before the festival began there were no winners.
      const first = roundAt((calendarOf(player.clock).latest('moon')?.start ?? 0) * 1000);
      const Record = Array.from({ length: Math.min(told, last - first + 1) }, (_, i) => last - i).flatMap((round) => {
        const Rounds = round - first + 1;
        const Reward = Math.floor(poolOf(Id) * SHARE);
        const robots = happenings(`mooncakes ${Id}`, ROUND / 6, round * ROUND, (round + 1) * ROUND - 1).map(({ who }) => who.account.id);
        const players = roundsOfAll(player.world)
          .filter((entry) => entry.round === round && entry.goods === Id && entry.isLucky)
          .map(({ who }) => who);
        return [{ Rounds, UserId: Rounds }, ...[...players, ...robots].slice(0, longest).map((UserId) => ({ Rounds, UserId, Reward }))];
      });
      return { Record };
    },
  },
} satisfies Feature;

const roundsOfAll = ofAll((who) => moonOf(who).rounds.map((entry) => ({ ...entry, who: who.account.id })));

const poolOf = (goods: number): number => POOL * (packsOf(OfferFamily.Mooncakes).find(({ id }) => id === goods)?.pay_money ?? 0);

const entryOf = (who: Someone, round: number, goods: number) =>
  moonOf(who).rounds.find((one) => one.round === round && one.goods === goods);

const timesIn = (who: Someone, round: number, goods: number): number => entryOf(who, round, goods)?.count ?? 0;

/** How many rounds of that pack the player has joined today, without the current one. */
const othersToday = (who: Someone, goods: number): number =>
  today(who).rounds.filter((joined) => joined.endsWith(` ${goods}`) && joined !== `${roundAt(who.clock.now())} ${goods}`).length;

const mayJoin = (buyer: Someone, goods: number): boolean =>
  calendarOf(buyer.clock).isOpen('moon') &&
  othersToday(buyer, goods) < EACH_DAY &&
  timesIn(buyer, roundAt(buyer.clock.now()), goods) < EACH_ROUND;

function payShares(world: World, account: Account, now: number): void {
  const who = { account, clock: world.clock };
  for (const entry of moonOf(who).rounds) {
    if (entry.isPaid || entry.round >= now) continue;
    entry.isPaid = true;
    const Counts = Math.floor(poolOf(entry.goods) * SHARE);
    if (entry.isLucky) mailAwards(world, account, [{ ID: ItemId.Gold, Counts }], ['mail_mooncakes', 'mail_mooncakes_text'], []);
    world.accounts.save(account);
  }
}
