/*
 * Checks what purchases add to a player's balance and when the shop refuses another one. The first
 * test buys from the tables, the second registers goods of its own through `sellGoods` and buys
 * them in the same way.
 */
import { expect, it, vi } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';
import { sellGoods } from './goods';

it('doubles gold until the first is bought, and sells a pack once in each period', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  // Balances add up from the 10,000 coins of a new player: twice 1,560,000 makes 3,130,000, and
  // the second purchase adds 1,560,000 only once.
  for (const [goods, Type, Score, Diamond] of [
    [1000, 1, 3_130_000, 0],
    [1000, 1, 4_690_000, 0],
    [1011, 2, 4_690_000, 330],
    [4002, 6, 5_290_000, 330],
  ] as const) {
    expect(await buy(port, 'anna', goods)).toBe(true);
    expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type, Score, Diamond });
  }
  expect(await buy(port, 'anna', 4002)).toBe(false);

  // A bonus card is only used for paid goods.
  await direct(port, 'account', { who: 'anna', features: { bag: { items: { 10732: 1 } } } });
  anna.send('ChargeInLobbery', { GoodsID: 4007 });
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Score: 5_340_000 });
  // The second wish must be refused. Awaiting the answer to the later `DailyRecharge` gives a
  // wrong charge time to show up before the list is checked.
  anna.send('ChargeInLobbery', { GoodsID: 4007 });
  anna.send('DailyRecharge');
  expect(await anna.next('DailyRecharge')).toMatchObject({ ID: [4007, 4002] });
  expect(anna.heardOf('ChargeInLobbery')).toEqual([]);
});

it('sells the goods of a feature, for their price and as often as it says', async () => {
  const price = { ID: 99_001, Pay: 60, Mpay: '0.99', IPay: '15K', Open: 1, AppleOpen: 1, Desc: 'game_863' } as const;
  const paid = vi.fn();
  // Returning undefined for other numbers leaves those to the rest of the shop.
  sellGoods((id) => (id === price.ID ? { price, items: [[10001, 4]], kind: 67, limit: { times: 2, each: 'day' }, paid } : undefined));
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const sold = [await buy(port, 'anna', price.ID), await buy(port, 'anna', price.ID), await buy(port, 'anna', price.ID)];
  expect([...sold, paid.mock.calls.length]).toEqual([true, true, false, 2]);
  // This is the first of two messages. A `Pay` of 60 counts as 6.
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type: 67, Recharge: 6, CfgExpireAward: { Info: [{ ID: 10001, Counts: 4 }] } });
});
