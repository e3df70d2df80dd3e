/*
 * Fills a piggy bank with one shot on a test server, compares its figures, and then empties it by
 * buying the hammer.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const hammer = 8001;

it('saves a part of the gold that is shot, up to a limit for each day, and pays it out for a hammer', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const change = { who: 'anna', profile: { Score: 1e6, Cannon: 1000 }, features: { piggyBank: { gold: 100_000 } } };
  await direct(port, 'account', change);
  const figures = async () => {
    anna.send('BankerInfoResp');
    return anna.next('BankerInfoResp');
  };
  await anna.sit(101);
  anna.send('GameFire', { BulletID: [1], Speed: 1, Angle: 1 });
  // The shot's price is read from the answer, so the test needs no fixed amount. A twentieth of it
  // is saved.
  const { UserScore = 0 } = await anna.next('GameFire');
  anna.send('LogoutResp');
  const { Score = 0 } = await anna.next('LogoutResp');
  // The limit for a day is 0.3 of the whole: 1,200,000 * 0.3 = 360,000.
  const full = { LimitMaxBankerScore: 1_200_000, LimitDayBankerScore: 360_000 };
  // The 100,000 that the director put in count towards the whole bank, but not towards the savings
  // of today.
  expect(await figures()).toEqual({
    ...full,
    NowMaxBankerScore: 100_000 + Math.floor(UserScore / 20),
    NowDayBankerScore: Math.floor(UserScore / 20),
  });

  // This hammer is for another VIP level.
  expect(await buy(port, 'anna', hammer + 1)).toBe(false);
  await buy(port, 'anna', hammer);
  const told = await anna.next('ChargeInLobbery');
  // The score was read after the player left the table, so the only difference is what the bank
  // pays.
  expect([told.Type, told.Score]).toEqual([50, Score + 100_000 + Math.floor(UserScore / 20)]);
  expect(await figures()).toMatchObject({ NowMaxBankerScore: 0 });
  // Nobody can pay for an empty bank, for example from a second page that was open.
  expect(await buy(port, 'anna', hammer)).toBe(false);
});
