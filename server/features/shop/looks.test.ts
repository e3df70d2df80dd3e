import { expect, it } from 'vitest';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const [weekOfWings, wings, item] = [7034, 7035, 10302];
const week = 7 * 86_400;

it('lends wings for weeks that add up, and sells them for good once', async () => {
  const { port, now } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const { id: user } = JSON.parse((await direct(port, 'account', { who: 'anna' })).reply);
  let order = 0;
  const buy = async (goods: number) => {
    const body = new URLSearchParams({ user, goods: `${goods}`, order: `${order++}`, result: 'pay' });
    return (await (await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body })).text()).includes('Nothing was charged');
  };
  const expiry = async () => (await anna.next('ChargeInLobbery')).BackPack?.Info.find(({ ID }) => ID === item)?.Expire;
  for (const weeks of [1, 2]) {
    await buy(weekOfWings);
    expect(((await expiry()) ?? 0) - now() / 1000).toBeCloseTo(weeks * week, -2);
  }
  await buy(wings);
  expect(await expiry()).toBeUndefined();
  expect([await buy(wings), await buy(weekOfWings)]).toEqual([true, true]);
});
