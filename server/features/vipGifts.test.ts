/*
 * Plays one player against a test server to show that a VIP gift is paid only at a reached level,
 * and only once.
 */
import { expect, it } from 'vitest';
import { direct } from '../testing/call';
import { startTestServer } from '../testing/startTestServer';
import { Visitor } from '../testing/Visitor';

it('gives the gift of a VIP level once, and only to who has that level', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 } });
  const claim = (GiftVipLevel: number) => anna.send('VipGiftUpGainReq', { GiftVipLevel });
  // Refused claims get no message of this name, so the first answer awaited below belongs to level
  // 2.
  claim(3);
  claim(2);
  claim(2);
  expect((await anna.next('VipGiftUpGainReq')).FinalAward?.Info[0]).toMatchObject({ ID: 0, Counts: 200_000 });
  anna.send('VipGiftRecordResp');
  expect((await anna.next('VipGiftRecordResp')).Record).toEqual([2]);
  expect(anna.heardOf('VipGiftUpGainReq')).toEqual([]);
});
