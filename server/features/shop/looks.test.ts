/*
 * Buys the same wings twice for a week and then for good, and reads their expiry from the message
 * that follows each purchase.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const [weekOfWings, wings, item] = [7034, 7035, 10302];
const week = 7 * 86_400;

it('lends wings for weeks that are added up, and sells them for good once', async () => {
  const { port, now } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const expiry = async () => (await anna.next('ChargeInLobbery')).BackPack?.Info.find(({ ID }) => ID === item)?.Expire;
  for (const weeks of [1, 2]) {
    await buy(port, 'anna', weekOfWings);
    // A precision of -2 allows a difference of up to 50 seconds. A missing expiry counts as 0 and
    // fails.
    expect(((await expiry()) ?? 0) - now() / 1000).toBeCloseTo(weeks * week, -2);
  }
  await buy(port, 'anna', wings);
  expect(await expiry()).toBeUndefined();
  // Wings owned for good close both offers, the weekly one too.
  expect([await buy(port, 'anna', wings), await buy(port, 'anna', weekOfWings)]).toEqual([false, false]);
});
