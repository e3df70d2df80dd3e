/*
 * Checks seats at a fishing table from the client's side, with visitors connected to a test
 * server. The first test follows two players who share a table, the second one keeps its own
 * account of the coins and compares it with the server's.
 */
import { expect, it } from 'vitest';
import { direct } from '../testing/call';
import { startTestServer } from '../testing/startTestServer';
import { Visitor } from '../testing/Visitor';

/**
 * Waits for the three messages in the order in which they are needed: the own UserID from the
 * login finds the chair in the list of the table. The chair is -1 if the player isn't listed.
 */
async function sitDown(visitor: Visitor, ServerID = 101) {
  visitor.send('LoginResp', { ServerID, AutoSit: true });
  const { UserID } = await visitor.next('LoginResp');
  const { Info } = await visitor.next('PlayerSitDown');
  const scene = await visitor.next('GameScene');
  return { Info, scene, chair: Info.find((person) => person.UserID === UserID)?.ChairID ?? -1 };
}

it('seats a player, tells who is there and shows the sea', async () => {
  const { port, lines } = await startTestServer();
  const anna = await Visitor.enter(port, 'anna');
  const { chair, Info, scene } = await sitDown(anna);
  expect(scene.BulletTimes[chair]).toBe(10);
  // Only taken chairs have a multiple above 0.
  expect(scene.BulletTimes.filter((multiple) => multiple > 0)).toHaveLength(Info.length);
  expect(scene.UserScore[chair]).toBe(10000);
  expect(scene.FishInfo.length).toBeGreaterThan(15);

  const bert = await Visitor.enter(port, 'bert');
  const his = await sitDown(bert);
  expect(his.Info.find((person) => person.ChairID === chair)).toMatchObject({ UserID: 100001 });
  // Both see the same sea, so the last fish in Anna's scene is also in Bert's.
  expect(his.scene.FishInfo.map(({ ID }) => ID)).toContain(scene.FishInfo.at(-1)?.ID);
  expect((await anna.next('PlayerSitDown')).Info).toMatchObject([{ ChairID: his.chair, UserID: 100002 }]);
  bert.send('LogoutResp');
  expect(await bert.next('LogoutResp')).toMatchObject({ Score: 10000 });
  expect(await anna.next('PlayerStandUp')).toEqual({ ChairID: his.chair });
  expect(lines).toEqual([]);
});

it('takes the price of each bullet, and pays what it catches to the coin', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { Score: 100000 } });
  const anna = await Visitor.enter(port, 'anna');
  const { chair, scene } = await sitDown(anna);
  let coins = 100000;
  for (let shot = 0; shot < 500; shot++) {
    const BulletID = 3 + 3 * shot;
    anna.send('GameFire', { BulletID: [BulletID], Speed: 1176, Angle: 4.7, Cannon: 10 });
    // The shots go around the fish of the first scene, starting over after the last one.
    anna.send('GameCrash', { BulletID, FishID: scene.FishInfo[shot % scene.FishInfo.length]?.ID });
  }
  anna.send('LogoutResp');
  // The answer to the logout comes after those to the shots, so the lists read below are complete.
  const { Score } = await anna.next('LogoutResp');
  // Other players at the table are heard too, so only the own chair counts. 500 bullets at 10 each
  // leave 100,000 - 5,000 = 95,000.
  for (const { ChairID, UserScore = 0 } of anna.heardOf('GameFire')) if (ChairID === chair) coins -= UserScore;
  expect(coins).toBe(95000);
  for (const { ChairID, DeadInfo } of anna.heardOf('GameCrash')) {
    if (ChairID === chair) for (const fish of DeadInfo) coins += fish.Score ?? 0;
  }
  expect(Score).toBe(coins);
  expect(coins).toBeGreaterThan(95000);
});
