/*
 * Tests the gift shop through a real connection: paying in each currency, refusing what is already
 * owned, and ordering goods until the stock runs out. Each test starts its own server and sets the
 * visitor's balances, so the expected numbers follow from the catalogue's prices.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, RequestOf } from '#proto/messages';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const [locks, tokens, credit, mug, diamonds, mermaid] = [301, 305, 5, 202, 101, 108];
const phone = '13800138000';

async function enter(profile: object) {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await direct(port, 'account', { who: 'anna', profile });
  const redeem = async (request: Draft<RequestOf<'GiftExchange'>>) => {
    anna.send('GiftExchange', request);
    return anna.next('GiftExchange');
  };
  // Turns the error number back into its name, so that a failed expectation is readable.
  const refused = async (request: Draft<RequestOf<'GiftExchange'>>) => {
    anna.send('GiftExchange', request);
    return ErrorCodeType[(await anna.next('OperateError')).ErrorCode ?? 0];
  };
  const soldOut = async () => {
    anna.send('GiftUserStockInfo');
    const { StckData } = await anna.next('GiftUserStockInfo');
    return StckData.find(({ ID }) => ID === mug);
  };
  return { anna, redeem, refused, soldOut };
}

it('gives items for pearls and coupons, and tells what is left of these', async () => {
  const { redeem, refused } = await enter({ Lottery: 40, FishScore: 760, Score: 7000, Diamond: 5 });
  // This costs 150 pearls and 1000 gold: 760 becomes 610, and 7000 becomes 6000.
  expect(await redeem({ ID: locks, Type: 1 })).toMatchObject({ Integral: 610, Score: 6000, Prop: { ID: 10001, Counts: 10 } });
  // Clients themselves add the diamonds and tokens that they get, so the balance doesn't include them.
  expect(await redeem({ ID: tokens, Type: 1 })).toMatchObject({ Integral: 10, Score: 1000, YiLingCounts: 0, Prop: { ID: 4, Counts: 10 } });
  // The 10 tokens bought before show up only now, while the diamonds just bought are not yet in
  // the 5.
  expect(await redeem({ ID: diamonds, Type: 1 })).toMatchObject({ Lottery: 10, Diamond: 5, YiLingCounts: 10, Prop: { ID: 1, Counts: 10 } });
  // 10 coupons are left and the price is 30. For the locks below, 10 pearls are left of the 150
  // needed.
  expect(await refused({ ID: diamonds, Type: 1 })).toBe('Prop_Not_Enough');
  expect(await refused({ ID: locks, Type: 1 })).toBe('Gift_Exchange_Integral_NoEnough');
});

it('sells no cannon or wings that the player already owns', async () => {
  // 700 coupons would pay for two at 300 each, so the second refusal can't come from the price.
  const { redeem, refused } = await enter({ Lottery: 700 });
  expect(await redeem({ ID: mermaid, Type: 1 })).toMatchObject({ Lottery: 400, Prop: { ID: 10902 } });
  expect(await refused({ ID: mermaid, Type: 1 })).toBe('Gift_Exchange_RepeatLimit');
});

it('takes orders for goods until the shelf is empty, and after that for tokens', async () => {
  const { anna, redeem, refused, soldOut } = await enter({ Lottery: 10_000, YiLingCounts: 40 });
  const order = { ID: mug, Type: 1, Phone: phone, Address: 'Harbour Lane 1' };
  expect(await refused({ ...order, Address: ' ' })).toBe('Retry');
  expect(await refused({ ...order, Phone: '12' })).toBe('Retry');
  // Robots may already have taken some mugs, so the test buys what is left and not a fixed 8.
  const { StockSys = 0, StockUsed = 0 } = (await soldOut()) ?? {};
  for (let left = StockSys - StockUsed; left > 0; left--) expect(await redeem(order)).toMatchObject({ Prop: { ID: 100 } });
  expect(await refused(order)).toBe('Gift_Exchange_Stock_NoEnough');
  // An order by tokens needs no stock, but it costs the 400 coupons as well as 40 tokens, which is
  // all the player has.
  expect(await redeem({ ...order, Type: 2 })).toMatchObject({ YiLingCounts: 0 });
  expect(await refused({ ...order, Type: 2 })).toBe('YiLing_Exchange_NoEnough');
  await redeem({ ID: credit, Type: 1, Phone: phone });

  anna.send('GiftExchangeRecord');
  const { Info } = await anna.next('GiftExchangeRecord');
  // Two more than were left on the shelf: the mug for tokens and the phone credit. The credit
  // comes first as the latest, and its status is 0 because goods count as sent only after ten
  // minutes.
  expect([Info.length, Info[0]]).toMatchObject([StockSys - StockUsed + 2, { Titile: 'gift_credit_small', Status: 0 }]);
  anna.send('AllGiftExchangeRecord');
  expect((await anna.next('AllGiftExchangeRecord')).Info[0]).toMatchObject({ Titile: 'gift_credit_small' });
});
