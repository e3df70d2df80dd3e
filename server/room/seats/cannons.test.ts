/*
 * Tries packed cannon and wing numbers against what a player of VIP level 2 holds.
 */
import { expect, it } from 'vitest';
import { openTable } from '../../testing/openTable';
import { mayUse } from './cannons';

it.each([
  ['the cannon of a level that was reached', 2, true],
  ['that of the next level', 3, false],
  ['a cannon that was bought', 10201, true],
  ['one with a wing', 1020110302, true],
  ['a wing alone', 10302, true],
  ['a wing that is another’s', 10303, false],
  ['an item that is neither', 10001, false],
  ['automatic fire, whose number is among the wings', 10301, false],
  ['a number below all', -1, false],
])('%s: %d, %s', (_, packed, isAllowed) => {
  const { table, sit } = openTable();
  // Levels up to 2 need no item. 1020110302 unpacks to cannon 10201 and wing 10302, and both must
  // be held.
  const { account } = sit({ VipLevel: 2 }, { 10201: 1, 10302: 1, 10001: 5, 10301: 1 });
  expect(mayUse(account, packed, table.clock.now())).toBe(isAllowed);
});
