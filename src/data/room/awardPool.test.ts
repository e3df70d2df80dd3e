/*
 * Draws a prize from a pool with 6000 points and 40 of 100 fish: the points become what the server
 * names, or 0, and the fish are counted from 0 again.
 */
import { expect, test } from 'vitest';
import { awardPool } from './awardPool';

test.each([
  ['the rest', 1200, 1200],
  ['nothing, and the server leaves out zeros', undefined, 0],
])('a prize is paid with points of the pool: what is left is %s', (_what, AwardPool, left) => {
  awardPool.current = { AwardPool: 6000, FishCounts: 40, TotalFishCounts: 100, Config: [] };
  awardPool.draw({ AwardID: 8, AwardPool });
  expect(awardPool.current).toMatchObject({ AwardPool: left, FishCounts: 0, TotalFishCounts: 100 });
});
