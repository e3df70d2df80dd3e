/*
 * Tests the activities for payments, attendance and baking against a real server whose clock the
 * tests move. `begin` starts the server on the first morning of an activity and returns helpers
 * for paying, letting days pass and reading the mails. Most tests pay or come on some days, claim
 * a part, and then expect the rest by mail. Mails that come while the server runs are polled for,
 * since they may arrive a little after the clock has moved.
 */
import { expect, it, vi } from 'vitest';
import { type ActivityName, activityRow } from '#rules/activities';
import { addDays } from '../../../days';
import { buy } from '../../../testing/buy';
import { accountOf, direct } from '../../../testing/call';
import { leftBy, morningOf, startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

/** Starts a server on the morning of the activity's first day, and lets Anna log in. */
async function begin(name: ActivityName) {
  // It is called again in `sleep`, so it must give the same morning each time and not depend on
  // how far a test has moved the clock.
  const now = () => morningOf(activityRow(name).from);
  const server = await startTestServer({ director: true, now });
  let { port } = server;
  let anna = await Visitor.enter(port, 'anna');
  const account = (features = {}) => accountOf(port, 'anna', { features });
  return {
    /** Anna's current connection. */
    talk: () => anna,
    account,
    /** The mails with rewards that Anna had not claimed when a day or the activity ended. */
    async owed(): Promise<{ Counts: number }[][]> {
      const { mails } = (await account()).features.mails as { mails: { title: string; awards: { Counts: number }[] }[] };
      return mails.filter(({ title }) => title.startsWith('mail_event')).map(({ awards }) => awards);
    },
    // This reads `port` when it is called, so it also reaches the new server after `sleep`. For
    // the same reason Anna's connection is available only through `talk`.
    pay: (goods: number) => buy(port, 'anna', goods),
    // Anna stays connected while the clock moves, unlike in `comeAfter`.
    wait: (days: number) => direct(port, 'clock', { forward: days * 86_400 }),
    /** Kills the server, and starts it again after so many days. */
    async sleep(days: number) {
      const data = leftBy(server);
      await server.stop();
      // The new clock counts from the first morning of the activity, and not from where `wait` may
      // have brought the old one.
      ({ port } = await startTestServer({ data, director: true, now: () => addDays(now(), days) }));
      anna = await Visitor.enter(port, 'anna');
    },
    /** Lets so many days pass, and Anna log in again. */
    async comeAfter(days: number) {
      // The clock must move before Anna logs in again, so that the login falls on the new day.
      await direct(port, 'clock', { forward: days * 86_400 });
      anna.socket.terminate();
      anna = await Visitor.enter(port, 'anna');
    },
  };
}

/** Goods for less than 100 yuan. */
const [small, middling] = [9022, 7006];

it('counts days in a row with any payment, and separately those with a large one', async () => {
  const { talk, pay, wait } = await begin('seriesCharge');
  const state = async (Type: number) => {
    talk().send('SeriesRechargeInfoResp', { Type });
    const { UserValue = 0, TodayAmount = 0 } = await talk().next('SeriesRechargeInfoResp');
    return [UserValue, TodayAmount];
  };
  const claim = async (Type: number, AwardID: number) => {
    talk().send('SeriesRechargeAwardReq', { Type, AwardID });
    return (await talk().next('SeriesRechargeAwardReq')).ResCode;
  };
  // 68 yuan reach the least sum of the first ladder, 0.01, but not the 100 of the second. The
  // series are therefore 1 and 0 days long, and the claim is too early.
  await pay(middling);
  expect([await state(1), await state(2), await claim(1, 0)]).toEqual([[1, 68], [0, 68], 5]);
  await wait(1);
  // The second day has no payment yet, but that doesn't break the series, so its length is still
  // 1.
  expect([await state(1), await claim(1, 0)]).toEqual([[1, 0], 5]);
  await pay(1004);
  await pay(small);
  // Today's two payments make 104, which counts for both ladders. The first step of ladder 1 needs
  // two days, so it is paid now (1) and then refused as taken (4), while ladder 2 has just one day
  // and is too early (5).
  expect([await state(1), await state(2), await claim(1, 0), await claim(1, 0), await claim(2, 0)]).toEqual([[2, 104], [1, 104], 1, 4, 5]);
  // Now yesterday has no payment either, so the series is broken and its length is 0.
  await wait(2);
  expect(await state(1)).toEqual([0, 0]);
});

it('mails what a series of days has earned that lasts until the end', async () => {
  const { pay, wait, owed } = await begin('seriesCharge');
  // Paying on the ninth and tenth day makes a series of two days that no day without payment has
  // broken when it is mailed.
  await wait(8);
  await pay(small);
  await wait(1);
  await pay(small);
  await wait(1);
  await vi.waitFor(async () => expect(await owed()).toContainEqual([{ ID: 0, Counts: 200_000 }]), { timeout: 3000 });
});

it.each([
  ['seriesCharge', 'a row of days that is broken', [small, small], 200_000],
  ['chargePlus', 'a day that is over', [middling], 300_000],
] as const)('%s: mails what %s has earned, once', async (name, _, payments, Counts) => {
  const { pay, wait, owed } = await begin(name);
  for (const goods of payments) {
    await pay(goods);
    await wait(1);
  }
  // For the series, this ends the third day, the first one without a payment. Only then are its
  // steps due.
  await wait(1);
  const earned = async () => (await owed()).filter(([first]) => first?.Counts === Counts);
  await vi.waitFor(async () => expect(await earned()).toHaveLength(1), { timeout: 3000 });
  await wait(10);
  // That no second mail comes can't be polled for, so the test gives one time to arrive before it
  // counts again.
  await new Promise((pass) => setTimeout(pass, 1500));
  expect(await earned()).toHaveLength(1);
});

it('mails what a day has earned, even if the server was off when it ended', async () => {
  const { pay, sleep, owed } = await begin('chargePlus');
  await pay(middling);
  await sleep(3);
  // There is no polling here, so the mail must already be there once Anna has entered the
  // restarted server.
  expect((await owed()).map(([first]) => first?.Counts)).toContain(300_000);
});

it('mails what the payments of a week have reached, except for what was claimed', async () => {
  const { talk, pay, wait, owed } = await begin('weekCharge');
  // This costs 108 yuan.
  await pay(1013);
  talk().send('ActivityWeekChargeAwardReq', { AwardID: 1 });
  expect(await talk().next('ActivityWeekChargeAwardReq')).toEqual({ ResCode: 1, AwardID: 1 });
  await wait(7);
  const second = [
    { ID: 0, Counts: 500_000 },
    { ID: 10000, Counts: 15 },
  ];
  // The awards must match as a whole, so the test also fails if the mail includes the step that
  // was claimed above.
  await vi.waitFor(async () => expect(await owed()).toContainEqual(second), { timeout: 3000 });
});

it.each(['sleep', 'wait'] as const)(
  'mails unclaimed rewards, even if the server was off or slept until the activity ran again: %s',
  async (how) => {
    // The rest holds `sleep` and `wait`, so that the name of the case can choose between them
    // below.
    const { talk, pay, owed, ...server } = await begin('weekCharge');
    await pay(1013);
    await server[how](28);
    // Nothing was claimed here, so the first step is in the mail, too. The test therefore looks
    // only at the last award, the 15 pieces that the test above expects as well.
    await vi.waitFor(async () => expect((await owed()).map((awards) => awards.at(-1)?.Counts)).toContain(15), { timeout: 3000 });
    talk().send('ActivityWeekChargeQueryResp');
    // The new run of the activity must start from zero, although the old progress was still there
    // to be mailed.
    expect(await talk().next('ActivityWeekChargeQueryResp')).toEqual({ Charge: 0, AwardID: [] });
    talk().send('MailInfoResp');
    expect((await talk().next('MailInfoResp')).MailInfo.map(({ Title }) => Title)).toContain('mail_event');
  },
);

it('pays for the payments of a day and for all together, and mails what is left', async () => {
  const { talk, pay, wait, owed } = await begin('chargePlus');
  const claim = async (Type: number, ID?: number) => {
    talk().send('AddRechargeAwardReq', { Type, ID });
    return (await talk().next('AddRechargeAwardReq')).ResCode;
  };
  await pay(small);
  expect(await claim(1)).toBe(2);
  await pay(middling);
  // This message has its own codes: 0 is done, 1 is taken and 2 is early. The chest is early
  // because all payments fall on one day.
  expect([await claim(1), await claim(1), await claim(2), await claim(3, 1), await claim(3, 1), await claim(3, 2)]).toEqual([
    0, 1, 2, 0, 1, 2,
  ]);
  await pay(1004);
  talk().send('AddRechargeInfoResp');
  // Three payments on one day still count as one day, and their total is 172.
  expect(await talk().next('AddRechargeInfoResp')).toMatchObject({ RecDayCnt: 1, TotalRecharge: 172, CurGotState: 2 });
  await wait(7);
  await vi.waitFor(async () => expect((await owed()).map(([first]) => first?.Counts)).toContain(1_000_000), { timeout: 3000 });
});

it('opens the bag on each day from the purchase on, and mails the days that come after the event', async () => {
  const { talk, pay, wait, owed } = await begin('holidayBag');
  const open = async (ID: number) => {
    talk().send('HolidayGiftBagAwardReq', { ID });
    return (await talk().next('HolidayGiftBagAwardReq')).ResCode;
  };
  await wait(4);
  // The bag can't be opened before it is bought (3), and it can be bought only once.
  expect([await open(1), await pay(8210), await pay(8210)]).toEqual([3, true, false]);
  // The first day can be opened although the activity is in its fifth, since the bag counts from
  // the purchase.
  expect([await open(1), await open(1), await open(2)]).toEqual([0, 1, 2]);
  await wait(3);
  // The mail contains the rewards of six days. Each day has two, and the same items are added up.
  await vi.waitFor(async () => expect((await owed()).map(({ length }) => length)).toContain(6), { timeout: 3000 });
});

it('rewards players for days on which they come or stay online, and for being active', async () => {
  const { talk, comeAfter, account, wait, owed } = await begin('sevenDays');
  const claim = async (Type: number, ID: number) => {
    talk().send('NationalDayAwardReq', { Type, ID });
    return (await talk().next('NationalDayAwardReq')).ResCode;
  };
  // Day 1 is paid once and then taken, day 2 and the first box are early, and there is no type 3.
  expect([await claim(2, 1), await claim(2, 1), await claim(2, 2), await claim(1, 1), await claim(3, 1)]).toEqual([0, 1, 2, 2, 3]);
  await comeAfter(1);
  const { features } = await account();
  // The rest of the record is copied from what was just read, so that only the active points
  // change. 200 are enough for the first box, but not for the third.
  await account({ sevenDaysCount: { ...features.sevenDaysCount, part: { value: 200, claimed: [] } } });
  expect([await claim(2, 2), await claim(1, 1), await claim(1, 3)]).toEqual([0, 0, 2]);
  await wait(1);
  // Anna hasn't logged in again, so the third day must count because she stayed online. The claim
  // is repeated until the server has noticed the new day.
  await vi.waitFor(async () => expect(await claim(2, 3)).toBe(0), { timeout: 3000 });
  await wait(5);
  await vi.waitFor(async () => expect((await owed()).map((awards) => awards.map(({ Counts }) => Counts))).toContainEqual([200_000, 3]), {
    timeout: 3000,
  });
});

it('bakes each kind of cookie once, if there are enough ingredients, and pays for all of them together', async () => {
  const { talk, account } = await begin('bakery');
  const state = async () => {
    talk().send('CakeInfo');
    const { Prop, Extra } = await talk().next('CakeInfo');
    return [Prop?.Info.length, Extra];
  };
  await account({ bag: { items: { 10117: 16, 10118: 10, 10119: 3, 10120: 0 } } });
  talk().send('CakeMake', { ID: 10111 });
  await talk().next('CakeMake');
  // 10111 has been baked already, and 10117 is one of the ingredients above and not one of the six
  // kinds below.
  for (const ID of [10111, 10113, 10117]) {
    talk().send('CakeMake', { ID });
    expect(await talk().next('OperateError')).toBeDefined();
  }
  expect(await state()).toEqual([5, 0]);
  talk().send('CakeAward');
  expect(await talk().next('OperateError')).toBeDefined();
  const { features } = await account();
  await account({
    bakeryActivity: { ...features.bakeryActivity, part: { baked: [10111, 10112, 10113, 10114, 10115, 10116], isPaid: false } },
  });
  talk().send('CakeAward');
  expect((await talk().next('CakeAward')).Info?.Info).toHaveLength(3);
  // With all six kinds baked instead of one, the list grows by five entries, from 5 to 10. `Extra`
  // turns to 1 once the reward for all of them is paid.
  expect(await state()).toEqual([10, 1]);
});
