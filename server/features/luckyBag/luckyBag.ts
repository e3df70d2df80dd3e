import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { Account } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { highestOf } from '../../room/seats/multiples';
import type { Sitter } from '../../room/seats/Seat';
import { tablesOf } from '../../room/Tables';
import { table } from '../../tables';
import type { World } from '../../World';
import { placeOf } from '../contests/standings';
import { mailAwards } from '../mail/mails';
import { addBar, bagOf, couponsIn, drawOf, type Entry, entryOf, holders, LENGTH, nameOf, type Prize, periodAt } from './codes';

/** How many shots of the player's highest multiple fill the bar, and how many coupons a full bar brings, by the level of the room. */
const BAR = 500;
const COUPONS = [1, 1, 2, 3];

/** How many players with codes are ranked, and how many past periods are listed. */
const [ranked, past] = [20, 5];
/** How many codes are listed at first for each period, and on each further page. */
const [first, page] = [3, 12];
const noPrize = 9;

/** What full bars have brought since players were last told, and how far the bar was when they were. */
const full = new WeakMap<Account, { CouponNum: number; LotteryNum: number }>();
const told = new WeakMap<Sitter, number>();
const running = new WeakMap<World, number>();

followDeeds(({ account, clock }, deed) => {
  if (deed.what === 'enterRoom') full.delete(account);
  if (deed.what !== 'fire' || deed.room.GameName !== 'cpl') return;
  const { room, gold } = deed;
  const mine = bagOf(account);
  mine.fired += gold / highestOf(account, room);
  if (mine.fired < BAR) return;
  mine.fired -= BAR;
  const LotteryNum = table('Cfgyqfd').find(({ RoomID }) => RoomID === room.Level)?.Lottery ?? 0;
  const CouponNum = COUPONS[room.Level - 1] ?? 1;
  award(account, [{ ID: ItemId.Tickets, Counts: CouponNum }]);
  addBar(account, LotteryNum, clock.now());
  const more = full.get(account) ?? { CouponNum: 0, LotteryNum: 0 };
  full.set(account, { CouponNum: more.CouponNum + CouponNum, LotteryNum: more.LotteryNum + LotteryNum });
});

/** In some rooms shots fill a bar, which brings coupons and codes. Every quarter of an hour some of the codes win more coupons. */
export default {
  everySecond(world) {
    const start = periodAt(world.clock.now());
    if (running.get(world) !== start) finish(world, start);
    running.set(world, start);
    for (const { seat } of placesIn(world)) {
      const bar = barOf(seat.account);
      if (told.get(seat.sitter) !== bar.CurCollectLottery) seat.send('SCLotterySimpleInfo', bar);
      told.set(seat.sitter, bar.CurCollectLottery);
      const reward = full.get(seat.account);
      if (reward && full.delete(seat.account)) seat.send('SCGainStageReward', reward);
    }
  },
  messages: {
    CSGetLotteryInfo({ account, world, clock }) {
      const now = clock.now();
      const start = periodAt(now);
      const all = holders(world, start, now);
      const total = all.reduce((sum, { count }) => sum + count, 0);
      const rateOf = (count: number) => Math.floor((10_000 * count) / Math.max(1, total));
      const MyLotteryNum = entryOf(account, start)?.codes.length ?? 0;
      return {
        ...nameOf(start),
        ...barOf(account),
        CurCollectCoupon: couponsIn(world, start, now),
        LotteryRank: all.slice(0, ranked).map(({ account: { profile }, count }) => ({
          NickName: profile.NickName,
          LotteryNum: count,
          AwardRate: rateOf(count),
        })),
        WinnerRank: Array.from({ length: past }, (_, i) => start - (i + 1) * LENGTH).map((one) => winnersOf(world, one)),
        MyRank: 1 + all.findIndex((one) => one.account === account),
        MyLotteryNum,
        MyAwardRate: rateOf(MyLotteryNum),
      };
    },
    CSGetMyAllLottery({ account, world, clock }) {
      const start = periodAt(clock.now());
      const mine = bagOf(account).periods;
      const now: Entry = { start, codes: [], bars: 0, isPaid: false };
      return {
        Info: (mine[0]?.start === start ? mine : [now, ...mine]).map((entry) => ({
          ...codesOf(world, account, entry, 0, first),
          Status: Number(entry.start !== start),
        })),
      };
    },
    CSGetMyLottery({ account, world }, { Index = 1, ...period }) {
      const entry = bagOf(account).periods.find(({ start }) => {
        const name = nameOf(start);
        return name.Date === period.Date && name.Number === period.Number;
      });
      return entry ? codesOf(world, account, entry, (Math.max(1, Index) - 1) * page, page) : { ...period, Length: 0 };
    },
  },
} satisfies Feature;

const placesIn = (world: World) =>
  tablesOf(world).taken.filter((place) => place.table.room.GameName === 'cpl' && place.keptTill === undefined);

const barOf = (account: Account) => ({ CurCollectLottery: Math.floor(bagOf(account).fired), TotalLottery: BAR });

/** A player's codes of one period. If it is over, they come with their prizes, the best first. */
function codesOf(world: World, account: Account, { start, codes }: Entry, from: number, count: number) {
  const won = start < periodAt(world.clock.now()) ? drawOf(world, start).filter((prize) => prize.account === account) : [];
  const graded = codes
    .map((code, place) => ({ code, grade: won.find((prize) => prize.place === place)?.grade ?? noPrize }))
    .sort((a, b) => a.grade - b.grade)
    .slice(from, from + count);
  return {
    ...nameOf(start),
    AwardNumber: graded.map(({ code }) => code),
    AwardLable: graded.map(({ grade }) => grade),
    Length: codes.length,
  };
}

const winnersOf = (world: World, start: number) => ({
  ...nameOf(start),
  Infos: drawOf(world, start)
    .slice(0, 3)
    .map(({ account: { profile }, coupons, grade }) => ({ NickName: profile.NickName, AwardNumber: coupons, AwardLevel: grade })),
});

/** Pays for all periods before that one. Players in these rooms see the winners, and others get a mail. */
function finish(world: World, start: number): void {
  const last = start - LENGTH;
  for (const account of world.accounts.all) {
    const open = bagOf(account).periods.filter((entry) => entry.start < start && !entry.isPaid);
    for (const entry of open) {
      entry.isPaid = true;
      const Counts = wonBy(drawOf(world, entry.start), account);
      const isThere = entry.start === last && placeOf(world, account)?.table.room.GameName === 'cpl';
      const awards = Counts > 0 ? [{ ID: ItemId.Tickets, Counts }] : [];
      if (isThere) award(account, awards);
      else mailAwards(world, account, awards, ['mail_bag', 'mail_bag_text'], [`${nameOf(entry.start).Date}-${nameOf(entry.start).Number}`]);
    }
    if (open.length > 0) world.accounts.save(account);
  }
  // When the server has just started, nobody was there to see the result.
  if (running.has(world)) for (const { seat } of placesIn(world)) seat.send('SCSendResult', resultOf(drawOf(world, last)));
}

const wonBy = (prizes: readonly Prize[], account: Account) =>
  prizes.reduce((sum, prize) => sum + (prize.account === account ? prize.coupons : 0), 0);

/** All winners, each with the sum that their codes have won. */
function resultOf(prizes: readonly Prize[]): Draft<ResponseOf<'SCSendResult'>> {
  return {
    Result: [...new Set(prizes.map(({ account }) => account))].map((account) => ({
      UserID: account.id,
      Nick: account.profile.NickName,
      AwardNum: wonBy(prizes, account),
    })),
  };
}
