/*
 * Follows a stake from joining to the mail with the share, on a test server whose clock is moved
 * by hours and days. The first test stakes on the first day and asks for the share on the second.
 * The second stakes on the last day, when nobody can ask later, and lets the player leave.
 */
import { expect, it, vi } from 'vitest';
import { addDays } from '../../days';
import { accountOf, direct } from '../../testing/call';
import { morningOf, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** A morning on the first day of the activity. */
const now = () => morningOf(17);

it('accepts each stake once a day, and mails a share of the pool to players who ask for it on the next day', async () => {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  const account = (profile = {}) => accountOf(port, 'anna', { profile });
  const wait = (hours: number) => direct(port, 'clock', { forward: hours * 3600 });
  const join = async (...Id: number[]) => {
    anna.send('CSYJJSJoin', { Id });
    return (await anna.next('CSYJJSJoin')).ErrorCode;
  };
  const share = async () => {
    anna.send('CSYJJSGuaFen');
    return (await anna.next('CSYJJSGuaFen')).ErrorCode;
  };
  const claim = async (Day: number) => {
    anna.send('CSYJJSGetReward', { Day });
    return (await anna.next('CSYJJSGetReward')).ErrorCode;
  };
  // Without a stake there is no share (829), and without a day of taking part no reward (823).
  expect([await share(), await claim(1)]).toEqual([829, 823]);
  await account({ Score: 2_500_000, Diamond: 50 });
  // The first request fails because both stakes together cost too much, and it takes nothing. The
  // last one names a stake that does not exist.
  expect([await join(1, 2), await join(1, 1), await join(1), await join(1), await join(9)]).toEqual([826, 825, 0, 825, 826]);
  // Just the one accepted stake of 1,000,000 has been paid.
  expect((await account()).profile.Score).toBe(1_500_000);
  expect([await claim(1), await claim(1), await claim(7)]).toEqual([0, 824, 823]);
  await wait(24);
  expect(await share()).toBe(0);
  // 14.9 hours are 14 hours and 54 minutes, which lead from about nine in the morning into the
  // last ten minutes before midnight.
  await wait(14.9);
  // For the last ten minutes of a day, the pool is shared out.
  expect([await join(1), await share()]).toEqual([827, 828]);
  // Shares are mailed by a check that runs every second, so the mail may come a little later.
  await vi.waitFor(async () => {
    const [mail] = (await account()).features.mails.mails;
    expect(mail).toMatchObject({ title: 'mail_fate', text: 'mail_fate_text' });
    // A share is 1.1 to 1.3 times the stake, while a stake that is merely returned would be
    // exactly 1,000,000.
    expect(mail.awards[0].Counts).toBeGreaterThan(1_000_000);
  }, 15_000);
});

it('mails the share of the last day’s pool, even to a player who comes back when the activity runs again', async () => {
  const { port } = await startTestServer({ director: true, now: () => addDays(now(), 14) });
  await direct(port, 'account', { who: 'anna', profile: { Score: 2_000_000 } });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('CSYJJSJoin', { Id: [1] });
  expect((await anna.next('CSYJJSJoin')).ErrorCode).toBe(0);
  anna.socket.close();
  await direct(port, 'clock', { forward: 20 * 86_400 });
  await Visitor.enter(port, 'anna');
  await vi.waitFor(async () => {
    const { mails } = (await accountOf(port, 'anna')).features.mails;
    // Other mails may be in the list too, such as one for the unclaimed reward of the first day.
    expect(mails).toContainEqual(expect.objectContaining({ title: 'mail_fate', text: 'mail_fate_text' }));
  });
});
