/*
 * Takes one player through a short festival: a day's reward, a purchase, the boxes it unlocks, and
 * the mail with what is left at the end. The codes are 0 for done, 1 for not reached, 2 for taken
 * and 3 for out of turn.
 */
import { expect, it, vi } from 'vitest';
import { winterDays } from '#rules/winter';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays for each day and each payment once, and opens its boxes one after the other', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'eggs', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const claim = async (OptType: number, ListID: number) => {
    anna.send('DoubleDanGetAwardReq', { OptType, ListID });
    return anna.next('DoubleDanGetAwardReq');
  };
  const open = async (ID: number) => {
    anna.send('SpringFuQiAwardReq', { ID });
    return (await anna.next('SpringFuQiAwardReq')).ResCode;
  };
  expect((await claim(101, 1)).RealAward?.Info).toMatchObject([{ ID: 0, Counts: winterDays[0]?.[0]?.[1] }]);
  expect([(await claim(101, 1)).ResCode, (await claim(101, 2)).ResCode, (await claim(103, 1)).ResCode]).toEqual([2, 1, 1]);

  await buy(port, 'anna', 8227);
  expect((await claim(103, 2)).ResCode).toBe(0);
  // Box 2 is refused until box 1 is open, although there are keys for both. Box 3 needs more keys
  // than the purchase gave.
  expect([await open(2), await open(1), await open(1), await open(2), await open(3)]).toEqual([3, 0, 2, 0, 1]);
  anna.send('DoubleDanInfoReq', { InfoType: 104 });
  expect((await anna.next('DoubleDanInfoReq')).TeHuiGiftInfo[2]).toMatchObject({ ListID: 3, BuyTimes: 1 });

  // Anna has keys for two chests that she hasn't opened when the festival ends.
  await direct(port, 'clock', { forward: 3600 });
  await vi.waitFor(async () => {
    const { features } = await accountOf(port, 'anna');
    expect(features.mails.mails[0].awards.map(({ ID }: { ID: number }) => ID)).toEqual([0, 10001]);
  }, 15_000);
  // Box 1 was opened before, yet the answer is 1 and not 2, because the festival is checked before
  // the state of the box.
  expect(await open(1)).toBe(1);
});
