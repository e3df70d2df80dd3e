/*
 * Plays one long run of draws on a clock moved by hand, then starts again with fresh pools to
 * check single amounts. Each stake lowers the player's `luck.owed`, so the long run can compare it
 * with the sum of the prizes.
 */
import { expect, it } from 'vitest';
import { seeded } from '../../../tools/seeded';
import { Clock } from '../../Clock';
import { openTable } from '../../testing/openTable';
import { Dice } from '../Dice';
import { PigPools } from './pigPools';

const noon = Date.UTC(2026, 0, 1, 12);

it('pays as much in the long run as it takes from the pigs, and what is won is gone from the pool', () => {
  let now = noon;
  const pools = new PigPools(new Clock(() => now));
  const { seat } = openTable({ room: 103 }).sit();
  const dice = new Dice(seeded(7));
  const before = pools.coins(3) ?? 0;
  seat.luck.owed = 0;
  let won = 0;
  for (let pigs = 0; pigs < 100_000; pigs++) {
    won += pools.draw(seat, 3, 160_000, dice).prize;
    now += 60_000;
  }
  expect(-won / seat.luck.owed).toBeCloseTo(1, 1);
  const { NickName } = seat.account.profile;
  expect(pools.winners.find((one) => one.NickName === NickName)).toMatchObject({ Scene: 3, Proportion: 60 });
  // Those of robots are told beside them.
  expect(new Set(pools.winners.map((one) => one.NickName)).size).toBeGreaterThan(1);

  now = noon;
  const fresh = new PigPools(new Clock(() => now));
  let prize = 0;
  // Time stands still here, and a draw without a prize leaves the pool as it was, so the first win
  // is the whole difference to `before`.
  while (prize === 0) ({ prize } = fresh.draw(seat, 3, 160_000, dice));
  expect(fresh.coins(3)).toBe(before - prize);
  now += 1000;
  expect(fresh.coins(3)).toBe(before - prize + 240);
  expect([fresh.draw(seat, 1, 160_000, dice).prize, fresh.coins(1)]).toEqual([0, undefined]);
});
