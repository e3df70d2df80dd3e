/*
 * Follows two players through one period of the lucky bag, from a filled bar to the draw, and then
 * restarts the server on the same data. Both start with a prepared bar and codes. Anna stays at
 * her table and is paid there, while Bert logs out and gets a mail, so each step builds on the
 * ones before it.
 */
import { expect, it } from 'vitest';
import { accountOf, direct } from '../../testing/call';
import { leftBy, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/**
 * A shot of the highest multiple adds 1, so the fifth would take the bar from 495 to 500.
 */
const shots = 12;

it('shots fill a bar and bring codes, which are drawn every quarter of an hour and paid once, at the table or by mail', async () => {
  const first = await startTestServer({ director: true });
  const { port } = first;
  const account = (who: string, change = {}) => accountOf(port, who, change);
  const enter = async (who: string) => {
    // The bar is nearly full, and there are so many codes that some must win.
    const codes = Array.from({ length: 3000 }, (_, i) => i + 1);
    // This must give the same start as periodAt, or the server wouldn't find the codes: at
    // 1,000,000 ms it is 900,000.
    const start = Math.floor(first.now() / 900_000) * 900_000;
    const luckyBag = { fired: 495, periods: [{ start, codes, bars: 1, isPaid: false }] };
    await account(who, { profile: { Cannon: 20_000, Score: 1e8 }, features: { luckyBag } });
    const visitor = await Visitor.enter(port, who);
    await visitor.sit(134);
    return visitor;
  };
  await direct(port, 'clock', { forward: 300 });
  const [anna, bert] = [await enter('anna'), await enter('bert')];
  expect(await anna.next('SCLotterySimpleInfo')).toMatchObject({ CurCollectLottery: 495, TotalLottery: 500 });
  for (let i = 0; i < shots; i++) anna.send('GameFire', { BulletID: [3 + i] });
  expect(await anna.next('SCGainStageReward')).toEqual({ CouponNum: 3, LotteryNum: 40 });
  anna.send('CSGetLotteryInfo');
  const info = await anna.next('CSGetLotteryInfo');
  expect(info).toMatchObject({ MyRank: 1, MyLotteryNum: 3040 });
  // The ranking also contains the other player, and robots.
  expect(info.LotteryRank.length).toBeGreaterThan(5);
  expect(info.MyAwardRate).toBeGreaterThan(2000);

  bert.send('LogoutResp');
  await bert.next('LogoutResp');
  // Read after the bar's 3 coupons were paid, so that the difference below is what the draw has
  // brought.
  const before = (await account('anna')).profile.Lottery;
  // 900 seconds are one whole period, so the prepared one is over wherever in it the clock stood.
  await direct(port, 'clock', { forward: 900 });
  const { Result } = await anna.next('SCSendResult');
  const { id, profile } = await account('anna');
  const own = Result.find(({ UserID }) => UserID === id)?.AwardNum ?? 0;
  expect(own).toBeGreaterThan(0);
  expect(profile.Lottery - before).toBe(own);
  const other = await account('bert');
  const mails = other.features.mails.mails.filter(({ title }: { title: string }) => title === 'mail_bag');
  expect(mails.map(({ awards }: { awards: { Counts: number }[] }) => awards[0]?.Counts)).toEqual([
    Result.find(({ UserID }) => UserID === other.id)?.AwardNum,
  ]);

  anna.send('CSGetMyAllLottery');
  const [now, drawn] = (await anna.next('CSGetMyAllLottery')).Info;
  expect([now?.Status, now?.Length, drawn?.Status, drawn?.Length]).toEqual([0, 0, 1, 3040]);
  expect(Math.max(...(drawn?.AwardLable ?? []))).toBeLessThan(4);
  // Pages hold 12 codes, so page 254 begins after 253 * 12 = 3036 and has 4 of the 3040 left.
  anna.send('CSGetMyLottery', { Date: drawn?.Date, Number: drawn?.Number, Index: 254 });
  expect((await anna.next('CSGetMyLottery')).AwardNumber).toHaveLength(4);

  // After a restart, the server pays nothing twice.
  const second = await startTestServer({ data: leftBy(first), director: true, now: () => first.now() + 2_000_000 });
  await Visitor.enter(second.port, 'anna');
  // Periods are paid in everySecond, so a second payment would need this time to show up in the
  // account.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  const later = await accountOf(second.port, 'anna');
  expect(later.profile.Lottery).toBe(profile.Lottery);
}, 30_000);
