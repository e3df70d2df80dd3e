/*
 * Follows the monthly draw from a refusal through one success to the next month, comparing the
 * account's wealth before and after.
 */
import { expect, it } from 'vitest';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('once a month draws one of the awards that the VIP level has unlocked, and multiplies it', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const draw = async () => {
    anna.send('VipMonthBagAwardResp');
    return anna.next('VipMonthBagAwardResp');
  };
  const wealth = async () => (await accountOf(port, 'anna')).profile;
  // Without a VIP level nothing is unlocked. This attempt doesn't use up the month's draw.
  expect((await draw()).ResCode).toBe(1);
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 3 } });
  const before = await wealth();
  const { Award, Multiple = 0 } = await draw();
  const [{ ID = 0, Counts = 0 } = {}] = Award?.Info ?? [];
  const money = ID === 0 ? 'Score' : 'Diamond';
  // The answer names the award before multiplication, but the account gets the product, such as 50
  // * 2 = 100 diamonds.
  expect((await wealth())[money] - before[money]).toBe(Counts * Multiple);
  expect((await draw()).ResCode).toBe(2);
  // No month is longer than 31 days, so this reaches another one from any date.
  await direct(port, 'clock', { forward: 31 * 86_400 });
  const later = await Visitor.enter(port, 'anna');
  later.send('VipMonthBagInfoResp');
  const { GotState, AwardInfo } = await later.next('VipMonthBagInfoResp');
  expect([GotState, AwardInfo.filter(({ UnLockState }) => UnLockState).length]).toEqual([1, 2]);
});
