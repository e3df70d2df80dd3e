/*
 * Plays two contests on a server whose clock starts just before they begin, and checks points,
 * rankings and prizes. `open` seats two players at a room's tables and returns `hunts`, with which
 * the first test earns its points by shooting. The second test writes the points into the accounts
 * instead. Both then move the clock past the end and compare the announced prizes with what the
 * accounts gained, so balances must be read before that jump.
 */
import { expect, it } from 'vitest';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** A moment some seconds before that time of a day. */
const shortlyBefore = (hour: number, minute: number) => {
  // Months count from 0, so 5 is June, and the time is local. For 10:30 the clock starts at
  // 10:29:57 and then runs on with real time.
  const [begin, started] = [new Date(2026, 5, 10, hour, minute).getTime() - 3000, performance.now()];
  return () => begin + Math.floor(performance.now() - started);
};

/**
 * The profile is set before the player enters, so cannon and gold are already there when the
 * player sits down.
 */
async function open(now: () => number, ServerID: number, profile: object) {
  const { port } = await startTestServer({ director: true, now });
  const enter = async (who: string) => {
    await direct(port, 'account', { who, profile });
    const visitor = await Visitor.enter(port, who);
    const { chair } = await visitor.sit(ServerID);
    return { visitor, chair, account: () => accountOf(port, who) };
  };
  const [anna, bert] = [await enter('anna'), await enter('bert')];
  await direct(port, 'still', {});
  /** Shoots at sixty fish of a kind. Returns how many were caught. */
  const hunts = async ({ visitor, chair }: typeof anna, kind: number): Promise<number> => {
    const ids = JSON.parse((await direct(port, 'fish', { kind, count: 60, path: 75 })).reply);
    await direct(port, 'clock', { forward: 10 });
    // Each shot has its own bullet number, from 3 to 62 for sixty fish, and is fired before the
    // hit that names it.
    for (const [shot, FishID] of ids.entries()) {
      visitor.send('GameFire', { BulletID: [3 + shot] });
      visitor.send('GameCrash', { BulletID: 3 + shot, FishID });
    }
    // The answer to this serves as a marker: once it is here, the answers to the shots sent before
    // it have been heard.
    visitor.send('SyncTime');
    await visitor.next('SyncTime');
    // Catches of others at the table are heard as well, so they are told apart by the chair.
    const mine = visitor.heardOf('GameCrash').filter(({ ChairID }) => ChairID === chair);
    return mine.reduce((sum, { DeadInfo }) => sum + DeadInfo.length, 0);
  };
  return { port, anna, bert, hunts };
}

it('a match tells what counts, shows the points of each seat, and pays the result at the table or by mail', async () => {
  const { port, anna, bert, hunts } = await open(shortlyBefore(10, 30), 102, { Cannon: 100, Score: 1e7 });
  const { Info } = await anna.visitor.next('PhoneBillFishResq');
  expect(Info).toHaveLength(3);
  const [{ KindID = 0, FishScore = 0 } = {}] = Info;
  // The hunts run one after the other, so the points of the second player are the last to change.
  const [own, his] = [(await hunts(anna, KindID)) * FishScore, (await hunts(bert, KindID)) * FishScore];
  // With no catch at all, the comparisons below would prove nothing.
  expect(Math.min(own, his)).toBeGreaterThan(0);
  // Skips messages with other sums until the second player's full points are shown.
  while ((await anna.visitor.next('PhoneBillScoreResq')).FishScore !== his);
  bert.visitor.send('LogoutResp');
  await bert.visitor.next('LogoutResp');
  // Catches may have brought some coupons, too.
  const before = (await anna.account()).profile.Lottery;
  await direct(port, 'clock', { forward: 300 });
  let result = await anna.visitor.next('PhoneBillRankResp');
  // Rankings without a type are skipped until the one with the result arrives.
  while (!result.Type) result = await anna.visitor.next('PhoneBillRankResp');
  expect(result).toMatchObject({ UserValue: own });
  // The prize can come in two lists, for the rank among all and for the table, and the coupons
  // must grow by the sum of both.
  const won = [...(result.UserRankAward?.Info ?? []), ...(result.UserTableAward?.Info ?? [])].reduce(
    (sum, { Counts = 0 }) => sum + Counts,
    0,
  );
  expect((await anna.account()).profile.Lottery).toBe(before + won);
  expect(result.Info.at(-1)).toMatchObject({ NickName: expect.any(String), Integral: own });
}, 60_000);

it('the fishing king’s contest is told at all tables, and pays players who have left by mail', async () => {
  const { port, anna, bert } = await open(shortlyBefore(12, 20), 103, { Cannon: 10_000, Score: 1e7 });
  const carl = await Visitor.enter(port, 'carl');
  // This player sits in another room and takes no part, but must hear of the beginning and the
  // result.
  await carl.sit(101);
  await direct(port, 'clock', { forward: 5 });
  expect(await carl.next('FishKingCompeteBeginResp')).toMatchObject({ Status: 1 });
  expect(await anna.visitor.next('FishKingCompeteBeginResp')).toMatchObject({ Status: 1 });
  // The stored start has to be that of the running contest, so it repeats the hour and minute
  // given to `open`.
  const start = new Date(2026, 5, 10, 12, 20).getTime();
  for (const [who, value] of [
    ['anna', 2e9],
    ['bert', 1e9],
  ])
    await direct(port, 'account', { who, features: { contests: { fishingKing: { start, value, isPaid: false } } } });
  // Leaving before the end is what sends this player's prize to the mailbox, which the last check
  // reads.
  bert.visitor.send('LogoutResp');
  await bert.visitor.next('LogoutResp');
  const before = (await anna.account()).profile;
  await direct(port, 'clock', { forward: 600 });
  const { UserInfo, RankList, RealAward } = await anna.visitor.next('FishKingCompeteResultResp');
  expect([UserInfo?.ID, RankList[1]?.TaskValue]).toEqual([1, 1e9]);
  // How many robots are ranked depends on the task, and the task on the time zone.
  expect(RankList.length).toBeGreaterThan(2);
  const [gold, diamonds] = (RealAward?.Info ?? []).map(({ Counts = 0 }) => Counts);
  const after = (await anna.account()).profile;
  expect([after.Score - before.Score, after.Diamond - before.Diamond]).toEqual([gold, diamonds]);
  const heard = await carl.next('FishKingCompeteResultResp');
  // Without points of one's own the rank is 0, while the list is still led by the winner.
  expect([heard.UserInfo?.ID, heard.RankList[0]?.TaskValue]).toEqual([0, 2e9]);
  const { mails } = (await bert.account()).features.mails;
  expect(mails[0]).toMatchObject({ title: 'mail_king', awards: [{ ID: 0 }, { ID: 1 }] });
}, 60_000);
