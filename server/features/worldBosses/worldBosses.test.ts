/*
 * Exercises chests, exchange, past hunts and packs on a fresh server each time. State that would
 * take real hunts to reach is written into the account, and the answers are then read as a client
 * sees them.
 */
import { expect, it } from 'vitest';
import { bag } from '../../accounts/bag';
import { buy } from '../../testing/buy';
import { accountOf } from '../../testing/call';
import { startTestServer, testDay } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const at = new Date(2026, 5, 10, 1, 10).getTime();
const stamp = 11001;

async function hunter() {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  // Without an argument this only reads the account. With features it plants them first.
  const account = (features = {}) => accountOf(port, 'anna', { features });
  return { port, anna, account };
}

it('opens one chest a day, for the greatest harm', async () => {
  const { anna, account } = await hunter();
  anna.send('WorldBossDailyInfoResp');
  expect((await anna.next('WorldBossDailyInfoResp')).Status).toBe(0);
  // The day is copied from the saved state, so the planted harm belongs to the day that the server
  // is counting.
  const { day } = (await account()).features.huntsOfDay;
  await account({ huntsOfDay: { day, part: { best: { 6100: 1_200_000 }, taken: [] } } });
  const open = async (ID: number) => {
    anna.send('WorldBossDailyAwardReq', { ID });
    const { ResCode, Award } = await anna.next('WorldBossDailyAwardReq');
    return [ResCode, Award?.Info.length ?? 0];
  };
  // Harm of 1,200,000 is too little for chest 3, and chest 9 doesn't exist. Chest 2 pays three
  // awards, and after that even the cheaper chest 1 is refused as taken.
  expect([await open(3), await open(9), await open(2), await open(1)]).toEqual([
    [1, 0],
    [1, 0],
    [0, 3],
    [2, 0],
  ]);
  // Harm is kept for each boss separately, so the tortoise's chests are still out of reach.
  anna.send('XuanWuLoginDailyInfoResp');
  expect((await anna.next('XuanWuLoginDailyInfoResp')).Status).toBe(0);
});

it('exchanges the items that bosses leave, as long as there are enough', async () => {
  const { anna, account } = await hunter();
  await account({ bag: { items: { [stamp]: 60 } } });
  anna.send('CannonAndWingConvertInfoResp');
  const { Info } = await anna.next('CannonAndWingConvertInfoResp');
  const week = Info.find(({ Award }) => Award?.Expire === 7 * 86_400);
  anna.send('CannonAndWingConvertReq', { ID: week?.ID });
  anna.send('CannonAndWingConvertReq', { ID: week?.ID });
  const first = await anna.next('CannonAndWingConvertReq');
  // The list gives the duration in seconds, but the ware that was handed over carries the time at
  // which it ends. The second exchange fails for want of items.
  expect([first.ResCode, first.AddAward?.Expire, (await anna.next('CannonAndWingConvertReq')).ResCode]).toEqual([
    0,
    expect.closeTo(testDay / 1000 + 7 * 86_400, -2),
    1,
  ]);
  // The refused exchange took nothing, so the cost is missing just once.
  expect(bag({ features: (await account()).features } as never).items[stamp]).toBe(60 - (week?.ExpendCnt ?? 0));
});

it('lists past hunts page by page, with everybody who took part', async () => {
  const { anna, account } = await hunter();
  await account({ hunts: { past: [{ boss: 6100, at, harm: 1e9, last: [{ ID: stamp, Counts: 7 }] }] } });
  const page = async (PageNum: number) => {
    anna.send('WorldBossPastRankResp', { PageNum });
    return anna.next('WorldBossPastRankResp');
  };
  const [newest, next] = [await page(1), await page(2)];
  const [hunt] = newest.RankInfo;
  expect([hunt?.Date, hunt?.List.length, hunt?.List[0]?.Damage, hunt?.Last?.Award?.Info[0]?.Counts]).toEqual([at / 1000, 10, 1e9, 7]);
  // Only one hunt was planted, so further pages must come from the bosses' schedule.
  expect(newest.PageCount).toBeGreaterThan(1);
  expect(next.RankInfo[0]?.Date).toBeLessThan(newest.RankInfo.at(-1)?.Date ?? 0);
});

it('the second pack against the tortoise contains more gold, and both can be bought again', async () => {
  const { port, anna } = await hunter();
  const goldOf = async (goods: number) => {
    expect(await buy(port, 'anna', goods)).toBe(true);
    return (await anna.next('ChargeInLobbery')).CfgExpireAward?.Info.find(({ ID }) => !ID)?.Counts;
  };
  // The second purchase contains 2,000,000 extra: 5,600,000 instead of 3,600,000. The third is a
  // pack already bought that day, so it has the plain amount again.
  expect([await goldOf(8122), await goldOf(8121), await goldOf(8121)]).toEqual([8_800_000, 5_600_000, 3_600_000]);
});
