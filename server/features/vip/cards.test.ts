import { expect, it } from 'vitest';
import { ErrorCodeType } from '../../../proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const silver = 7060;
const autoFire = 10301;
const day = 86_400;

it('a silver card pays for seven days, and fires by itself as long', async () => {
  const { port, now } = await startTestServer({ director: true });
  const account = async () => JSON.parse((await direct(port, 'account', { who: 'anna' })).reply);
  let anna = await Visitor.enter(port, 'anna');
  const { id: user } = await account();
  const body = new URLSearchParams({ user, goods: `${silver}`, language: 'en', order: 'a', result: 'pay' });
  await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body });
  const bought = await anna.next('ChargeInLobbery');
  expect(bought.Type).toBe(43);
  const limit = bought.BackPack?.Info.find(({ ID }) => ID === autoFire)?.Expire ?? 0;
  expect(limit - now() / 1000).toBeCloseTo(7 * day, -1);

  const claim = async () => {
    anna.send('WeekCard');
    return (await anna.next('WeekCard')).Award.length;
  };
  expect(await claim()).toBeGreaterThan(0);
  // Asked again by a client that never heard the answer.
  anna.send('WeekCard');
  expect((await anna.next('OperateError')).ErrorCode).toBe(ErrorCodeType.MonthCard_Award_Got);
  const later = async (days: number) => {
    await direct(port, 'clock', { forward: days * day });
    anna = await Visitor.enter(port, 'anna');
    anna.send('GetWeekCardInfo');
    return [(await anna.next('GetWeekCardInfo')).LeftDays, (await account()).features.purchases.WeekCard];
  };
  expect(await later(3)).toEqual([4, 1]);
  expect(await later(5)).toEqual([0, 0]);
});
