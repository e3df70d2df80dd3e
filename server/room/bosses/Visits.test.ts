/*
 * Tests whole visits of both world bosses from outside, by the messages that seats hear and by
 * what accounts hold. Several tests go through one helper, which sets up a table, starts a visit
 * and fires at whatever can be hit while it moves the clock in half seconds. The witness never
 * shoots, so its messages show what the whole table was told, and the hunter's gold can be worked
 * out from them exactly.
 */
import { expect, test } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { held } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { pointsIn } from '../../keptForRooms/rankPoints';
import { openTable } from '../../testing/openTable';
import type { Fish } from '../fish/Fish';
import { dayOfHunts } from './hunts';

const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);

/**
 * Prizes whose ID is 0 or absent count as gold, and others add nothing.
 */
const goldIn = (prizes?: { Info: { ID?: number | null; Counts?: number | null }[] } | null) =>
  sum((prizes?.Info ?? []).map(({ ID, Counts }) => (ID ? 0 : (Counts ?? 0))));

/** Lets one player at a table shoot at a world boss for so many seconds, while a witness is told of everything. */
function hunt(boss: number, seconds: number, shots = 20) {
  const { table, pass, sit } = openTable({ room: 104 });
  const [hunter, witness] = [sit({ Score: 1e9, Cannon: 1000 }), sit()];
  table.sea.still(true);
  // The tiger gives tokens and ranking points just while these two activities are open.
  for (const name of ['luckyBoxes', 'tigerHunt'] as const) calendarOf(table.clock).order(name, 3600);
  table.visits.begin(table.clock.now(), boss, 30);
  let bullet = 0;
  for (let time = 0; time < seconds; time += 0.5) {
    pass(0.5);
    const targets = table.sea.all().filter((fish) => fish.canBeHit(table.clock.now()));
    for (let i = 0; i < shots; i++) {
      // Runs through the multiples of 3 up to 15000 and repeats after 5000 shots: bullet 1 gets 6,
      // bullet 4999 gets 15000 and bullet 5000 gets 3.
      const BulletID = 3 * (++bullet % 5000) + 3;
      const target: Fish | undefined = targets[i % targets.length];
      // The targets were listed at the start of this half second, so an earlier shot may have
      // removed this one. With an empty list, i % 0 is NaN and the target undefined. In both cases
      // no shot is fired, so the cost holds no shots without a target.
      if (!target || !table.sea.find(target.id)) continue;
      table.guns.fire(hunter.seat, { BulletID: [BulletID], Speed: 1, Angle: 1, FishID: 0 });
      table.guns.hit('GameCrash', hunter.seat, { BulletID, FishID: target.id });
    }
  }
  return { table, hunter, witness, pass, sit };
}

test('the white tiger is announced, pays everything that it shows, and brings prizes in the end', () => {
  const { table, hunter, witness } = hunt(6100, 130);
  const hits = witness.hear('WorldBossCrashReq');
  const paid = sum(hits.map(({ AwardScore = 0 }) => AwardScore));
  const cost = sum(witness.hear('GameFire').map(({ UserScore = 0 }) => UserScore));
  const [told] = hunter.hear('WorldBossAccountsResp');
  // Half the cost is a loose floor, since luck decides the wins. The balance must be exact: the
  // start, less the shots, plus wins and prize gold.
  expect([paid > 0.5 * cost, hunter.account.profile.Score]).toEqual([true, 1e9 - cost + paid + goldIn(told?.UserAWard)]);
  expect(witness.hear('WorldBossNoticeResp').map(({ Type }) => Type)).toEqual([1, 2, 3, 4]);
  expect([told?.UserDamage, told?.List.length]).toEqual([cost, 10]);
  // Hits bring tokens, in proportion to the price of the shots.
  const tokens = sum(hits.map(({ Award }) => (Award?.ID === ItemId.WhiteTigerToken ? (Award.Counts ?? 0) : 0)));
  // A shot at the highest multiple brings 1/12 of a token on average. The bounds, a third and
  // three times this, leave room for luck.
  const fair = cost / table.room.MaxCannon / 12;
  expect([held(hunter.account, ItemId.WhiteTigerToken), tokens > fair / 3, tokens < fair * 3]).toEqual([tokens, true, true]);
  expect([witness.hear('WorldBossAccountsResp')[0]?.UserRank, table.sea.all()]).toEqual([undefined, []]);
});

test('harm done to the white tiger counts for its ranking, even if the player leaves before the tiger does', () => {
  const { table, hunter, witness } = hunt(6100, 60);
  const cost = sum(witness.hear('GameFire').map(({ UserScore = 0 }) => UserScore));
  table.leave(hunter.seat);
  // The tiger is still there after 60 seconds, so these points come from the hits themselves, one
  // for 1000 gold shot.
  expect([cost > 0, pointsIn(hunter.account, 'tiger', 'today', table.clock.now())]).toEqual([true, Math.floor(cost / 1000)]);
});

test.each([
  [6100, 60],
  // The tortoise has escaped by then.
  [6200, 145],
])('harm done to boss %i counts for the chests of the day, even if the player leaves before the end', (boss, seconds) => {
  // One shot per half second is so little that the tortoise's guards outlast their time.
  const { table, hunter, witness } = hunt(boss, seconds, 1);
  table.leave(hunter.seat);
  const cost = sum(witness.hear('GameFire').map(({ UserScore = 0 }) => UserScore));
  const { best } = dayOfHunts({ account: hunter.account, clock: table.clock });
  expect([cost > 0, best]).toEqual([true, { [boss]: cost }]);
});

