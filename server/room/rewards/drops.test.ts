/*
 * Runs `dropsOf` with dice fixed just below 1 and a clock fixed at 0, so that the drop table and
 * the arguments alone decide what falls. One test varies the worth of a catch, the other checks
 * the amount of jade at a room's lowest multiple.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { kinds } from '../balance/tables';
import { Dice } from '../Dice';
import { findRoom } from '../rooms';
import { multiplesOf } from '../seats/multiples';
import { dropsOf } from './drops';

it.each([
  ['a bonus fish', 20, true],
  ['a boss', 300, true],
  ['a small fish', 10, false],
])('%s, worth %i, may drop a bullhorn for the chat: %s', (_fish, worth, isSo) => {
  // The rows share one kind, room and price, so only the worth can change the outcome.
  const [room, shark] = [findRoom(102), kinds.get(12)];
  if (!room || !shark) throw new Error('no such room or fish');
  // With this random number, everything falls that can fall.
  const fallen = dropsOf(
    shark,
    worth,
    100,
    { account: {} as Account, highest: 100 },
    { room, clock: new Clock(() => 0) },
    new Dice(() => 0.9999),
  );
  expect(fallen.some(({ ID }) => ID === ItemId.Bullhorn)).toBe(isSo);
});

it('jade falls in the time temple in amounts that are enough for a shot', () => {
  const [room, shark] = [findRoom(113), kinds.get(12)];
  if (!room || !shark) throw new Error('no such room or fish');
  const price = Math.min(...multiplesOf(room));
  const player = { account: {} as Account, highest: price };
  const fallen = dropsOf(shark, 10, price, player, { room, clock: new Clock(() => 0) }, new Dice(() => 0.9999));
  // If no jade fell, the count would be undefined, which fails this matcher as well.
  expect(fallen.find(({ ID }) => ID === ItemId.Jade)?.Counts).toBeGreaterThanOrEqual(price);
});
