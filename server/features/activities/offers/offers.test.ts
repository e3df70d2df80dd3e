/*
 * Each test starts its own server, opens one activity with `begin`, and buys as anna. Purchases
 * are awaited inside the arrays from left to right, because the results depend on what was bought
 * before.
 */
import { expect, it } from 'vitest';
import type { ActivityName } from '#rules/activities';
import { buy } from '../../../testing/buy';
import { direct } from '../../../testing/call';
import { startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

async function begin(name: ActivityName) {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name, minutes: 600 });
  return { port, anna: await Visitor.enter(port, 'anna') };
}

it('a pack brings more when it is bought again, even more within an hour, and is sold five times a day', async () => {
  const { port, anna } = await begin('buyAgain');
  const awards = async () => {
    expect(await buy(port, 'anna', 8201)).toBe(true);
    return (await anna.next('ChargeInLobbery')).CfgExpireAward?.Info.length;
  };
  expect([await awards(), await awards()]).toEqual([3, 5]);
  await direct(port, 'clock', { forward: 3700 });
  // The hour is over, so the awards start again at 3. With the two packs from before, these make
  // five, and the sixth is refused.
  expect([await awards(), await awards(), await awards(), await buy(port, 'anna', 8201)]).toEqual([3, 5, 5, false]);
  anna.send('DailyAgainBuyInfoResp');
  const { Info } = await anna.next('DailyAgainBuyInfoResp');
  expect(Info[0]).toMatchObject({ GoodsID: 8201, BuyTimes: 5, LeftTimes: 0 });
  await direct(port, 'event', { name: 'buyAgain', minutes: 0 });
  // This pack wasn't bought yet, so its daily limit can't be the reason for the refusal.
  expect(await buy(port, 'anna', 8202)).toBe(false);
});

it('packs at the same price can only be bought one after the other', async () => {
  const { port, anna } = await begin('newYearCut');
  const states = async () => {
    anna.send('ActivitynewYearCutResp');
    return (await anna.next('ActivitynewYearCutResp')).Info.slice(0, 4).map(({ State }) => State);
  };
  // 0 is locked, 1 is on sale and 2 is sold. The fourth pack is the first at the next price, so it
  // is on sale from the start.
  expect([await states(), await buy(port, 'anna', 8022)]).toEqual([[1, 0, 0, 1], false]);
  expect([await buy(port, 'anna', 8021), await buy(port, 'anna', 8021), await states()]).toEqual([true, false, [2, 1, 0, 1]]);
});
