/*
 * Opens the roses event for an hour and plays it through messages, with roses and pieces put into
 * the bag directly. The first test follows the counters through sending, claiming and exchanging;
 * the second draws very often to see that wings owned for a time can still be won. The numeric
 * codes are 0 for success, 1 for too early or too few, and 2 for taken or too often.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { ROSE_WING } from '#rules/roses';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('sends roses, pays for the number of roses once, and exchanges pieces for roses a limited number of times', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'roses', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const send = async (Ten: boolean) => {
    anna.send('QiXiActiveLoginFlyReq', { Ten });
    return anna.next('QiXiActiveLoginFlyReq');
  };
  // A new player has no roses, so even a single one can't be sent.
  expect((await send(false)).ResCode).toBe(1);
  const { features } = await accountOf(port, 'anna');
  Object.assign(features.bag.items, { [ItemId.Rose]: 21, [ItemId.RosePiece]: 650 });
  await direct(port, 'account', { who: 'anna', features });
  expect(await send(true)).toMatchObject({ ResCode: 0, LeftXiqueNum: 11, FlyCount: 10 });

  const claim = async () => {
    anna.send('QiXiActiveLoginGainPhaseAwardReq', { PhaseID: 0 });
    return (await anna.next('QiXiActiveLoginGainPhaseAwardReq')).ResCode;
  };
  // Ten roses aren't enough for the first step, but the twenty after the next sending are. The
  // claim after that is refused as taken.
  expect(await claim()).toBe(1);
  const { RealAwards, CfgAwards } = await send(true);
  expect([RealAwards?.Info.length, CfgAwards?.Info.length]).toEqual([10, 10]);
  expect([await claim(), await claim()]).toEqual([0, 2]);

  const codes: unknown[] = [];
  for (let i = 0; i < 6; i++) {
    anna.send('QiXiActiveLoginExchangeXiqueResp');
    codes.push((await anna.next('QiXiActiveLoginExchangeXiqueResp')).ResCode);
  }
  // The sixth exchange fails because of the limit, not for lack of pieces: 150 are left, and one
  // exchange costs (650 - 150) / 5 = 100.
  expect(codes).toEqual([0, 0, 0, 0, 0, 2]);
  anna.send('QiXiActiveLoginGainTaskAwardReq', { FireTask: true });
  // Nobody has fired a shot, so this task can't be claimed yet.
  expect((await anna.next('QiXiActiveLoginGainTaskAwardReq')).ResCode).toBe(1);
  anna.send('QiXiActiveLoginDataResp');
  // 21 roses less 20 sent, plus 5 from exchanges, make 6.
  expect(await anna.next('QiXiActiveLoginDataResp')).toMatchObject({ PropNum: 6, FlyCount: 20, PropPieceNum: 150, LeftExchangeCount: 0 });
});

it('gives wings to players who have them only for some days', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'roses', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const { features } = await accountOf(port, 'anna');
  // Exactly enough for the 150 sendings of ten below.
  Object.assign(features.bag.items, { [ItemId.Rose]: 1500, [ROSE_WING]: 1 });
  // An entry in `expires` is what makes the wings temporary. Without it they would count as owned,
  // and their chance would be 0.
  features.bag.expires[ROSE_WING] = Date.now();
  await direct(port, 'account', { who: 'anna', features });
  const won: unknown[] = [];
  for (let i = 0; i < 150; i++) {
    anna.send('QiXiActiveLoginFlyReq', { Ten: true });
    won.push(...((await anna.next('QiXiActiveLoginFlyReq')).RealAwards?.Info ?? []).map(({ ID }) => ID));
  }
  expect(won).toContain(ROSE_WING);
});
