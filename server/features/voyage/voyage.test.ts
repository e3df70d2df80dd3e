/*
 * Plays the voyage through a test server whose clock starts on the first day and is moved by
 * messages. One player signs in, fills the pig, completes tasks, claims levels and draws, while
 * the tests write account state directly to skip the long way there. They check limits and
 * refusals as well as payments, and that nothing is paid twice. The last test needs no visitor: it
 * feeds catches straight to the counters.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { SUPREME } from '#rules/voyage';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { addDays, monday } from '../../days';
import { tellDeed } from '../../deeds';
import { todayOf } from '../../keptForRooms/voyage';
import { rooms } from '../../room/balance/tables';
import type { Room } from '../../room/rooms';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** A morning on the first day of the voyage. */
const now = () => addDays(monday(0), 42 * 350 + 7) + 9 * 3600_000;

/**
 * Starts a fresh server for each test, so no state passes from one to the next. The returned
 * helpers move the clock by whole days, overwrite the profile or the voyage state, and read the
 * player's gold.
 */
async function begin() {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  return {
    port,
    anna,
    wait: (days: number) => direct(port, 'clock', { forward: days * 86_400 }),
    set: (profile: object, voyage = {}) =>
      direct(port, 'account', { who: 'anna', profile, features: { voyageActivity: { part: voyage } } }),
    gold: async () => (await accountOf(port, 'anna')).profile.Score as number,
  };
}

it('players sign in day by day for thirty days, and from a VIP level on can make up for a missed one', async () => {
  const { port, anna, wait, set } = await begin();
  const sign = async (Day: number, Category = 1) => {
    anna.send('CSQHSDSign', { Day, Category });
    return (await anna.next('CSQHSDSign')).ErrorCode;
  };
  const codes = ErrorCodeType;
  // The new account's cannon is still too weak, which is checked before the VIP level.
  expect(await sign(1)).toBe(codes.QHDK_Sign_Power_Failed);
  await set({ Cannon: 1000 });
  expect([await sign(1), await sign(1), await sign(2)]).toEqual([0, codes.QHDK_Sign_Status_Error, codes.QHDK_Sign_Day_Error]);
  await wait(2);
  // Two days later it is day 3. Day 2 is past and needs a VIP level, day 3 is open, and the total
  // of three fails because only days 1 and 3 are signed.
  expect([await sign(2), await sign(3), await sign(3, 0)]).toEqual([codes.QHDK_Sign_SignVip_Failed, 0, codes.QHDK_Sign_TotalDay_Error]);
  await set({ VipLevel: 1 });
  // Making up for day 2 brings the third signature, so the total can now be claimed, but only
  // once.
  expect([await sign(2), await sign(3, 0), await sign(3, 0)]).toEqual([0, 0, codes.QHDK_Sign_TotalDay_Already]);
  anna.send('CSQHSDSignInfo', { Category: 1 });
  expect(await anna.next('CSQHSDSignInfo')).toMatchObject({ Days: 3, TotalSignDays: 3, TotalSignRewards: [2, 1, 1, 1, 1, 1] });
  // Day 3 and 28 more make day 31, one past the end.
  await wait(28);
  expect(await sign(4)).toBe(codes.QHSD_END);
  anna.send('CSQHSDSignInfo', { Category: 1 });
  // The calendar offers only days that can be signed.
  expect((await anna.next('CSQHSDSignInfo')).Info.slice(0, 5).map(({ Status }) => Status)).toEqual([2, 2, 2, 1, 1]);
  // Packs can be bought until the end, but not the second row of rewards, because its levels can't be reached any more.
  expect([await buy(port, 'anna', 8381), await buy(port, 'anna', SUPREME)]).toEqual([true, false]);
});

