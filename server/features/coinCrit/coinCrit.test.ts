/*
 * Buys two crit packs and compares the gold in the account with what the messages announce: the
 * first pack is asked for twice, the second is left unpaid by a cut connection and paid on the
 * next visit.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { accountOf } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('multiplies the gold of a crit pack, and pays it once, even if no client asks for it', async () => {
  const { port } = await startTestServer({ director: true });
  let anna = await Visitor.enter(port, 'anna');
  const gold = async () => (await accountOf(port, 'anna')).profile.Score;
  const before = await gold();
  await buy(port, 'anna', 8111);
  await anna.next('ChargeInLobbery');
  // The first request takes the only waiting pack, so the second finds none and gets no answer.
  anna.send('CriticalGiftScoreResp');
  anna.send('CriticalGiftScoreResp');
  const { Multiple = 0, Score = 0, Award } = await anna.next('CriticalGiftScoreResp');
  expect([Multiple >= 2 && Multiple <= 5, Score, Award?.Info.length]).toEqual([true, 620_000 * Multiple, 0]);
  // This answer comes after both requests were handled, so a second payment would already have
  // been heard below.
  anna.send('CriticalGiftTimesResp');
  expect((await anna.next('CriticalGiftTimesResp')).Info[0]).toEqual({ GoodsId: 8111, BuyTimes: 1, TotalTimes: 5 });
  expect([anna.heardOf('CriticalGiftScoreResp'), await gold()]).toEqual([[], before + Score]);

  await buy(port, 'anna', 8112);
  await anna.next('ChargeInLobbery');
  anna.socket.terminate();
  anna = await Visitor.enter(port, 'anna');
  const late = await anna.next('CriticalGiftScoreResp');
  expect(await gold()).toBe(before + Score + (late.Score ?? 0));
  anna.send('CriticalGiftLogResp');
  const { Log } = await anna.next('CriticalGiftLogResp');
  // Two purchases can't fill twenty lines, so the rest come from robots.
  expect([Log.length, Log.every((line) => /^[^,]+,811\d,\d+,\d+$/.test(line))]).toEqual([20, true]);
});
