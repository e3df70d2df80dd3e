/*
 * Checks the gifts and the weekly packs of the VIP levels on a test server. The level is set
 * directly in the account, so that each refusal can be traced to the level, the order or an
 * earlier claim.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('gives the gift of a VIP level once, and only to players with that level', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 } });
  const claim = (GiftVipLevel: number) => anna.send('VipGiftUpGainReq', { GiftVipLevel });
  claim(3);
  claim(2);
  claim(2);
  expect((await anna.next('VipGiftUpGainReq')).FinalAward?.Info[0]).toMatchObject({ ID: 0, Counts: 200_000 });
  anna.send('VipGiftRecordResp');
  expect((await anna.next('VipGiftRecordResp')).Record).toEqual([2]);
  // The record was asked for after all three claims, so an answer to the second claim of level 2
  // would have arrived by now.
  expect(anna.heardOf('VipGiftUpGainReq')).toEqual([]);
});

it('sells the VIP packs one after the other, each once a week and only to players with its level', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const buys = (goods: number) => buy(port, 'anna', goods);
  expect(await buys(8051)).toBe(false);
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 2 } });
  // The purchases run from left to right. Pack 8052 is refused until 8051 is bought, 8051 can't be
  // bought twice, and 8053 needs a higher level than 2.
  expect([await buys(8052), await buys(8051), await buys(8051), await buys(8052), await buys(8053)]).toEqual([
    false,
    true,
    false,
    true,
    false,
  ]);
  expect((await anna.next('ChargeInLobbery')).Type).toBe(56);
  const states = async (visitor: Visitor) => {
    visitor.send('VipGiftBagInfoResp');
    return (await visitor.next('VipGiftBagInfoResp')).Info.slice(0, 4).map(({ BuyState }) => BuyState);
  };
  expect(await states(anna)).toEqual([2, 2, 1, 0]);
  // Seven days lead into another week from whichever weekday the test starts.
  await direct(port, 'clock', { forward: 7 * 86_400 });
  expect(await states(await Visitor.enter(port, 'anna'))).toEqual([1, 0, 0, 0]);
});
