/*
 * Plays through one day of wishes and the morning after. The test moves the server's clock instead
 * of waiting, and gives the player coins and peak points directly. The order matters: the wishes
 * must be made before the clock passes midnight, because the mail and the list of the best are
 * about the day that is over.
 */
import { expect, it } from 'vitest';
import { midnight } from '../../days';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/**
 * In seconds, as the director's `forward` expects, whereas `now()` and `midnight()` give
 * milliseconds.
 */
const day = 86_400;

it('three wishes a day cost coins, and the best players of a day get a share of the pool by mail', async () => {
  const { port, now } = await startTestServer({ director: true });
  const account = (change = {}) => accountOf(port, 'anna', change);
  // No wishes are accepted shortly before midnight.
  const noon = midnight(now()) + 1.5 * day * 1000;
  await direct(port, 'clock', { forward: (noon - now()) / 1000 });
  const anna = await Visitor.enter(port, 'anna');
  const start = midnight(noon);
  await account({ profile: { Score: 10_000 }, features: { rankPoints: { days: [{ start, peak: 60_000, boss: 0 }] } } });
  let paid = 0;
  for (let left = 2; left >= 0; left--) {
    anna.send('WishDrawResp');
    const { LeftDrawCount, NeedCostScore = 0, Prop } = await anna.next('WishDrawResp');
    expect(LeftDrawCount).toBe(left);
    // Coins won come under ID 0 and are set off against the price. A wish that wins 3000 changes
    // `paid` by 1000 - 3000 = -2000.
    paid += NeedCostScore - (Prop?.Info.find(({ ID }) => ID === 0)?.Counts ?? 0);
  }
  anna.send('WishDrawResp');
  await anna.next('OperateError');
  // This also shows that the refused fourth wish cost nothing.
  expect((await account()).profile.Score).toBe(10_000 - paid);

  anna.send('HotValueGainAwardReq', { AwardID: 2 });
  anna.send('HotValueGainAwardReq', { AwardID: 2 });
  anna.send('HotValueGainAwardReq', { AwardID: 3 });
  expect((await anna.next('HotValueGainAwardReq')).RealAward?.Info).toHaveLength(1);
  anna.send('HotValueAwardInfoResp');
  expect((await anna.next('HotValueAwardInfoResp')).State.map(({ State }) => State)).toEqual([0, 1, 0, 0]);
  // Three requests brought one answer, already taken above: neither the repeated 2 nor the 3 got
  // another.
  expect(anna.heardOf('HotValueGainAwardReq')).toEqual([]);

  await direct(port, 'clock', { forward: day });
  const later = await Visitor.enter(port, 'anna');
  later.send('WishInfoResp');
  expect((await later.next('WishInfoResp')).LeftDrawCount).toBe(3);
  later.send('WishHitRecordResp');
  const { RankUserHitRecords } = await later.next('WishHitRecordResp');
  const shares = (await account()).features.mails.mails.filter(({ title }: { title: string }) => title === 'mail_peak');
  // Entering settles the finished day, and `WishInfoResp` settles again, yet there may be only one
  // mail.
  expect(shares).toHaveLength(1);
  // With three wishes the pool ends at 2,000,000 + 2,159,999 + 3000 = 4,162,999 coins. Fourth
  // place gets 3 per cent, 124,889, but fifth only 2 per cent, 83,259, so anna has to be fourth or
  // better.
  expect(shares[0].awards[0].Counts).toBeGreaterThan(100_000);
  // The other four of the best five are robots.
  expect(RankUserHitRecords.find(({ UserName }) => UserName === 'Player10000001')?.Score).toBe(shares[0].awards[0].Counts);
  expect(RankUserHitRecords).toHaveLength(5);
});
