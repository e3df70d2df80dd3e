/*
 * Tests two activities on days of the calendar's round: the steps for owning gold, and the contest
 * of boss hunters. Both tests write the needed values straight into Anna's account instead of
 * playing for them. They then ask through her connection, and move the clock past the end.
 */
import { expect, it, vi } from 'vitest';
import { midnight } from '../../../days';
import { direct } from '../../../testing/call';
import { morningOf, startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

/** Starts a server on the morning of a day in the calendar's round. */
async function begin(day: number) {
  const { port } = await startTestServer({ director: true, now: () => morningOf(day) });
  const anna = await Visitor.enter(port, 'anna');
  return {
    port,
    anna,
    set: (profile: object, features = {}) => direct(port, 'account', { who: 'anna', profile, features }),
    wait: (days: number) => direct(port, 'clock', { forward: days * 86_400 }),
  };
}

it('pays players from VIP 2 on once for each sum that they own, and shows where something waits', async () => {
  const { anna, set, wait } = await begin(10);
  await set({ Score: 12_000_000 });
  const claim = async (AwardID: number) => {
    anna.send('RichAwardReq', { AwardID });
    return (await anna.next('RichAwardReq')).ResCode;
  };
  expect(await claim(0)).toBe(5);
  await set({ VipLevel: 2 });
  // The codes are done, taken, early and unknown: 12,000,000 is too little for step 3, and there
  // is no step 99.
  expect([await claim(0), await claim(0), await claim(3), await claim(99)]).toEqual([1, 4, 5, 2]);
  const isLit = async () => (await anna.next('ActivityRedDotResp')).ActivityState.some(({ ID, State }) => ID === 3018 && State === 1);
  // The test doesn't ask for this message, but reads on until one shows the dot. It is lit because
  // step 1 is reached and unclaimed.
  while (!(await isLit()));
  // These steps can be claimed only in the lobby.
  await anna.sit();
  while (await isLit());
  await wait(3);
  // Anna still sits at a table, but `pay` checks first whether the activity is running, so the
  // answer is 'unknown'.
  expect(await claim(1)).toBe(2);
});

it('ranks players who hunt bosses, and mails their prizes when the hunt is over', async () => {
  const { anna, set, wait } = await begin(25);
  const ask = async () => {
    anna.send('BossIntegralRankListResp');
    return anna.next('BossIntegralRankListResp');
  };
  expect(await ask()).toMatchObject({ UserRank: 0, UserValue: 0 });
  const start = midnight(morningOf(25));
  await set({}, { contests: { bossPoints: { start, value: 5_000_000, isPaid: false } } });
  expect(await ask()).toMatchObject({ UserRank: 1, UserValue: 5_000_000 });
  await wait(4);
  await vi.waitFor(
    async () => {
      // Setting nothing changes nothing, but the reply contains the account.
      const { features } = JSON.parse((await set({})).reply);
      expect(features.mails.mails[0]).toMatchObject({ title: 'mail_bosses', awards: [{ ID: 0, Counts: 20_000_000 }, {}, {}] });
    },
    { timeout: 3000 },
  );
});
