import { expect, it } from 'vitest';
import { direct } from '../testing/call';
import { startTestServer } from '../testing/startTestServer';
import { Visitor } from '../testing/Visitor';

it('seats a player, tells who is there and shows the sea', async () => {
  const { port, lines } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('LoginResp', { ServerID: 101, AutoSit: true });
  expect(await anna.next('LoginResp')).toMatchObject({ UserID: 100001, Score: 10000 });
  expect((await anna.next('PlayerSitDown')).Info).toMatchObject([{ ChairID: 0, UserID: 100001, Score: 10000 }]);
  const { FishInfo, BulletTimes } = await anna.next('GameScene');
  expect(BulletTimes).toEqual([10, 0, 0, 0]);
  expect(FishInfo.length).toBeGreaterThan(15);

  const bert = await Visitor.enter(port, 'bert');
  bert.send('LoginResp', { ServerID: 101, AutoSit: true });
  expect((await bert.next('PlayerSitDown')).Info.map(({ ChairID }) => ChairID)).toEqual([0, 1]);
  expect((await bert.next('GameScene')).FishInfo.map(({ ID }) => ID)).toEqual(expect.arrayContaining([FishInfo.at(-1)?.ID]));
  expect((await anna.next('PlayerSitDown')).Info).toMatchObject([{ ChairID: 1, UserID: 100002 }]);
  bert.send('LogoutResp');
  expect(await bert.next('LogoutResp')).toMatchObject({ Score: 10000 });
  expect(await anna.next('PlayerStandUp')).toEqual({ ChairID: 1 });
  expect(lines).toEqual([]);
});

it('takes the price of each bullet, and pays what it catches to the coin', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { Score: 100000 } });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('LoginResp', { ServerID: 101, AutoSit: true });
  const { FishInfo } = await anna.next('GameScene');
  let coins = 100000;
  for (let shot = 0; shot < 500; shot++) {
    const BulletID = 3 + 3 * shot;
    anna.send('GameFire', { BulletID: [BulletID], Speed: 1176, Angle: 4.7, Cannon: 10 });
    anna.send('GameCrash', { BulletID, FishID: FishInfo[shot % FishInfo.length]?.ID });
    coins -= (await anna.next('GameFire')).UserScore ?? 0;
  }
  anna.send('LogoutResp');
  const { Score } = await anna.next('LogoutResp');
  for (const { DeadInfo } of anna.heardOf('GameCrash')) for (const fish of DeadInfo) coins += fish.Score ?? 0;
  expect(Score).toBe(coins);
  expect(coins).not.toBe(95000);
});
