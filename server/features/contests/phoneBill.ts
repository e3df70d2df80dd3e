import type { Draft, ResponseOf } from '#proto/messages';
import type { Account } from '../../accounts/Account';
import { type Award, award } from '../../accounts/award';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { kinds } from '../../room/balance/tables';
import type { Standing } from '../../room/robots/rivals';
import type { Seat, Sitter } from '../../room/seats/Seat';
import type { Table } from '../../room/Table';
import { type Place, tablesOf } from '../../room/Tables';
import type { World } from '../../World';
import { mailAwards } from '../mail/mails';
import { awardAtTable, awardOf, LENGTH, levels, type Match, matchAt, nameOf, placesOf, startOf } from './matches';
import { sendFish } from './sendFish';
import { placeOf, reachedIn, settle, setValue, standings } from './standings';

/** Milliseconds between two reports of the ranking. */
const APART = 5000;
const RESULT = 1;

/** When the match began that was running a second ago, or 0 if there was none. */
const running = new WeakMap<World, number>();
const nextReport = new WeakMap<World, number>();
/** The match of which a player at a table has been told, and the points of a seat that the others there have been told. */
const told = new WeakMap<Sitter, number>();
const toldPoints = new WeakMap<Seat, number>();

followDeeds(
  ({ account, clock }, deed) => {
    if (deed.what !== 'catch' || !isHeldIn(deed.room)) return;
    const start = startOf(clock.now());
    if (start === undefined) return;
    const match = matchAt(start, deed.room.Level);
    const points = match.fish.find(({ KindID }) => KindID === deed.kind)?.FishScore;
    if (points) setValue(account, match, reachedIn(account, match) + points);
  },
  { robots: true },
);

/** The phone-bill contest: matches of five minutes in which players win coupons, at all tables of a room at once. */
export default {
  everySecond(world) {
    const now = world.clock.now();
    const start = startOf(now) ?? 0;
    // When the server has just started, this also pays for matches in which the last server was killed.
    if (running.get(world) !== start) for (const level of levels) finish(world, level, now);
    running.set(world, start);
    if (start === 0) return;
    const isDue = now >= (nextReport.get(world) ?? 0);
    if (isDue) nextReport.set(world, now + APART);
    for (const level of levels) {
      const places = placesIn(world, level);
      if (places.length === 0) continue;
      const match = matchAt(start, level);
      for (const place of places) greet(place, match);
      for (const table of new Set(places.map((place) => place.table))) {
        tellPoints(table, match);
        sendFish(
          table,
          match.fish.map(({ KindID }) => kinds.get(KindID)),
          now,
        );
      }
      if (isDue) report(world, places, match, now);
    }
  },
} satisfies Feature;

const isHeldIn = ({ GameName, Level }: { GameName: string; Level: number }) => GameName === 'by' && levels.includes(Level);

const placesIn = (world: World, level: number) =>
  tablesOf(world).taken.filter(({ table: { room } }) => isHeldIn(room) && room.Level === level);

/** Tells a player who has just come which fish count, and how many points everybody at the table has. */
function greet({ table, seat }: Place, match: Match): void {
  if (told.get(seat.sitter) === match.start) return;
  told.set(seat.sitter, match.start);
  seat.send('PhoneBillFishResq', { Info: [...match.fish] });
  for (const { chair, account } of table.seats.values()) {
    const FishScore = reachedIn(account, match);
    if (FishScore > 0) seat.send('PhoneBillScoreResq', { ChairID: chair, FishScore });
  }
}

function tellPoints(table: Table, match: Match): void {
  for (const seat of table.seats.values()) {
    const FishScore = reachedIn(seat.account, match);
    if (FishScore > 0 && toldPoints.get(seat) !== FishScore) table.tell('PhoneBillScoreResq', { ChairID: seat.chair, FishScore });
    toldPoints.set(seat, FishScore);
  }
}

/** Tells all players the first place, the last one that wins something, their own, and the one after it. */
function report(world: World, places: readonly Place[], match: Match, now: number): void {
  const all = standings(world, match, now);
  const last = Math.min(placesOf(match.level), all.length) - 1;
  for (const { seat } of places) {
    const own = all.findIndex(({ account }) => account.id === seat.account.id);
    const shown = [0, last, own, own < 0 ? -1 : own + 1];
    seat.send('PhoneBillRankResp', { Type: 0, Info: shown.map((place) => itemOf(all[place], place)), UserRank: own + 1 });
  }
}

const itemOf = (one: Standing | undefined, place: number, awards: Award[] = []) => ({
  ID: place + 1,
  UserID: one?.account.id ?? 0,
  NickName: one?.account.profile.NickName ?? '',
  FaceID: one?.account.profile.FaceID ?? 1,
  Integral: one?.value ?? 0,
  Award: { Info: awards },
});

/** Pays for matches that are over. Players who still sit there see the result, and others get a mail. */
function finish(world: World, level: number, now: number): void {
  const ended = new Map<number, Standing[]>();
  const there = placesIn(world, level);
  settle(world, nameOf(level), now - LENGTH, (account, start) => {
    const match = matchAt(start, level);
    const all = ended.get(start) ?? standings(world, match, match.end);
    ended.set(start, all);
    const place = placeOf(world, account);
    const seen = place && there.find(({ seat }) => seat === place.seat);
    const result = resultOf(match, all, account, seen?.table);
    const awards = [result.UserRankAward, result.UserTableAward].flatMap((one) => one?.Info ?? []) as Award[];
    if (seen) {
      award(account, awards);
      seen.seat.send('PhoneBillRankResp', result);
      told.delete(seen.seat.sitter);
    } else mailAwards(world, account, awards, ['mail_match', 'mail_match_text'], [`${result.UserRank}`, `${result.UserValue}`]);
  });
  // Players who have caught nothing that counts are only told that it is over.
  for (const { seat } of there) if (told.delete(seat.sitter)) seat.send('PhoneBillRankResp', { Type: RESULT, UserValue: 0 });
}

/** The result for one player. The player's own row comes after those of all winners, whatever its place. */
function resultOf(match: Match, all: readonly Standing[], account: Account, table?: Table): Draft<ResponseOf<'PhoneBillRankResp'>> {
  const { level } = match;
  const own = all.findIndex((one) => one.account.id === account.id);
  const UserValue = reachedIn(account, match);
  const best = all.slice(0, placesOf(level)).map((one, place) => itemOf(one, place, awardOf(level, place)));
  const others = [...(table?.seats.values() ?? [])].filter((seat) => seat.account !== account);
  const UserTableRank = 1 + others.filter((seat) => reachedIn(seat.account, match) > UserValue).length;
  const isBest = others.length > 0 && UserTableRank === 1;
  return {
    Type: RESULT,
    Info: [...best, itemOf(all[own], own, awardOf(level, own))],
    UserRank: own + 1,
    UserValue,
    UserRankAward: { Info: awardOf(level, own) },
    UserTableRank,
    UserTableAward: { Info: isBest ? awardAtTable(level) : [] },
  };
}
