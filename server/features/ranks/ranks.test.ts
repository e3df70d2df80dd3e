/*
 * Each test starts its own server and talks to it as a visitor would, by sending messages and
 * waiting for the answer of the same name. Where a test needs a certain profile or bag, it starts
 * the server with `director: true` and changes the account directly before it asks for a list or
 * card.
 */
import { expect, it } from 'vitest';
import { accountOf, direct } from '../../testing/call';
import { startTestServer, testDay } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('ranks robots together with players, in the same order for everybody, and has a card for each', async () => {
  const { port } = await startTestServer();
  const lists = await Promise.all(
    ['anna', 'bo'].map(async (name) => {
      const visitor = await Visitor.enter(port, name);
      visitor.send('RankListInfoReq', { ID: 201 });
      return { visitor, ...(await visitor.next('RankListInfoReq')) };
    }),
  );
  const [anna, bo] = lists.map(({ Info }) => Info);
  // Only two players have entered, so a list this long must consist mostly of robots.
  expect(anna?.length).toBeGreaterThan(40);
  expect(anna).toEqual(bo);
  // A cannon worn with wings has a joined ID such as 1020110302, while one part alone, such as
  // 10302, stays below 100,000. So this finds somebody whose card must show wings.
  const worn = anna?.find(({ CannonID = 0 }) => CannonID > 100_000);
  lists[0]?.visitor.send('RankUserInfoReq', { TargetUserID: worn?.UserID });
  const card = await lists[0]?.visitor.next('RankUserInfoReq');
  expect(card).toMatchObject({ NickName: worn?.NickName, VipLevel: worn?.Vip });
  expect(card?.WingProps?.Info).toHaveLength(1);
});

it('shows nobody with a cannon that has run out', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const worn = async (end: number) => {
    const bag = { items: { 10201: 1, 10302: 1 }, expires: { 10201: end }, cannon: 1020110302 };
    const { id } = await accountOf(port, 'anna', { features: { bag } });
    anna.send('RankUserInfoReq', { TargetUserID: id });
    return (await anna.next('RankUserInfoReq')).CurCannonID;
  };
  // The ends are in seconds and `testDay` in milliseconds. With a minute left the joined ID stays;
  // a minute past the end 10201 drops out and 10302 remains.
  expect([await worn(testDay / 1000 + 60), await worn(testDay / 1000 - 60)]).toEqual([1020110302, 10302]);
});

it('gives VIP players honour points for daily tasks and the season’s challenges', async () => {
  const { port } = await startTestServer({ director: true });
  const honour = async (name: string, VipLevel: number) => {
    const visitor = await Visitor.enter(port, name);
    await direct(port, 'account', { who: name, profile: { VipLevel } });
    visitor.send('TaskRewardInfo', { TaskID: 103 });
    visitor.send('ZhanLingGetAllTaskAwardResp');
    expect((await visitor.next('ZhanLingGetAllTaskAwardResp')).CfgAward?.Info).toHaveLength(1);
    visitor.send('RankListInfoReq', { ID: 72 });
    return (await visitor.next('RankListInfoReq')).UserValue;
  };
  // One daily task and one challenge make (1 + 1) × 10 = 20 points at VIP level 1. The same deeds
  // bring nothing at level 0.
  expect([await honour('anna', 1), await honour('bo', 0)]).toEqual([20, 0]);
});
