/*
 * Plays visits to fishing rooms from the client's side: sitting down, shooting, losing the
 * connection and choosing a table. Every test starts a server of its own, so accounts and tables
 * don't carry over. Where a test needs a certain balance, VIP level or time, it sets that through
 * the director and then judges by the messages that visitors receive.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('seats a player, and tells who is there and what the sea looks like', async () => {
  const { port, lines } = await startTestServer();
  const anna = await Visitor.enter(port, 'anna');
  const { chair, Info, scene } = await anna.sit();
  expect(scene.BulletTimes[chair]).toBe(10);
  // An empty chair has a multiple of 0, so the chairs above 0 must be as many as the people
  // listed.
  expect(scene.BulletTimes.filter((multiple) => multiple > 0)).toHaveLength(Info.length);
  expect(scene.UserScore[chair]).toBe(10000);
  expect(scene.FishInfo.length).toBeGreaterThan(15);

  const bert = await Visitor.enter(port, 'bert');
  const his = await bert.sit();
  expect(his.Info.find((person) => person.ChairID === chair)).toMatchObject({ UserID: 10000001 });
  // Both must look at the same sea, so a fish from anna's scene has to be in bert's too.
  expect(his.scene.FishInfo.map(({ ID }) => ID)).toContain(scene.FishInfo.at(-1)?.ID);
  expect((await anna.next('PlayerSitDown')).Info).toMatchObject([{ ChairID: his.chair, UserID: 10000002 }]);
  bert.send('LogoutResp');
  expect(await bert.next('LogoutResp')).toMatchObject({ Score: 10000 });
  expect(await anna.next('PlayerStandUp')).toEqual({ ChairID: his.chair });
  expect(lines).toEqual([]);
});

it('takes the price of each bullet, and pays exactly what it catches', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { Score: 100000 } });
  const anna = await Visitor.enter(port, 'anna');
  const { chair, scene } = await anna.sit();
  let coins = 100000;
  // The 250 shots cost 10 coins apiece, 2500 in all, which leaves 97500 before winnings. The
  // bullet ids run 3, 6, 9 and so on, so that none comes twice.
  for (let shot = 0; shot < 250; shot++) {
    const BulletID = 3 + 3 * shot;
    anna.send('GameFire', { BulletID: [BulletID], Speed: 1176, Angle: 4.7, Cannon: 10 });
    // The targets go round the fish of the first scene. With 20 fish, shot 20 would aim at the
    // first one again.
    anna.send('GameCrash', { BulletID, FishID: scene.FishInfo[shot % scene.FishInfo.length]?.ID });
  }
  anna.send('LogoutResp');
  const { Score } = await anna.next('LogoutResp');
  // Others at the table are heard as well, so the chair decides which messages count. An answer
  // without a price counts as 0.
  for (const { ChairID, UserScore = 0 } of anna.heardOf('GameFire')) if (ChairID === chair) coins -= UserScore;
  expect(coins).toBe(97500);
  for (const { ChairID, DeadInfo } of anna.heardOf('GameCrash')) {
    if (ChairID === chair) for (const fish of DeadInfo) coins += fish.Score ?? 0;
  }
  // Special games that nobody plays are paid when their time is over.
  for (const { ChairID, GameScore = 0 } of anna.heardOf('SpecialGameRespX')) if (ChairID === chair) coins += GameScore;
  expect(Score).toBe(coins);
  // Without a single catch the comparison above would prove nothing about payment.
  expect(coins).toBeGreaterThan(97500);
});

it('keeps the seat of a lost connection for a while, with the balance that the server knows', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const bert = await Visitor.enter(port, 'bert');
  const { chair } = await anna.sit();
  await bert.sit();
  anna.send('GameFire', { BulletID: [3] });
  // The answer is awaited so that the shot is paid for before the connection breaks. That makes
  // the balance 9990 afterwards, 10000 less one shot of 10.
  await anna.next('GameFire');
  anna.socket.terminate();
  const again = await Visitor.comeBack(port, 'anna');
  const back = await again.sit();
  expect(back.chair).toBe(chair);
  expect(back.scene.UserScore[chair]).toBe(9990);
  // Bert must not have noticed the break, since the seat was never given up.
  expect(bert.heardOf('PlayerStandUp')).toEqual([]);

  again.socket.terminate();
  await direct(port, 'clock', { forward: 31 });
  expect(await bert.next('PlayerStandUp')).toEqual({ ChairID: chair });
});

it('lets players choose a table, and offers tables for a single player in the highest room', async () => {
  const { port } = await startTestServer({ director: true });
  for (const who of ['anna', 'bert']) await direct(port, 'account', { who, profile: { Score: 1e7, Cannon: 10000, VipLevel: 5 } });
  const [anna, bert] = [await Visitor.enter(port, 'anna'), await Visitor.enter(port, 'bert')];
  // Asks for the list of tables, then for one of them. The counts returned are from before the
  // player sits down.
  const choose = async (visitor: Visitor, TableID: number) => {
    visitor.send('LoginResp', { ServerID: 104, AutoSit: false });
    const { DeskPlayerCount } = await visitor.next('GameDeskType');
    visitor.send('PlayerSitDown', { TableID });
    return DeskPlayerCount;
  };
  const counts = await choose(anna, 25);
  // Tables 0 to 19 have players but also a free chair, and the ten from 20 on are empty.
  expect(counts.slice(0, 20).every((count) => count > 0 && count < 4)).toBe(true);
  expect(counts.slice(20)).toEqual(Array(10).fill(0));
  expect((await anna.next('PlayerSitDown')).Info).toHaveLength(1);
  // One player is enough to fill this table: it counts 1, and bert is turned away as if all chairs
  // were taken.
  expect((await choose(bert, 25))[25]).toBe(1);
  expect(await bert.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Match_Full_Table });
  await choose(bert, 3);
  // Bert is listed along with those who were there: a count of 2 would make 3 people.
  expect((await bert.next('PlayerSitDown')).Info).toHaveLength((counts[3] ?? 0) + 1);

  // These tables are for high VIP levels, whatever the client offers.
  await direct(port, 'account', { who: 'carl', profile: { Score: 1e7, Cannon: 10000, VipLevel: 4 } });
  const carl = await Visitor.enter(port, 'carl');
  await choose(carl, 26);
  expect(await carl.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Vip_Min_Limit });
});
