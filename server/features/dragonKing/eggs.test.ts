/*
 * Takes one player through the hatching of eggs on a test server, and then checks the mail for a
 * good place in the ranking of a day. In the first test the steps build on each other: coins,
 * hourglass, token and nests carry over from one request to the next, so their order matters.
 */
import { expect, it } from 'vitest';
import { Nest } from '#rules/dragonKing';
import { direct } from '../../testing/call';
import { startTestServer, testDay } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const price = 2_000_000;
const [timed, sooner, atOnce] = [0, 1, 2];

it('eggs hatch one after the other, sooner with an hourglass or at once with a token, and pay once', async () => {
  const { port } = await startTestServer({ director: true });
  // Coins for four eggs, one hourglass and one token.
  const items = { 10186: 4 * price, 10187: 1, 10188: 1 };
  await direct(port, 'account', { who: 'anna', profile: { Score: 1e8, Cannon: 10_000, VipLevel: 3 }, features: { bag: { items } } });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit(104);
  const hatch = async (GoodsID: number, Type: number) => {
    anna.send('getHyperionHatchReq', { GoodsID, Type });
    const { ResCode, Info, HyperionScore } = await anna.next('getHyperionHatchReq');
    // The result code comes first, then the coins that are left, then the states of nests 1 to 5.
    return [ResCode, HyperionScore, ...Info.map((nest) => nest.Type)];
  };
  const claim = async (GoodsID: number) => {
    anna.send('getHyperionAwardReq', { GoodsID });
    return anna.next('getHyperionAwardReq');
  };
  const { Empty, Hatching, Waiting, Hatched } = Nest;
  expect(await hatch(2, timed)).toEqual([0, 3 * price, Empty, Hatching, Empty, Empty, Empty]);
  // Nest 1 waits because the egg in nest 2 was laid first. The order of the nests plays no part.
  expect(await hatch(1, timed)).toEqual([0, 2 * price, Waiting, Hatching, Empty, Empty, Empty]);
  // An hourglass works on an egg that is hatching, not on one that waits.
  expect((await hatch(1, sooner))[0]).toBe(4);
  // The hourglass takes all the time that egg 2 still needed, and egg 1 moves up by as much, so it
  // starts now.
  expect(await hatch(2, sooner)).toEqual([0, 2 * price, Hatching, Hatched, Empty, Empty, Empty]);
  expect(await hatch(5, atOnce)).toEqual([0, price, Hatching, Hatched, Empty, Empty, Hatched]);
  // The coins would do for one more egg, but the token is spent. The next line shows that no coins
  // were taken.
  expect((await hatch(4, atOnce))[0]).toBe(3);
  // A hatched egg fills its nest until its prize is claimed.
  expect((await hatch(5, timed)).slice(0, 2)).toEqual([4, price]);
  expect((await claim(1)).ResCode).toBe(1);

  const { ResCode, Info, Integral = 0 } = await claim(5);
  expect([ResCode, Integral > 0, (Info?.Info[0]?.Counts ?? 0) >= 100_000]).toEqual([0, true, true]);
  expect((await claim(5)).ResCode).toBe(1);
  anna.send('RankListInfoReq', { ID: 43 });
  expect((await anna.next('RankListInfoReq')).UserValue).toBe(Integral);

  await direct(port, 'clock', { forward: 900 });
  expect((await claim(1)).ResCode).toBe(0);
  expect((await hatch(3, timed)).slice(0, 2)).toEqual([0, 0]);
  // The egg in nest 3 took the last coins.
  expect((await hatch(4, timed))[0]).toBe(1);
});

it('mails the prizes of the best players of a day', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', features: { rankPoints: { days: [] } } });
  const first = await Visitor.enter(port, 'anna');
  const start = new Date(testDay).setHours(0, 0, 0, 0);
  await direct(port, 'account', { who: 'anna', features: { rankPoints: { days: [{ start, hatching: 9999 }] } } });
  first.socket.terminate();
  await direct(port, 'clock', { forward: 24 * 3600 });
  const anna = await Visitor.enter(port, 'anna');
  const prizes = async () => {
    anna.send('MailInfoResp');
    return (await anna.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_rank_hatching').length;
  };
  // Asking for the mails a second time must not bring the prize again.
  expect([await prizes(), await prizes()]).toEqual([1, 1]);
});