it('mails what a player has earned and not claimed when the voyage is over, once', async () => {
  const { anna, wait, set } = await begin();
  // Writes a voyage in progress: enough fish for task 11, gold in the pig, and three signed days
  // whose total hasn't been claimed.
  await set({}, { fish: 25, gold: 6000, signed: [1, 2, 3] });
  anna.send('CSBYCJCompleteTask', { Id: 11 });
  await anna.next('CSBYCJCompleteTask');
  const mails = async () => {
    // This pause is real time, unlike the server's clock, and gives the mails time to arrive.
    await new Promise((goOn) => setTimeout(goOn, 1500));
    anna.send('MailInfoResp');
    return (await anna.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_event');
  };
  await wait(31);
  // The voyage is over by now, but the mail comes only later, which the next wait covers.
  expect(await mails()).toEqual([]);
  await wait(2);
  // Of the 206,000 gold in the mail, 6000 come from the pig and 200,000 from the total of three
  // days. Any other mail here would mean a second payment.
  const [mail, ...others] = await mails();
  anna.send('ReadMail', { MailID: mail?.MailID });
  // The mail contains the rewards of three days and the pig's gold. The points of the paid task are only half a level.
  expect([(await anna.next('ReadMail')).Attach, others]).toEqual([[{ ID: 0, Counts: 206_000 }], []]);
});

it('payments fill the pig up to its limit, and it is paid out once', async () => {
  const { port, anna, gold } = await begin();
  // This costs 68 yuan, which also raises the VIP level. A greater pig could have taken more.
  expect(await buy(port, 'anna', 7006)).toBe(true);
  // Read after the purchase, so that the difference at the end is the pig's gold alone.
  const before = await gold();
  const smash = async () => {
    anna.send('CSZCJBGetGold');
    return anna.next('CSZCJBGetGold');
  };
  const { ToalScore = 0 } = await smash();
  // At 4000 gold for each yuan, 68 yuan would bring 272,000, but the pig's daily limit cuts that,
  // so only a lower bound is checked.
  expect(ToalScore).toBeGreaterThanOrEqual(100_000);
  expect(await smash()).toEqual({ ErrorCode: ErrorCodeType.ZCJB_Low_Limit });
  expect(await gold()).toBe(before + ToalScore);
});

it('pays the levels once, the second row also for levels before its purchase, and sells draws for points', async () => {
  const { port, anna, set } = await begin();
  await set({}, { fish: 25, points: 500 });
  const ask = async <Name extends 'CSBYCJAchieveReward' | 'CSBYCJInfo'>(name: Name) => {
    anna.send(name);
    return anna.next(name);
  };
  const complete = async (Id: number) => {
    anna.send('CSBYCJCompleteTask', { Id });
    return (await anna.next('CSBYCJCompleteTask')).Reward.length;
  };
  expect([await complete(11), await complete(11), await complete(12)]).toEqual([1, 0, 0]);
  // The 500 points from above and 5 from task 11 make 505. Level 11 is reached, but none is
  // claimed yet.
  expect(await ask('CSBYCJInfo')).toMatchObject({ AchieveLevel: 11, CurAchieveLevel: 0, CurAchievePoint: 505 });
  expect((await ask('CSBYCJAchieveReward')).Reward).toMatchObject([{ ID: 0, Counts: 5000 }, { ID: 1 }]);
  expect([await buy(port, 'anna', SUPREME), await buy(port, 'anna', SUPREME)]).toEqual([true, false]);
  // Only level 1 has been claimed, so the purchase brings just its second row. The claim after it
  // is level 2 with both rows, hence four gifts.
  expect((await anna.next('ChargeInLobbery')).CfgExpireAward?.Info).toMatchObject([{ ID: 0, Counts: 20_000 }, { ID: 10000 }]);
  expect((await ask('CSBYCJAchieveReward')).Reward).toHaveLength(4);

  const draw = async (Num: number) => {
    anna.send('CSBYCJBuy', { Num });
    return (await anna.next('CSBYCJBuy')).Reward.length;
  };
  expect([await draw(2), await draw(5), await draw(1)]).toEqual([0, 5, 0]);
  anna.send('CSBYCJTaskInfo', { TaskType: 4 });
  // No more than five draws of a player are remembered, so the rest of the list must come from
  // robots.
  expect((await anna.next('SCBYCJRecord')).Records.length).toBeGreaterThan(5);
});

it('asks only for fish that live in the usual rooms', async () => {
  await begin();
  const who = { account: { created: now(), profile: {}, features: {} } as unknown as Account, clock: new Clock(now) };
  const seas = rooms.filter((sea) => sea.rooms.some(([name]) => name === 'by'));
  const catchIt = (kind: number) => tellDeed(who, { what: 'catch', room: {} as Room, kind, isBoss: false, price: 10, worth: 2 });
  for (const { prize, game, boss } of seas) [...prize, ...game, ...boss].forEach(catchIt);
  // These are the daily tasks that ask for catches. A missing number would mean that none of its
  // fish live in those rooms.
  expect(Object.keys(todayOf(who).done)).toEqual(['4', '5', '6', '7', '8', '9']);
});
