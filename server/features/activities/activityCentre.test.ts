/*
 * Plays one visitor against a test server to check which activities are listed and how their
 * rewards are claimed. Each test starts its own server on a Wednesday morning, and moves that
 * server's clock forward to reach other days. Requests go through the visitor's connection,
 * whereas payments, VIP levels and clock changes come from outside it, so the order of the awaited
 * steps matters.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { morningOf, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** The morning of the Wednesday on which the VIP gifts begin. */
const now = () => morningOf(2);

it('lists the activities that are running', async () => {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  const listed = async () => {
    anna.send('ActivityList');
    const { Info } = await anna.next('ActivityList');
    return Info.map(({ ActivityID }) => ActivityID);
  };
  const before = await listed();
  await direct(port, 'clock', { forward: 2 * 86_400 });
  const after = await listed();
  // The first one starts on Friday, the second one has ended on Wednesday, and the third one always runs, because clients need it for
  // festivals.
  expect([3001, 3042, 3048].map((id) => [before.includes(id), after.includes(id)])).toEqual([
    [false, true],
    [true, false],
    [true, true],
  ]);
});

it('gives each VIP player one gift, and another one when the activity comes again', async () => {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  const claim = { AcitvityID: 6001, AwardID: 0 };
  anna.send('ActivityAward', claim);
  // Without a VIP level the claim is refused, and this mustn't use up the gift that is claimed
  // below.
  expect(await anna.next('OperateError')).toBeDefined();
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 } });
  anna.send('ActivityAward', claim);
  expect((await anna.next('ActivityAward')).Award?.Info).toMatchObject([{ ID: 0, Counts: 100_000 }, { ID: 1 }]);
  anna.send('ActivityAward', claim);
  expect(await anna.next('OperateError')).toBeDefined();
  anna.send('ActivityInfo', { AcvitityID: 6001 });
  // The page's data arrive as a JSON string within the message, so they are parsed here. Only the
  // tier of level 2 may be marked as claimed.
  const tiers: { Value: number; IsGot: boolean }[] = JSON.parse((await anna.next('ActivityInfo')).ActivityInfo ?? '');
  expect(tiers.filter(({ IsGot }) => IsGot).map(({ Value }) => Value)).toEqual([2]);
  // Two whole weeks lead to a Wednesday again, so the gift is on offer and the old claim no longer
  // counts.
  await direct(port, 'clock', { forward: 14 * 86_400 });
  anna.send('ActivityAward', claim);
  expect((await anna.next('ActivityAward')).Award?.Info).toHaveLength(2);
});

it('pays each step of the week once, only in the lobby, and starts again on Monday', async () => {
  const { port } = await startTestServer({ director: true, now });
  // Five days after Wednesday it is Monday, so the payment and the claims below fall into the same
  // week.
  await direct(port, 'clock', { forward: 5 * 86_400 });
  const anna = await Visitor.enter(port, 'anna');
  const claim = async (AwardID: number) => {
    anna.send('ActivityWeekChargeAwardReq', { AwardID });
    return (await anna.next('ActivityWeekChargeAwardReq')).ResCode;
  };
  // Before any payment, step 1 answers 5 because too little was paid, and step 9 answers 2 because
  // there is no such step.
  expect([await claim(1), await claim(9)]).toEqual([5, 2]);
  // This costs 68 yuan.
  await buy(port, 'anna', 7006);
  await anna.sit();
  // The payment would suffice now, but at a table the answer is 3, and the step stays claimable.
  expect(await claim(1)).toBe(3);
  anna.send('LogoutResp');
  await anna.next('LogoutResp');
  // 68 yuan reach step 1 but not step 2: the first claim is paid, its repetition answers 4, and
  // step 2 still answers 5.
  expect([await claim(1), await claim(1), await claim(2)]).toEqual([1, 4, 5]);
  const state = async () => {
    anna.send('ActivityWeekChargeQueryResp');
    return anna.next('ActivityWeekChargeQueryResp');
  };
  expect(await state()).toMatchObject({ Charge: 68, AwardID: [1] });
  await direct(port, 'clock', { forward: 14 * 86_400 });
  expect(await state()).toMatchObject({ AwardID: [] });
});
