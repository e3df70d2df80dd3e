import { kingLength, kingStarts } from '#rules/contests';
import { ItemId } from '#rules/ItemId';
import { isUsual } from '#rules/rooms';
import { seeded } from '../../../tools/seeded';
import type { Account } from '../../accounts/Account';
import { type Award, award } from '../../accounts/award';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { kinds } from '../../room/balance/tables';
import { Dice } from '../../room/Dice';
import type { Standing } from '../../room/robots/rivals';
import type { Sitter } from '../../room/seats/Seat';
import { tablesOf } from '../../room/Tables';
import { table as config } from '../../tables';
import type { World } from '../../World';
import { mailAwards } from '../mail/mails';
import { kingTasks } from './kingTasks';
import { sendFish } from './sendFish';
import { placeOf, type Round, reachedIn, runningSince, settle, setValue, standings } from './standings';

const NAME = 'fishingKing';
const LENGTH = kingLength * 1000;
/** Milliseconds between two reports of the ranking. */
const APART = 5000;
const [BEGINS, RUNS] = [1, 2];
/** For so many milliseconds after its start, players are told that it begins. After that they are told that it is running. */
const EARLY = 10_000;

/** Gold and diamonds for each place. The last row is for all further places. */
const prizes = [
  [1_000_000, 100],
  [600_000, 60],
  [400_000, 40],
  [200_000, 20],
  [200_000, 20],
  [100_000, 10],
  [100_000, 10],
  [100_000, 10],
  [100_000, 10],
  [100_000, 10],
  [30_000, 0],
] as const;
const listed = prizes.length - 1;

interface Contest extends Round {
  readonly task: (typeof kingTasks)[number];
}

const running = new WeakMap<World, number>();
const nextReport = new WeakMap<World, number>();
const told = new WeakMap<Sitter, number>();

const startOf = (now: number): number | undefined => runningSince(kingStarts(now), LENGTH, now);

/** The contest that starts at that time. Each time another task is drawn, which is the same for everybody. */
function contestAt(start: number): Contest {
  const task = new Dice(seeded(start / 1000)).weigh(kingTasks, ({ levels }) => levels.length) as Contest['task'];
  const { Least: least = 1 } = config('CfgFishask').find(({ FishTaskID }) => FishTaskID === task.id) ?? {};
  return { name: NAME, start, end: start + LENGTH, most: task.most, least, task };
}

followDeeds(
  ({ account, clock }, deed) => {
    if ((deed.what !== 'catch' && deed.what !== 'find') || !isUsual(deed.room)) return;
    const start = startOf(clock.now());
    const contest = start && contestAt(start);
    if (!contest) return;
    const { levels, kind, count, isBest } = contest.task;
    if ((kind && deed.what === 'catch' && kind !== deed.kind) || !levels.includes(deed.room.Level)) return;
    const before = reachedIn(account, contest);
    const more = count(deed);
    if (more > 0) setValue(account, contest, isBest ? Math.max(before, more) : before + more);
  },
  { robots: true },
);

/**
 * A contest that is held a few times a day. Everybody has the same task, which counts only in the great rooms. Players at all tables are
 * told that it is running, and how it has ended.
 */
export default {
  everySecond(world) {
    const now = world.clock.now();
    const start = startOf(now) ?? 0;
    const before = running.get(world);
    if (before !== start) finish(world, now, before);
    running.set(world, start);
    const places = tablesOf(world).taken;
    if (!start || places.length === 0) return;
    const contest = contestAt(start);
    for (const { seat } of places) {
      if (told.get(seat.sitter) === start) continue;
      told.set(seat.sitter, start);
      const Status = now < start + EARLY ? BEGINS : RUNS;
      seat.send('FishKingCompeteBeginResp', { Status, LeftTime: Math.ceil((contest.end - now) / 1000), TaskID: contest.task.id });
      nextReport.delete(world);
    }
    const { kind = 0, sends = kinds.get(kind), levels } = contest.task;
    const tables = new Set(places.map((place) => place.table));
    if (sends) for (const table of tables) if (isUsual(table.room) && levels.includes(table.room.Level)) sendFish(table, [sends], now);
    if (now < (nextReport.get(world) ?? 0)) return;
    nextReport.set(world, now + APART);
    const all = standings(world, contest, now);
    const RankList = all.slice(0, listed).map(itemOf);
    for (const { seat } of places) seat.send('FishKingCompeteRankResp', { RankList, UserInfo: ownOf(contest, all, seat.account) });
  },
} satisfies Feature;

function awardsOf(place: number): Award[] {
  const [gold, diamonds] = prizes[Math.min(place, listed)] ?? [0, 0];
  return [
    { ID: ItemId.Gold, Counts: gold },
    { ID: ItemId.Diamonds, Counts: diamonds },
  ].filter(({ Counts }) => Counts > 0);
}

const itemOf = ({ account: { profile }, value }: Standing, place: number) => ({
  ID: place + 1,
  NickName: profile.NickName,
  VipLevel: profile.VipLevel,
  FaceID: profile.FaceID,
  TaskValue: value,
  Award: { Info: awardsOf(place) },
});

/** The player's own row. Players who aren't ranked have place 0 and no award. */
function ownOf(contest: Contest, all: readonly Standing[], account: Account) {
  const place = all.findIndex((one) => one.account.id === account.id);
  const item = itemOf({ account, value: reachedIn(account, contest) }, place);
  return place < 0 ? { ...item, Award: { Info: [] } } : item;
}

/**
 * Pays for contests that are over. `latest` is the start of the one that has just ended. Players who have reached nothing in it are only
 * told the result.
 */
function finish(world: World, now: number, latest = 0): void {
  const ended = new Map<number, Standing[]>();
  const resultOf = (account: Account, start: number) => {
    const contest = contestAt(start);
    const all = ended.get(start) ?? standings(world, contest, contest.end);
    ended.set(start, all);
    return { UserInfo: ownOf(contest, all, account), RankList: all.slice(0, listed).map(itemOf) };
  };
  const paid = new Set<Account>();
  settle(world, NAME, now - LENGTH, (account, start) => {
    paid.add(account);
    const result = resultOf(account, start);
    const { Info } = result.UserInfo.Award;
    const place = placeOf(world, account);
    const isPaidHere = place !== undefined && isUsual(place.table.room);
    if (isPaidHere) award(account, Info);
    else mailAwards(world, account, Info, ['mail_king', 'mail_king_text'], []);
    const Award = { Info: isPaidHere ? Info : [] };
    place?.seat.send('FishKingCompeteResultResp', { ...result, RealAward: Award, CfgAward: Award });
  });
  if (!latest) return;
  for (const { seat } of tablesOf(world).taken)
    if (!paid.has(seat.account)) seat.send('FishKingCompeteResultResp', resultOf(seat.account, latest));
}
