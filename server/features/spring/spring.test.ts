/*
 * Checks the spring event from the client's side: tests start their own server, enter visitors and
 * compare the answers to their messages. State that play would take long to reach, such as tokens,
 * points or an open event, is written straight into the server with `direct`. One test needs no
 * server and compares the promised awards of the beast with the drop table. The event must be open
 * before the wheel is turned, because a turn is refused otherwise.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { beastAwards, beastLevels } from '#rules/spring';
import { midnight } from '../../days';
import { drops } from '../../room/balance/tables';
import { accountOf, direct } from '../../testing/call';
import { startTestServer, testDay } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('the wheel is turned for warrior tokens, and many turns bring a reward once', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'qilin', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const turn = async () => {
    anna.send('NianShouTurnTableTurnReq', { ID: 2 });
    return anna.next('NianShouTurnTableTurnReq');
  };
  // The event is open but anna has no tokens yet, so the turn is refused and nothing is counted.
  expect((await turn()).ResCode).toBe(1);
  const { features } = await accountOf(port, 'anna');
  features.bag.items[ItemId.WarriorToken] = 10;
  await direct(port, 'account', { who: 'anna', features });
  const { ResID, RealAward } = await turn();
  // Ten turns were asked for, so there are ten fields and ten real awards, one for each turn.
  expect([ResID.length, RealAward?.Info.length]).toEqual([10, 10]);

  const claim = async (ID: number) => {
    anna.send('NianShouTurnTableTimesReq', { ID });
    return (await anna.next('NianShouTurnTableTimesReq')).ResCode;
  };
  // Ten turns are enough for the first step only. Step 2 is refused as too early, step 1 pays, and
  // step 1 again is refused as claimed. The calls run from left to right, which the result relies
  // on.
  expect([await claim(2), await claim(1), await claim(1)]).toEqual([2, 0, 1]);
  anna.send('NianShouTurnTableInfoResp');
  // Ten turns cost 9 tokens, so 1 of the 10 is left.
  expect(await anna.next('NianShouTurnTableInfoResp')).toMatchObject({ MedalCnts: 1, UserTurnTimes: 10 });
});

it('players win wings for good once, even if they have them for a time', async () => {
  // With this random number the wheel stops at the last field that can still be won.
  const { port } = await startTestServer({ director: true, random: () => 0.99999 });
  await direct(port, 'event', { name: 'qilin', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  // Nine tokens pay for exactly one round of ten turns. Item 10339 has an entry in `expires`, so
  // it must not count as owned for good.
  const bag = { items: { [ItemId.WarriorToken]: 9, 10339: 1 }, expires: { 10339: 1 } };
  await direct(port, 'account', { who: 'anna', features: { bag } });
  anna.send('NianShouTurnTableTurnReq', { ID: 2 });
  // The weights add up to 1000, and field 10 holds the last 3 of them, so the first turn ends
  // there. After that win its weight is 0, and the same random number ends at field 9 for the
  // other nine turns.
  expect((await anna.next('NianShouTurnTableTurnReq')).ResID).toEqual([10, ...Array(9).fill(9)]);
});

it('each level of the beast drops what the page promises', () => {
  const cannon = 5000;
  for (const level of beastLevels) {
    for (const [item, count, seconds = 0] of beastAwards(level, cannon)) {
      const drop = drops.find(({ items, kinds, during }) => during === 'qilin' && items[0] === item && kinds?.includes(level.kind));
      // A drop with `each` gives one piece for every `each` of the multiple, rounded up; others
      // give the beast's worth divided by `coins`. If no drop matches, the division by 0 gives
      // Infinity and the comparison fails.
      const fallen = drop?.each ? Math.ceil(level.multiple / drop.each) : (level.multiple * cannon) / (drop?.coins ?? 0);
      // Items that run out are compared as one piece at most, and their seconds as days: 86,400
      // seconds are 1 day.
      expect([item, seconds ? Math.min(fallen, 1) : fallen, drop?.days ?? 0]).toEqual([item, count, seconds / 86_400]);
    }
  }
});

it('ranks players and robots by what they have won from the beast', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  for (const Today of [true, false]) {
    anna.send('YearMonsterRankReq', { Today });
    const { RankData } = await anna.next('YearMonsterRankReq');
    // Only anna has entered, so a list this long has to contain robots.
    expect(RankData.length).toBeGreaterThan(10);
    expect(RankData[0]?.Award?.Info.length).toBeGreaterThan(0);
  }
  anna.send('YearMonsterRecordResp');
  const { RecordData } = await anna.next('YearMonsterRecordResp');
  expect(RecordData).toHaveLength(20);
  // Only mutants are listed.
  expect(RecordData.every(({ MonsterTimes = 0 }) => MonsterTimes >= 10_000)).toBe(true);
});

it('puts the higher VIP level first if two have the same points', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await Visitor.enter(port, 'bo');
  // Both get the same points for the same day, so only the VIP level can decide. The number is
  // high enough to put both ahead of the robots, which is why the first two rows are theirs.
  const features = { rankPoints: { days: [{ start: midnight(testDay), beast: 900_000_000 }] } };
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 }, features });
  await direct(port, 'account', { who: 'bo', profile: { VipLevel: 7 }, features });
  anna.send('YearMonsterRankListReq', { RankType: 1 });
  const { RankData } = await anna.next('YearMonsterRankListReq');
  expect(RankData.slice(0, 2).map(({ VipLevel }) => VipLevel)).toEqual([7, 2]);
});