test('a player who sits down during the hunt sees the guards that have fallen', () => {
  // The guards come after 37 seconds, 30 of announcement and 7 of show. The hunt stops 11 seconds
  // later, while some still stand, since the fall of the last one would empty the list of the
  // fallen.
  const { witness, sit } = hunt(6200, 48, 3);
  const fallen = witness.hear('XuanWuShouHuDeadResp').map(({ FishID }) => FishID);
  const scene = sit().hear('GameScene')[0]?.FishInfo ?? [];
  expect([fallen.length > 0, scene.flatMap(({ KindID, XuanWuHP }) => (XuanWuHP ? [] : [KindID]))]).toEqual([true, fallen]);
});

test('the tortoise can’t be hit while its guards stand, is weak in the end, and strikes when it is beaten', () => {
  const { hunter, witness, pass } = hunt(6200, 200);
  // Gives the finale time to end, because its sum is part of the gold counted below.
  pass(30);
  const guards = witness.hear('XuanWuShouHuDeadResp');
  expect(new Set(guards.map(({ FishID }) => FishID)).size).toBe(7);
  expect(witness.hear('XuanWuStage1OverResp').map(({ OverType }) => OverType)).toEqual([1]);
  const strength = witness.hear('XuanWuHPResp').map(({ FishHP = 0 }) => FishHP);
  expect([strength, strength.at(-1)]).toEqual([[...strength].sort((a, b) => b - a), 10]);
  // These fit six lives, the last of them weak: after the first loss, (5 - 1) / (6 - 1) gives 800,
  // and with one life left the strength stays at 10.
  expect(strength.filter((one) => one % 10 === 0)).toEqual([800, 600, 400, 200, 10]);
  const won = [
    ...guards.map(({ Score = 0 }) => Score),
    ...[...witness.hear('XuanWuShouHuBreakAwardResp'), ...witness.hear('XuanWuBreakAwardResp')].map(({ AwardScore = 0 }) => AwardScore),
    witness.hear('GhostKingOnDeadResq').at(-1)?.FinalWinScore ?? 0,
  ];
  const cost = sum(witness.hear('GameFire').map(({ UserScore = 0 }) => UserScore));
  const [ranks] = hunter.hear('XuanWuRankInfoResp');
  expect(hunter.account.profile.Score).toBe(1e9 - cost + sum(won) + goldIn(ranks?.Self?.Award));
  // The player who has struck the last blow comes first in the list.
  expect([ranks?.List.length, ranks?.List[0]?.Damage]).toEqual([11, ranks?.Self?.Damage]);
});

test('a player who sits down while the white tiger is there is told how long it stays', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  table.visits.begin(table.clock.now(), 6100, 30);
  pass(50.3);
  expect(sit().hear('GameScene')[0]?.WorldBossLTime).toBeGreaterThan(0);
});

test('a tortoise that nobody hunts escapes', () => {
  const { table, witness } = hunt(6200, 145, 0);
  expect(witness.hear('XuanWuStage1OverResp').map(({ OverType }) => OverType)).toEqual([2]);
  expect(table.sea.all()).toEqual([]);
});

test.each([
  // A formation may delay them by a minute or two.
  ['with', 8, ['12:1'], ['13:1']],
  ['without', 15, [], ['13:1']],
])('world bosses come at the hours that players are told, on a day %s the tortoise’s activity', (_with, day, ...expected) => {
  const { table, pass, sit } = openTable({ room: 104, now: new Date(2027, 0, day, 8).getTime() });
  const { hear } = sit();
  const [tortoise, tiger]: [string[], string[]] = [[], []];
  // From 8:00 this takes 330 minutes, until 13:30, so both hours are passed.
  for (let minute = 0; minute < 5.5 * 60; minute++) {
    pass(60);
    // Cuts the time down to tens of minutes: 12:14:00 becomes 12:1, which leaves room for the
    // delay.
    const time = new Date(table.clock.now()).toTimeString().slice(0, 4);
    if (hear('XuanWuAdvanceNoticeResp').some(({ ResType }) => ResType === 2)) tortoise.push(time);
    if (hear('WorldBossNoticeResp').some(({ Type }) => Type === 2)) tiger.push(time);
  }
  expect([tortoise, tiger]).toEqual(expected);
});

test.each([
  [6100, 'WorldBossNoticeResp', { Type: 1, Countdown: 10 }],
  [6200, 'XuanWuAdvanceNoticeResp', { ResType: 1, Duration: 10 }],
] as const)('a player who sits down while boss %i is announced is told when it comes', (boss, name, notice) => {
  const { table, pass, sit } = openTable({ room: 104 });
  table.sea.still(true);
  table.visits.begin(table.clock.now(), boss, 30);
  pass(20);
  expect(sit().hear(name)).toEqual([notice]);
  // Now 31 seconds have passed since the beginning, so the countdown is below zero and a newcomer
  // hears no announcement.
  pass(11);
  expect(sit().hear(name)).toEqual([]);
});
