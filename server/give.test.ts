/*
 * Checks on a running server what a player gets for cannons and wings already owned for good, and
 * then, with plain arrays and no server, how `together` sums gifts.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { together } from './give';
import { buy } from './testing/buy';
import { accountOf, direct } from './testing/call';
import { startTestServer } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

it('players get gold in place of cannons and wings that they own for good, and can’t buy these again', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const [won, sold, ware, gourd] = [10202, 10214, 10251, 10767];
  const items = { [won]: 1, [sold]: 1, [ware]: 1, [gourd]: 100 };
  await direct(port, 'account', { who: 'anna', features: { bag: { items } } });

  // The code brings a cannon for three days. The pack brings it for good.
  anna.send('ActivityUseCode', { Code: 'AHOY' });
  expect((await anna.next('ActivityUseCode')).Award?.Info).toContainEqual({ ID: 0, Counts: 300_000 });
  await buy(port, 'anna', 8392);
  expect((await anna.next('ChargeInLobbery')).CfgExpireAward?.Info).toContainEqual({ ID: 0, Counts: 6_000_000 });
  anna.send('XuanWuLoginConvertReq', { ID: 1 });
  expect((await anna.next('OperateError')).ErrorCode).toBe(ErrorCodeType.Gift_Exchange_RepeatLimit);
  const { features } = await accountOf(port, 'anna');
  // The counts must be the same as at the start: neither the code nor the pack has added a second
  // piece, and the refused exchange has taken none of the 100.
  expect(features.bag.items).toMatchObject(items);
});

it('adds up the same items, and the times of items that don’t last for ever', () => {
  const [gold, cannon, day] = [0, 10303, 86_400];
  const won = [
    [gold, 5],
    [cannon, 1, day],
    [gold, 7],
    [cannon, 1, 3 * day],
    [cannon, 1],
  ] as const;
  // Sums stand in the order in which their keys first came up: gold 5 + 7 = 12, then the timed
  // cannon with 1 + 3 = 4 days and still a count of 1.
  expect(together(won)).toEqual([
    [gold, 12, 0],
    [cannon, 1, 4 * day],
    [cannon, 1, 0],
  ]);
});
